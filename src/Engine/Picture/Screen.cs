namespace Engine;

/// <summary>
/// The screen as the game knows it: always 1080 units high and as wide as the window's shape makes it, with (0, 0) at
/// the bottom left. Without a window it has the usual shape of 16 : 9.
/// </summary>
public static class Screen
{
    static int windowWidth = 1920, windowHeight = 1080;

    /// <summary>The picture's shapes, width by height. In any other window it is framed.</summary>
    public const float Narrowest = 1.1f, Widest = 2.4f;

    public const float Height = 1080;
    public static float Width { get; private set; } = 1920;
    public static float Shape => Width / Height;

    /// <summary>The picture's real pixels in the window, from its bottom left.</summary>
    public static RectInt PixelArea { get; private set; } = new(0, 0, 1920, 1080);

    /// <summary>The picture doesn't fill the window.</summary>
    internal static bool IsFramed => PixelArea.Width < windowWidth || PixelArea.Height < windowHeight;

    /// <summary>The shape has changed.</summary>
    public static event Action? Changed;

    /// <summary>Takes a point of the window, in shares of its size from the top left, to the screen.</summary>
    public static Vector2 FromWindow(Vector2 share) => new(
        (share.X * windowWidth - PixelArea.X) / PixelArea.Width * Width,
        ((1 - share.Y) * windowHeight - PixelArea.Y) / PixelArea.Height * Height);

    /// <summary>The picture of this frame, or at its beginning that of the last. Null without a window.</summary>
    public static Texture2D? Capture() => Picture.Read();

    /// <summary>The window has this many real pixels. Tests call it to play on other shapes. False if nothing has changed.</summary>
    public static bool Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || (width, height) == (windowWidth, windowHeight)) return false;
        (windowWidth, windowHeight) = (width, height);
        int pictureWidth = Math.Min(width, (int)MathF.Round(height * Widest));
        int pictureHeight = Math.Min(height, (int)MathF.Round(width / Narrowest));
        PixelArea = new((width - pictureWidth) / 2, (height - pictureHeight) / 2, pictureWidth, pictureHeight);
        float before = Width;
        Width = Height * pictureWidth / pictureHeight;
        if (Width != before) Changed.Tell();
        return true;
    }
}
