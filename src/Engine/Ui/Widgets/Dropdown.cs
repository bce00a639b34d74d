/*
 * Keeps the index of the chosen option and, while open, a list made of copies of Item. Clicks and
 * submits go through Switch to Open or Close. What Open creates, the curtain and the copies, is
 * kept in shown, whose count alone decides whether the list is open. Choosing an option, pressing
 * the curtain, cancelling and disabling lead to Close, which destroys those objects again.
 */
namespace Engine;

/// <summary>A button that opens a list, from which one option is chosen.</summary>
public sealed class Dropdown : Control, IPointerClick, ISubmit, ICancel
{
    [Authored] int value;
    readonly List<SceneObject> shown = [];

    public List<string> Options = [];

    /// <summary>Shows the chosen option.</summary>
    public RichTextLabel? Label;

    /// <summary>What opens. Inactive while it is closed.</summary>
    public SceneObject? Menu;

    /// <summary>In the menu, the pattern for an option: a button with a label. Inactive too.</summary>
    public SceneObject? Item;
    public AuthoredEvent<int> Changed = new();

    public int Value
    {
        get => value;
        set
        {
            // With three options 7 becomes 2; with none, everything becomes 0. The label is
            // renewed before Changed is raised, so listeners find it up to date.
            value = Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
            if (this.value == value) return;
            this.value = value;
            ShowValue();
            Changed.Raise(value);
        }
    }

    public bool IsOpen => shown.Count > 0;

    public void OnPointerClick(PointerEvent pointer) => Switch();
    public void OnSubmit(UiEvent data) => Switch();
    public void OnCancel(UiEvent data) => Close();

    /// <summary>Call it after changing the options.</summary>
    public void ShowValue()
    {
        // An index left too high by a shortened list shows an empty text, but stays as it is.
        if (Label != null) Label.Text = value < Options.Count ? Options[value] : "";
    }

    public void Open()
    {
        if (IsOpen || !Reacts || Menu == null || Item == null || Options.Count == 0) return;
        shown.Add(MakeCurtain());
        Menu.Active = true;
        for (int i = 0; i < Options.Count; i++)
        {
            // Each turn needs its own variable: the closure would otherwise share i, which has
            // reached Options.Count by the time an item is pressed.
            int option = i;
            var item = Item.Copy(Item.Transform.Parent);
            item.Active = true;
            if (item.GetInChildren<RichTextLabel>() is { } label) label.Text = Options[i];
            item.GetInChildren<Button>()?.Clicked.Listen(() =>
            {
                // Closed first, so that listeners of Changed already find IsOpen false.
                Close();
                Value = option;
            });
            shown.Add(item);
        }
    }

    public void Close()
    {
        foreach (var thing in shown)
            if (thing != null) thing.Destroy();
        shown.Clear();
        if (Menu != null) Menu.Active = false;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (Menu != null && !IsOpen) Menu.Active = false;
        if (Item != null) Item.Active = false;
        ShowValue();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Close();
    }

    void Switch()
    {
        if (IsOpen) Close();
        else Open();
    }

    /// <summary>Covers the screen behind the list, so that a press anywhere else closes it.</summary>
    SceneObject MakeCurtain()
    {
        var canvas = Object.GetInParents<Canvas>()!.Root;
        var curtain = new SceneObject("Curtain", canvas.Transform);
        var image = curtain.Add<Image>();
        image.Color = Color.Clear;
        image.Box.Fill();
        curtain.Add<Button>().Clicked.Listen(Close);
        var menu = Menu!.Get<Canvas>() ?? Menu.Add<Canvas>();
        menu.OverridesSorting = true;
        // The curtain lies in the root canvas, so the menu has to sort above it to get the
        // presses: a root order of 5 gives the menu 105.
        menu.SortingOrder = canvas.SortingOrder + 100;
        menu.SortingLayer = canvas.SortingLayer;
        return curtain;
    }
}
