/*
 * Builds a button's image, click handler and label on its own object, and offers setters that
 * return the item so that CheatButton can chain them. Init has to come first, because SetColor and
 * the dragging of a draggable item use the parts made there.
 */
using Zorbly.Testers;

namespace Lumetto.CodingTools;

/// <summary>One button of the testers' panel. A draggable one follows the finger, and isn't clicked by that.</summary>
public class ButtonItem : Component, IDrag, IEndDrag
{
    Image? image;
    Button? button;
    RichTextLabel? label;
    Action? callback;
    bool canDrag;

    public string Key { get; private set; } = "";
    public bool IsDontDestroyOnLoad { get; private set; }

    public ButtonItem Init(string key, Action? callback)
    {
        // CheatButton.Add calls this again for a key it already knows; the parts then stay, and
        // only the texts and the callback change.
        if (image is null) Build();
        Name = label!.Text = Key = key;
        this.callback = callback;
        return this;
    }

    /// <summary>Not left to its waking: buttons are also added while the panel is folded.</summary>
    void Build()
    {
        image = ToolLook.Dress(Object);
        button = Object.Add<Button>();
        // Reads the field at each click, so a later Init swaps the action without adding a second
        // listener.
        button.Clicked.Listen(() => callback?.Invoke());
        label = ToolLook.Label(Transform, "", 28, Color.White);
        label.Box.Fill(margin: 8);
    }

    public ButtonItem SetDontDestroy(bool isDontDestroy)
    {
        IsDontDestroyOnLoad = isDontDestroy;
        return this;
    }

    public ButtonItem SetDragButton(bool canDrag = true)
    {
        this.canDrag = canDrag;
        return this;
    }

    public ButtonItem SetColor(Color color)
    {
        image!.Color = color;
        // Blue doesn't count: yellow 0xF0C83C has about 0.94 + 0.78 = 1.72 and gets black text,
        // red 0xC83C3C about 0.78 + 0.24 = 1.02 and keeps white.
        label!.Color = color.r + color.g > 1.5f ? Color.Black : Color.White;
        return this;
    }

    public ButtonItem SetSort(int sortIndex)
    {
        Transform.Index = sortIndex;
        return this;
    }

    public ButtonItem Show() => SetActive(true);
    public ButtonItem Hide() => SetActive(false);

    ButtonItem SetActive(bool active)
    {
        Object.Active = active;
        return this;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!canDrag) return;
        button!.IsInteractable = false;
        Transform.Position = new(pointer.Position, 0);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (canDrag) button!.IsInteractable = true;
    }
}
