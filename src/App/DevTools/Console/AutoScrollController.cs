/// <summary>
/// The console's list. Nine rows show the newest lines, or those to which it was dragged, however many there are: a new
/// line costs no more than these rows, and many in one frame cost as much as one. A scene may bring the rows.
/// </summary>
public class AutoScrollController : Component
{
    const int rowCount = 9;
    AutoItemController[] item = [];
    AutoAddLogMessage store = null!;
    int drawn = -1;
    Vector2 size;
    float below; // how far the lowest line drawn reaches under the list's edge; negative while there are too few to fill it

    /// <summary>The place in the view of the lowest line drawn; -1 without any.</summary>
    public int CurrentIndex { get; private set; } = -1;
    public int CurrentShowCount { get; private set; }

    RectTransform Box => (RectTransform)Transform;

    protected override void OnCreated()
    {
        store = Object.GetInParents<AutoAddLogMessage>() ?? AutoAddLogMessage.Instance!;
        if (Transform is not RectTransform) Object.Add<RectTransform>();
        if (Object.Get<ClipRect>() is null) Object.Add<ClipRect>();
        if (Object.Get<ManualScrollController>() is null) Object.Add<ManualScrollController>();
        var rows = Object.GetAllInChildren<AutoItemController>(includeInactive: true);
        while (rows.Count < rowCount) rows.Add(new SceneObject("Row", Transform).Add<AutoItemController>());
        item = [.. rows[..rowCount]];
    }

    /// <summary>Builds the list anew, down to the newest line.</summary>
    public void RecoveryAutoScroll()
    {
        ManualScrollController.IsManualMove = false;
        drawn = -1;
        foreach (var row in item) row.SlideBack();
    }

    /// <summary>Where a finger is, from the list's middle.</summary>
    internal Vector2 FingerPlace => Box.FromScreen(Input.MousePosition, camera: null);

    /// <summary>For a list that doesn't follow its window by itself: it fills the window from the upper left on.</summary>
    public void ReSetRectTransformSize(float width, float height)
    {
        if (Box.AnchorMin != Box.AnchorMax) return;
        Box.Pivot = new(0, 1);
        Box.SizeDelta = new(width, height);
        Box.AnchoredPosition = new(-width / 2, height / 2);
        RecoveryAutoScroll();
    }

    /// <summary>Drags all rows up, or down.</summary>
    internal void MoveItem(float up)
    {
        if (MathF.Abs(up) > 8)
            foreach (var row in item) row.SlideBack();
        if (below < 0) return; // all can be seen
        below -= up;
        while (CurrentIndex > 0 && RowOf(CurrentIndex).Height is var height && below >= height)
        {
            below -= height;
            CurrentIndex--;
        }
        Fill();
    }

    protected override void OnLateFrame()
    {
        if (drawn == store.Version && size == Box.Size) return;
        drawn = store.Version;
        size = Box.Size;
        int last = store.GetAllLogs.Count - 1;
        if (!ManualScrollController.IsManualMove || CurrentIndex > last) (CurrentIndex, below) = (last, 0);
        Fill();
    }

    /// <summary>From the lowest line up until the list is full. Few lines stand at its top.</summary>
    void Fill()
    {
        int last = store.GetAllLogs.Count - 1;
        float gap;
        do
        {
            while (below < 0 && CurrentIndex < last) below += RowOf(++CurrentIndex).Height;
            below = MathF.Max(0, below);
            CurrentShowCount = 0;
            gap = size.Y + below;
            while (CurrentShowCount < rowCount && CurrentShowCount <= CurrentIndex && gap > 0) gap -= RowOf(CurrentIndex - CurrentShowCount++).Height;
            if (gap > 0 && CurrentShowCount > CurrentIndex) below -= gap;
        }
        while (below < 0 && CurrentIndex < last);

        float top = -size.Y - below;
        for (int i = 0; i < rowCount; i++)
        {
            int line = CurrentIndex - i;
            if (i < CurrentShowCount) RowOf(line).MoveTo(top += RowOf(line).Height);
            else item[(line % rowCount + rowCount) % rowCount].Object.Active = false;
        }
    }

    /// <summary>Each line has its row, which it keeps while it is shown.</summary>
    AutoItemController RowOf(int line)
    {
        var row = item[line % rowCount];
        row.Object.Active = true;
        row.Show(store.GetAllLogs[line], line + 1, size.X);
        return row;
    }
}
