/*
 * Builds ready-made interface objects under a parent the caller chooses. Screen makes a canvas
 * with a coloured ground and returns its transform, which can serve as the parent for Panel and
 * Label. Panels share one white sprite, drawn by MakeRounded, and differ by tint and size.
 */
namespace Gallery;

/// <summary>Plain pieces of user interface to show things with.</summary>
static class Flat
{
    static readonly Sprite rounded = MakeRounded();

    public static RectTransform Screen(int background = 0xfff3dc)
    {
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        canvas.Add<WholeView>();
        var ground = new SceneObject("Ground", canvas.Transform).Add(new Image { Color = Color.Hex(background) });
        ground.Box.Fill();
        return (RectTransform)canvas.Transform;
    }

    /// <summary>A round-cornered piece at a point of its parent.</summary>
    public static Image Panel(Transform parent, Vector2 anchor, Vector2 position, Vector2 size, int color, string name = "Panel")
    {
        var panel = new SceneObject(name, parent).Add(new Image
        {
            Sprite = rounded, Kind = ImageKind.Sliced, Color = Color.Hex(color),
        });
        panel.Box.Place(anchor, position, size);
        return panel;
    }

    /// <summary>A text that fills its parent.</summary>
    public static RichTextLabel Label(Transform parent, string text, float size = 40, int color = 0x5b3a29)
    {
        var label = new SceneObject("Label", parent).Add(new RichTextLabel
        {
            Text = text, FontSize = size, Color = Color.Hex(color), TakesPointers = false,
        });
        label.Box.Fill(12);
        return label;
    }

    /// <summary>Keeps everything in view: narrow windows match the width, wide ones the height.</summary>
    sealed class WholeView : Component
    {
        /// <summary>
        /// The shape is read anew in each frame, so a resized window is followed.
        /// </summary>
        protected override void OnFrame() => Object.Get<CanvasScaler>()!.Match = Engine.Screen.Shape < 16 / 9f ? 0 : 1;
    }

    static Sprite MakeRounded()
    {
        const int size = 64;
        var texture = new Texture2D(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                // Distance from the pixel's middle to the texture's middle. At x 0, y 32 it is
                // about 31.5, which gives an alpha of about 0.5 and so a smooth rim; at 0, 0 it is
                // about 44.5, which gives 0.
                float distance = new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length();
                texture[x, y] = Color.White.WithAlpha(Math.Clamp(size / 2 - distance, 0, 1));
            }
        // 31 pixels on either side leave 2 of the 64 to stretch, so the corners keep their curve
        // at other sizes.
        return new(texture, border: new(31));
    }
}
