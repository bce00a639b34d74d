/*
 * Draws the texture across the whole of a borrowed target of the wanted size, reads that back into
 * a new texture and returns the target.
 */
namespace Lumetto.Yiro;

/// <summary>Makes pictures of another size, on the graphics card.</summary>
public static class ImageResizeHD
{
    public static Texture2D Process(Texture tex, int width, int height)
    {
        var target = RenderTexture.Borrow(width, height);
        Picture.DrawInto(target, batch => batch.Quad(tex, default, new(0, 1, 0), new(1, 1, 0), new(1, 0, 0), new(0, 0, 1, 1), Color.White), Color.Clear);
        var resized = target.Read();
        target.Return();
        return resized;
    }
}
