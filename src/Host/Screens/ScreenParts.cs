/*
 * Builds the panels, buttons, strips, labels and input fields from which the host's screens are
 * put together. Each builder hangs a new scene object under the given parent, sets it up and
 * returns the component, so that the caller can adjust it further. Button and Field get their
 * writing from Label, and Field gets its ground from Strip. Nothing built here is remembered.
 */
namespace Host.Screens;

/// <summary>The clay from which the host's screens are made. Where a picture is missing, plain colours do.</summary>
static class ScreenParts
{
    /// <summary>
    /// Names for Picture to look up. Yes also decides the colour of a button whose picture is
    /// missing.
    /// </summary>
    public const string Yes = "ButtonWideGreen", No = "ButtonWide", Digit = "ButtonRound", Back = "Back";

    public static readonly Color Ink = Color.Hex(0x5b3a29), Paper = Color.Hex(0xfffcec);
    static readonly Color blue = Color.Hex(0x4fc3f7), green = Color.Hex(0x5fd068);

    /// <summary>None when it isn't among the built-in resources.</summary>
    public static Sprite? Picture(string name) => (Sprite?)Resources.Store.Peek(typeof(Sprite), "pictures/" + name);

    public static Image Panel(Transform parent, Vector2 size)
    {
        var panel = new SceneObject("Panel", parent).Add<Image>();
        panel.Sprite = Picture("Panel");
        if (panel.Sprite == null) panel.Color = Paper;
        else panel.Kind = ImageKind.Sliced;
        panel.Box.Place(new(0.5f), default, size);
        return panel;
    }

    /// <param name="picture">Its shape.</param>
    /// <param name="place">From the middle of its parent.</param>
    /// <param name="size">In units.</param>
    public static Button Button(Transform parent, string picture, string text, Vector2 place, Vector2 size, Action pressed)
    {
        // Named after its text, so a button without text has an empty name until the caller sets
        // one.
        var face = new SceneObject(text, parent).Add<Image>();
        face.Sprite = Picture(picture);
        if (face.Sprite == null) face.Color = picture == Yes ? green : blue;
        face.Box.Place(new(0.5f), place, size);
        var button = face.Add<Button>();
        button.Clicked.Listen(pressed);
        if (text == "") return button;
        // Sizes follow the height: 150 units give a font of 57 and a margin of 27 on each side,
        // which leaves 96 for the line.
        var label = Label(face.Transform, text, size.Y * 0.38f, Color.White);
        label.Box.Fill(size.Y * 0.18f);
        label.Bold = true;
        label.SmallestSize = 20;
        label.Outline = 3;
        label.OutlineColor = new(0, 0, 0, 0.18f);
        return button;
    }

    /// <summary>The ground of what can be set.</summary>
    public static Image Strip(Transform parent, Vector2 place, Vector2 size)
    {
        var strip = new SceneObject("Strip", parent).Add<Image>();
        strip.Color = Color.Hex(0xffe7bd);
        strip.Box.Place(new(0.5f), place, size);
        return strip;
    }

    /// <summary>A line to write in.</summary>
    public static InputField Field(Transform parent, string text, Vector2 place, Vector2 size)
    {
        // Ground and field share one object. A height of 100 gives a font of 50 between margins of
        // 20.
        var face = Strip(parent, place, size);
        var field = face.Add<InputField>();
        field.Label = Label(face.Transform, text, size.Y * 0.5f, Ink);
        field.Label.Box.Fill(size.Y * 0.2f);
        field.Label.SmallestSize = 24;
        field.Text = text;
        return field;
    }

    public static RichTextLabel Label(Transform parent, string text, float size, Color color)
    {
        var label = new SceneObject("Text", parent).Add<RichTextLabel>();
        // Markup in a text is shown as written, not obeyed.
        label.IsRich = false;
        label.Text = text;
        label.FontSize = size;
        label.Color = color;
        // Otherwise the label could catch presses meant for the button or field beneath it.
        label.TakesPointers = false;
        return label;
    }
}
