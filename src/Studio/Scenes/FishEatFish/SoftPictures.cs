using SkiaSharp;

namespace Studio.FishEatFish;

/// <summary>Light and water: pictures without an edge, computed point by point.</summary>
static class SoftPictures
{
    public static void AddAll(Pack pack)
    {
        pack.AddPicture("pictures/Glow", Draw(128, 128, static point => (Vector3.One, Soft(1 - point.Length()))));
        pack.AddPicture("pictures/Water", Draw(192, 192, Bubble));
        pack.AddPicture("pictures/Ray", Draw(64, 128, static point => (Vector3.One, Ray(point))));
        pack.AddPicture("pictures/Spark", Draw(96, 96, static point => (Vector3.One, Spark(point))));
        pack.AddPicture("pictures/Veil", Draw(256, 256, static point => (Vector3.One, Math.Clamp((point.Length() - 0.78f) * 14, 0, 1))));
        pack.AddPicture("pictures/Alarm", Draw(128, 128, Edge));
        // Looks for fish: dark clay to the left, bright clay to the right.
        pack.AddPicture("looks/Plain", Draw(16, 1, static _ => (Vector3.One, 0)));
        pack.AddPicture("looks/Gold", Draw(32, 1, static point => (Ramp(point.X, 0x7a3a00, 0xf79a00, 0xffd324, 0xfff3a0), 0.9f)));
        pack.AddPicture("looks/Locked", Draw(32, 1, static point => (Ramp(point.X, 0x1c4a73, 0x2f6b99, 0x3f82b3, 0x5a9cc9), 1)));
    }

    /// <summary>A thin skin of water: bright at the rim, with a window in it.</summary>
    static (Vector3, float) Bubble(Vector2 point)
    {
        float away = point.Length(), inside = Math.Clamp((0.97f - away) * 40, 0, 1);
        float rim = MathF.Pow(away, 5) * 0.62f + 0.1f;
        float upper = Soft(1 - ((point - new Vector2(-0.42f, 0.46f)) / new Vector2(0.3f, 0.2f)).Length());
        float lower = Soft(1 - ((point - new Vector2(0.45f, -0.5f)) / 0.14f).Length());
        float window = upper + 0.6f * lower;
        return (Vector3.Lerp(new(0.75f, 0.96f, 1), Vector3.One, MathF.Min(1, window)), inside * MathF.Min(1, rim + window * 0.85f));
    }

    static float Ray(Vector2 point) => Soft(1 - MathF.Abs(point.X)) * Soft((1 + point.Y) * 0.8f) * Soft((1 - point.Y) * 2);

    static float Spark(Vector2 point)
    {
        float cross = MathF.Max(0, 1 - MathF.Sqrt(MathF.Abs(point.X)) - MathF.Sqrt(MathF.Abs(point.Y)));
        return MathF.Min(1, cross * 2.2f + Soft(1 - point.Length() * 2.4f));
    }

    /// <summary>Clear in the middle, and red towards the edges of the screen.</summary>
    static (Vector3, float) Edge(Vector2 point)
    {
        float away = MathF.Pow(MathF.Pow(MathF.Abs(point.X), 4) + MathF.Pow(MathF.Abs(point.Y), 4), 0.25f);
        return (new(1, 0.25f, 0.2f), Soft((away - 0.72f) * 2.2f));
    }

    static Vector3 Ramp(float x, params int[] colors)
    {
        float at = (x + 1) / 2 * (colors.Length - 1);
        int first = Math.Clamp((int)at, 0, colors.Length - 2);
        return Vector3.Lerp(Paint.Rgb(colors[first]), Paint.Rgb(colors[first + 1]), at - first);
    }

    static float Soft(float share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <param name="paint">Colour and opacity at a point; both of its parts run from -1 to 1, from the bottom left.</param>
    static byte[] Draw(int width, int height, Func<Vector2, (Vector3 Color, float Alpha)> paint)
    {
        var picture = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                var (color, alpha) = paint(new((x + 0.5f) / width * 2 - 1, 1 - (y + 0.5f) / height * 2));
                color *= 255;
                picture.SetPixel(x, y, new((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)(Math.Clamp(alpha, 0, 1) * 255)));
            }
        return picture.ToPng();
    }
}
