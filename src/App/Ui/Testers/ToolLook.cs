/*
 * Builds the testers' panels, labels, buttons and input fields in code. Button and Field start
 * from a Panel, whose background comes from Dress, and lay Labels over it. Dress gives out one
 * shared sprite, drawn at first use and then kept, so colours are set on the Image and not in the
 * sprite.
 */
namespace Zorbly.Testers;

/// <summary>The plain look of the testers' tools. It needs no content, so they also work where that is missing.</summary>
static class ToolLook
{
    public static readonly Color
        Ink = Color.Hex(0x2b3440), Faint = Color.Hex(0x7a8696), Ground = Color.Hex(0xe8edf3), Paper = Color.White,
        Blue = Color.Hex(0x2f6fd6), Green = Color.Hex(0x2f9e58), Grey = Color.Hex(0x5b6675);

    static Sprite Rounded => field ??= MakeRounded();

    public static Image Panel(Transform parent, string name, Color color)
    {
        var panel = Dress(new SceneObject(name, parent));
        panel.Color = color;
        return panel;
    }

    public static Image Dress(SceneObject thing) => thing.Add(new Image { Sprite = Rounded, Kind = ImageKind.Sliced });

    /// <summary>
    /// Tags in the text are not interpreted. Pointers pass through, so a press on a button's
    /// caption reaches the button behind it.
    /// </summary>
    public static RichTextLabel Label(Transform parent, string text, float size, Color color, TextAlign align = TextAlign.MiddleCenter) =>
        new SceneObject("Text", parent).Add(new RichTextLabel
        {
            Text = text, IsRich = false, FontSize = size, SmallestSize = size * 0.6f, Color = color, Align = align, TakesPointers = false,
        });

    /// <summary>Its text is its object's name.</summary>
    public static Button Button(Transform parent, string text, Color color, Action pressed, float size = 30)
    {
        var face = Panel(parent, text, color);
        Label(face.Transform, text, size, Color.White).Box.Fill(margin: 10);
        var button = face.Object.Add<Button>();
        button.Clicked.Listen(pressed);
        return button;
    }

    public static InputField Field(Transform parent, string name, string hint)
    {
        var face = Panel(parent, name, Paper);
        var field = face.Object.Add<InputField>();
        field.Label = Label(face.Transform, "", 28, Ink, TextAlign.MiddleLeft);
        field.Hint = Label(face.Transform, hint, 28, Faint, TextAlign.MiddleLeft);
        field.Label.Box.Fill(margin: 14);
        ((RichTextLabel)field.Hint).Box.Fill(margin: 14);
        return field;
    }

    static Sprite MakeRounded()
    {
        const int size = 32;
        var texture = new Texture2D(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float distance = new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length();
                // Opacity fades over the last pixel of the radius of 16: pixel (0, 16) lies about
                // 15.5 from the centre and gets 0.49, the corner (0, 0) about 21.9 and is clamped
                // to 0.
                texture[x, y] = Color.White.WithAlpha(Math.Clamp(size / 2 - distance, 0, 1));
            }
        // A border of 15 leaves the middle 2 of 32 pixels to stretch, so corners stay round on
        // larger panels.
        return new(texture, border: new(size / 2 - 1));
    }
}
