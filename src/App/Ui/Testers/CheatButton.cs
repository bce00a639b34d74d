namespace Lumetto.CodingTools;

/// <summary>
/// The testers' panel: any code adds a button for a short cut of its own. It is folded into one button that can be
/// dragged out of the way. Without test tools all of this does nothing.
/// </summary>
public class CheatButton : Component
{
    const string openKey = "展开", closeKey = "关闭", leftKey = "左对齐", rightKey = "右对齐";
    static readonly Vector2 cell = new(180, 64);

    /// <summary>Below it other test tools have a switch.</summary>
    const float lift = 64;

    static readonly Color[] colors =
    [
        Color.Hex(0xC83C3C), Color.Hex(0xF0C83C), Color.Hex(0x3C9650), Color.Hex(0x3C6EC8),
        Color.Hex(0x8246AA), Color.Hex(0x825A3C), Color.Hex(0x787878), Color.Hex(0x1E1E1E),
    ];

    static CheatButton? ins;
    readonly Dictionary<string, ButtonItem> buttons = [];
    GridLayout grid = null!;
    bool isCleared; // for the scene change that is under way

    public static CheatButton Ins
    {
        get
        {
            if (ins != null) return ins;
            var panel = new SceneObject("[CheatButton]");
            panel.Add<RectTransform>();
            OverlayCanvas.AddChild(panel.Transform, isDontDestroy: true);
            return ins = panel.Add<CheatButton>();
        }
    }

    // ---- for everybody ----

    public static void AddButton(string key, Action? callback, Color customColor)
    {
        if (Platform.IsDebug) Ins.Add(key, callback).SetColor(customColor);
    }

    public static void AddButton(string key, Action? callback, CheatButtonColor cheatButtonColor = CheatButtonColor.红) =>
        AddButton(key, callback, colors[(int)cheatButtonColor]);

    /// <param name="isDontDestroy">Whether it stays when the scene changes.</param>
    public static void AddButton(string key, Action? callback, bool isDontDestroy, Color customColor)
    {
        if (Platform.IsDebug) Ins.Add(key, callback).SetColor(customColor).SetDontDestroy(isDontDestroy);
    }

    public static void AddButton(string key, Action? callback, bool isDontDestroy, CheatButtonColor cheatButtonColor = CheatButtonColor.红) =>
        AddButton(key, callback, isDontDestroy, colors[(int)cheatButtonColor]);

    public static void RemoveButton(string key)
    {
        if (ins != null) ins.Remove(key);
    }

    public static void ClearAll()
    {
        if (ins != null) ins.Clear();
    }

    /// <param name="sortIndex">From 2 on: the first two places belong to the panel itself.</param>
    public static void SetSortIndex(string key, int sortIndex)
    {
        if (ins != null && sortIndex > 1) ins.SetSort(key, sortIndex);
    }

    // ---- its buttons ----

    public ButtonItem Add(string key, Action? callback)
    {
        if (!buttons.TryGetValue(key, out var item)) buttons.Add(key, item = new SceneObject(key, grid.Transform).Add<ButtonItem>());
        return item.Init(key, callback).Show();
    }

    public void Remove(string key)
    {
        if (buttons.Remove(key, out var item)) item.Object.Destroy();
    }

    public void Clear()
    {
        foreach (var item in buttons.Values.ToArray())
            if (!item.IsDontDestroyOnLoad) Remove(item.Key);
    }

    public void SetColor(string key, Color customColor) => buttons.GetValueOrDefault(key)?.SetColor(customColor);
    public void SetColor(string key, CheatButtonColor cheatButtonColor) => SetColor(key, colors[(int)cheatButtonColor]);
    public void SetDontDestroy(string key, bool isDontDestroy) => buttons.GetValueOrDefault(key)?.SetDontDestroy(isDontDestroy);
    public void SetSort(string key, int sortIndex) => buttons.GetValueOrDefault(key)?.SetSort(sortIndex);

    // ---- folding and sides ----

    public void OpenCheatContent()
    {
        buttons[openKey].Hide();
        grid.Object.Active = true;
    }

    public void CloseCheatContent()
    {
        buttons[openKey].Show().Transform.Position = buttons[closeKey].Transform.Position;
        grid.Object.Active = false;
    }

    public void SetAlignLeft() => Align(toRight: false);
    public void SetAlignRight() => Align(toRight: true);

    void Align(bool toRight)
    {
        grid.FromRight = toRight;
        grid.Align = toRight ? TextAlign.LowerRight : TextAlign.LowerLeft;
        grid.Rearrange();
        buttons[toRight ? rightKey : leftKey].Hide();
        buttons[toRight ? leftKey : rightKey].SetSort(1).Show();
    }

    // ---- its life ----

    protected override void OnCreated()
    {
        var box = (RectTransform)Transform;
        box.Fill();
        box.LocalScale = Vector3.One;
        grid = new SceneObject("Content", Transform).Add(new GridLayout
        {
            CellSize = cell, Spacing = new(10), Padding = new(10, lift, 10, 10), FromBottom = true, Align = TextAlign.LowerLeft,
        });
        ((RectTransform)grid.Transform).Fill(); // it grows from the lower edge, where games have few buttons
        AddControl(openKey, OpenCheatContent).SetDragButton().Transform.SetParent(Transform);
        AddControl(closeKey, CloseCheatContent);
        AddControl(rightKey, SetAlignRight);
        AddControl(leftKey, SetAlignLeft).Hide();

        // Folded from the start, before the grid has put anything in its place.
        var open = (RectTransform)buttons[openKey].Transform;
        open.Place(default, new Vector2(10, lift) + cell / 2, cell);
        grid.Object.Active = false;
        Scenes.Unloaded += OnUnloaded;
        Scenes.ActiveChanged += OnActiveChanged;
    }

    ButtonItem AddControl(string key, Action action) => Add(key, action).SetDontDestroy(true).SetColor(colors[(int)CheatButtonColor.灰]);

    protected override void OnDestroyed()
    {
        Scenes.Unloaded -= OnUnloaded;
        Scenes.ActiveChanged -= OnActiveChanged;
    }

    void OnUnloaded(Scene scene) => ClearOnce();

    void OnActiveChanged(Scene before, Scene now)
    {
        ClearOnce();
        isCleared = false;
    }

    /// <summary>The new scene's first buttons come between the two events, and stay.</summary>
    void ClearOnce()
    {
        if (!isCleared) Clear();
        isCleared = true;
    }
}
