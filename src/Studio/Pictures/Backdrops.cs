using SkiaSharp;

namespace Studio;

/// <summary>Soft pictures that no clay is needed for. They are stretched, so a few pixels do.</summary>
static class Backdrops
{
    /// <summary>Clear blue above, and warm light where it meets the hills.</summary>
    public static SKBitmap Sky()
    {
        var sky = new SKBitmap(4, 128, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        (float At, Vector3 Color)[] steps =
            [(0, Paint.Rgb(0x58bdfb)), (0.45f, Paint.Rgb(0x9bdcff)), (0.75f, Paint.Rgb(0xd9f4ff)), (1, Paint.Rgb(0xfff3d6))];
        for (int y = 0; y < sky.Height; y++)
        {
            float at = y / (sky.Height - 1f);
            int i = Math.Max(1, Array.FindIndex(steps, step => step.At >= at));
            var color = Vector3.Lerp(steps[i - 1].Color, steps[i].Color, (at - steps[i - 1].At) / (steps[i].At - steps[i - 1].At)) * 255;
            for (int x = 0; x < sky.Width; x++) sky.SetPixel(x, y, new((byte)color.X, (byte)color.Y, (byte)color.Z));
        }
        return sky;
    }

    /// <summary>Light around something that shines.</summary>
    public static SKBitmap Glow()
    {
        const int size = 64;
        var glow = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float near = Math.Clamp(1 - new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length() / (size / 2), 0, 1);
                glow.SetPixel(x, y, new(255, 255, 255, (byte)(near * near * near * 255)));
            }
        return glow;
    }

    /// <summary>What lies under everything that stands on the ground.</summary>
    public static SKBitmap Shadow()
    {
        const int size = 64;
        var shadow = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float near = Math.Clamp(1 - new Vector2(x + 0.5f - size / 2, y + 0.5f - size / 2).Length() / (size / 2), 0, 1);
                shadow.SetPixel(x, y, new(0x2b, 0x5a, 0x50, (byte)(near * near * (3 - 2 * near) * 150)));
            }
        return shadow;
    }
}
