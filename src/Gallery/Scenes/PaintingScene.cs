/*
 * Draws a stroke into a render texture and shows it three times: flat on the left, as the material
 * of an egg in the middle, and on the right as a picture read back, mirrored and passed through
 * PNG. The canvas is drawn first, as the later steps use it.
 */
namespace Gallery;

sealed class PaintingScene : GalleryScene
{
    public override string Title => "Brush strokes drawn into a texture, around an egg, and read back, mirrored and sent through PNG";

    public override void Build()
    {
        LookFrom(0, 0, -8);
        var canvas = new RenderTexture(256, 256);
        var brush = Shapes.Dot();
        Picture.DrawInto(canvas, batch =>
        {
            for (int i = 0; i < 60; i++)
            {
                // x runs from 0 to exactly 1, and swing and half width grow with it, the latter
                // from 0.03 to 0.08.
                float x = i / 59f, y = 0.5f + MathF.Sin(x * 9) * 0.35f * x, half = 0.03f + x * 0.05f;
                batch.Quad(brush, new(x - half, y - half, 0), new(x - half, y + half, 0), new(x + half, y + half, 0), new(x + half, y - half, 0),
                    new(0, 0, 1, 1), Color.Mix(Color.Hex(0x9a60ff), Color.Hex(0xff5a4d), x));
            }
        }, clear: Color.White);
        Show(canvas, -3.2f);

        var egg = new SceneObject("Egg").Add(new MeshRenderer
        {
            Mesh = Shapes.Ball(new(1, 1.3f, 1), 0xffffff, 0xffffff),
            SharedMaterial = new("ClayPicture") { MainTexture = canvas },
        });
        egg.Transform.Euler = new(0, 20, 0);

        var read = canvas.Read();
        // Going row by row mirrors left and right only; reversing all pixels at once would also
        // turn the picture upside down.
        for (int y = 0; y < read.Height; y++) read.Pixels.AsSpan(y * read.Width, read.Width).Reverse();
        Show(Texture2D.Read(read.ToPng()), 3.2f);
    }

    static void Show(Texture texture, float x)
    {
        var sprite = new SceneObject("Picture").Add(new SpriteRenderer { Sprite = new(texture, pixelsPerUnit: 85) });
        sprite.Transform.Position = new(x, 0, 0);
    }
}
