/*
 * Shows names as rows that can be scrolled and clicked, and reports the choice through Chosen.
 * Show replaces the rows and makes the first choice; clicks go through Choose as well, so both
 * mark the row and raise the event in the same way. rows, Names and Value share one index, and all
 * are up to date before the event, so that handlers may read them.
 */
using Zorbly.Testers;

namespace Zorbly.DevTools;

/// <summary>A column of names, one of which is chosen.</summary>
sealed class PickList : Component
{
    const float rowHeight = 66, gap = 6;
    readonly List<Image> rows = [];
    ScrollView view = null!;
    RectTransform content = null!;

    /// <summary>Also raised when a new list shows its first choice.</summary>
    public event Action<int>? Chosen;

    /// <summary>
    /// -1 while the list is empty.
    /// </summary>
    public int Value { get; private set; } = -1;
    public IReadOnlyList<string> Names { get; private set; } = [];

    protected override void OnCreated()
    {
        Object.Add(new Image { Color = Color.Clear }); // to be dragged by
        Object.Add<ClipRect>();
        content = new SceneObject("Rows", Transform).Add<RectTransform>();
        content.Pivot = new(0.5f, 1);
        view = Object.Add(new ScrollView { Content = content });
    }

    public void Show(IReadOnlyList<string> names, int chosen)
    {
        foreach (var row in rows) row.Object.DestroyNow();
        rows.Clear();
        Names = names;
        content.Stretch(new(0, 1), Vector2.One);
        content.SizeDelta = new(0, names.Count * (rowHeight + gap));
        for (int i = 0; i < names.Count; i++) AddRow(names[i], i);
        // The old rows are gone, so Choose mustn't try to unmark one: the old index could lie
        // beyond the new rows.
        Value = -1;
        if (names.Count == 0) return;
        Choose(chosen);
        // 1 is the top and 0 the end: the third of five names gives 1 - 2/4 = 0.5. A single name
        // is treated apart, as it would divide by zero.
        view.Position = new(0, names.Count < 2 ? 1 : 1 - (float)chosen / (names.Count - 1));
    }

    void AddRow(string name, int place)
    {
        var row = ToolLook.Panel(content, name, ToolLook.Ground);
        row.Box.Stretch(new(0, 1), Vector2.One);
        row.Box.SizeDelta = new(0, rowHeight);
        // The middle of the row, counted down from the top: row 2 lies at -2 * 72 - 33 = -177.
        row.Box.AnchoredPosition = new(0, -place * (rowHeight + gap) - rowHeight / 2);
        var label = ToolLook.Label(row.Transform, name, 32, ToolLook.Ink, TextAlign.MiddleLeft);
        label.Box.Fill(margin: 10);
        label.Box.OffsetMin += new Vector2(10, 0);
        row.Object.Add<Button>().Clicked.Listen(() => Choose(place));
        rows.Add(row);
    }

    void Choose(int place)
    {
        // Unmarking comes first, so that a second click on the chosen row leaves it blue.
        Mark(Value, ToolLook.Ground, ToolLook.Ink);
        Value = place;
        Mark(place, ToolLook.Blue, Color.White);
        Chosen?.Invoke(place);
    }

    void Mark(int place, Color ground, Color ink)
    {
        if (place < 0) return;
        rows[place].Color = ground;
        rows[place].Object.GetInChildren<RichTextLabel>()!.Color = ink;
    }
}
