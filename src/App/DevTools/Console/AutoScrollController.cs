/// <summary>
/// The console's list. Nine rows show the newest lines, or those to which it was dragged, however many there are: a new
/// line costs no more than these rows, and many in one frame cost as much as one.
/// </summary>
public class AutoScrollController : Component, IDrag
{
    const int rowCount = 9, longestText = 2000;
    const float margin = 10;
    readonly RichTextLabel[] item = new RichTextLabel[rowCount];
    AutoAddLogMessage store = null!;
    int drawn = -1;
    Vector2 size;
    float dragged;

    /// <summary>The place in the view of the lowest line drawn; -1 without any.</summary>
    public int CurrentIndex { get; private set; } = -1;
    public int CurrentShowCount { get; private set; }

    /// <summary>It was dragged, and stays where it is when lines come.</summary>
    public bool IsManualMove { get; private set; }

    protected override void OnCreated()
    {
        store = AutoAddLogMessage.Instance!;
        Object.Add(new Image { Color = Color.Clear }); // to be dragged by
        Object.Add<ClipRect>();
        for (int i = 0; i < rowCount; i++)
        {
            item[i] = new SceneObject("Row", Transform).Add(new RichTextLabel { FontSize = 24, IsRich = false, Align = TextAlign.UpperLeft, TakesPointers = false });
            item[i].Box.Pivot = new(0, 1);
        }
    }

    /// <summary>Back to the newest line.</summary>
    public void RecoveryAutoScroll()
    {
        IsManualMove = false;
        drawn = -1;
    }

    public void OnDrag(PointerEvent pointer)
    {
        // A line for each 24 units: lines differ in height, and the finger is no measure for thousands of them.
        dragged += pointer.Delta.Y;
        int lines = (int)(dragged / 24);
        if (lines == 0) return;
        dragged -= lines * 24;
        int last = store.GetAllLogs.Count - 1;
        CurrentIndex = Math.Clamp(CurrentIndex + lines, Math.Min(last, 0), last);
        IsManualMove = CurrentIndex < last;
        drawn = -1;
    }

    protected override void OnLateFrame()
    {
        var now = ((RectTransform)Transform).Size;
        if (drawn == store.Version && size == now) return;
        drawn = store.Version;
        size = now;
        var lines = store.GetAllLogs;
        CurrentIndex = IsManualMove ? Math.Min(CurrentIndex, lines.Count - 1) : lines.Count - 1;
        Fill(lines);
    }

    /// <summary>From the lowest line up until the list is full. Few lines stand at its top.</summary>
    void Fill(List<AutoLog> lines)
    {
        CurrentShowCount = 0;
        float height = 0;
        while (CurrentShowCount < rowCount && CurrentShowCount <= CurrentIndex && height < size.Y)
        {
            int at = CurrentIndex - CurrentShowCount;
            string text = $"No.{at + 1}  {lines[at]}";
            var row = item[CurrentShowCount++];
            row.Text = text.Length > longestText ? text[..longestText] + "…" : text.TrimEnd('\n');
            row.Color = lines[at].color;
            row.Box.Place(new(0, 1), default, new(size.X - 2 * margin, row.Measure(size.X - 2 * margin).Y + margin));
            height += row.Box.SizeDelta.Y;
        }
        float bottom = -MathF.Min(height, size.Y);
        for (int i = 0; i < rowCount; i++)
        {
            item[i].Object.Active = i < CurrentShowCount;
            if (i >= CurrentShowCount) continue;
            bottom += item[i].Box.SizeDelta.Y;
            item[i].Box.AnchoredPosition = new(margin, bottom);
        }
    }
}
