namespace Engine;

/// <summary>A picture that cameras and materials draw into. What is drawn for a moment only comes from the pool: <see cref="Borrow"/>.</summary>
public sealed class RenderTexture(int width, int height) : Texture
{
    static readonly List<RenderTexture> pool = [];
    static Pixel[] seen = [];
    GpuTarget? target;

    public override int Width => width;
    public override int Height => height;

    /// <summary>One from the pool, with whatever was left in it. Give it back with <see cref="Return"/>.</summary>
    public static RenderTexture Borrow(int width, int height)
    {
        for (int i = 0; i < pool.Count; i++)
        {
            var texture = pool[i];
            if (texture.Width != width || texture.Height != height) continue;
            pool.RemoveAt(i);
            texture.Wrap = TextureWrap.Clamp;
            texture.Filter = TextureFilter.Smooth;
            return texture;
        }
        return new(width, height);
    }

    public void Return()
    {
        if (IsDestroyed || pool.Contains(this)) return;
        pool.Add(this);
        // Sizes change with the window: textures that weren't borrowed for long are freed.
        if (pool.Count <= 16) return;
        pool[0].Unload();
        pool.RemoveAt(0);
    }

    /// <summary>Copies its pixels, or a part of them, into a picture of its own. That waits until everything is drawn, so do it rarely.</summary>
    public Texture2D Read(RectInt? part = null)
    {
        var area = part ?? new(0, 0, width, height);
        var read = new Texture2D(area.Width, area.Height);
        Read(read, area);
        return read;
    }

    /// <summary>The same into a picture that is kept, of the part's size. What lies outside of the texture stays as it was there.</summary>
    public void Read(Texture2D into, RectInt part)
    {
        if ((into.Width, into.Height) != (part.Width, part.Height)) throw new ArgumentException($"A part of {part.Width} x {part.Height} doesn't fit {into}");
        int left = Math.Max(0, part.X), bottom = Math.Max(0, part.Y);
        int columns = Math.Min(width, part.X + part.Width) - left, rows = Math.Min(height, part.Y + part.Height) - bottom;
        if (!Gpu.IsReady || IsDestroyed || columns <= 0 || rows <= 0) return;
        bool isWhole = columns == part.Width;
        if (!isWhole && seen.Length < columns * rows) seen = new Pixel[columns * rows];
        int skipped = isWhole ? (bottom - part.Y) * columns : 0;
        var pixels = (isWhole ? into.Pixels : seen).AsSpan(skipped, columns * rows);
        var before = Gpu.Place;
        Gpu.SetTarget(this);
        FineScreen.Read(left, bottom, columns, rows, pixels);
        Gpu.Place = before;
        if (!into.IsPremultiplied)
            foreach (ref var pixel in pixels) pixel = Straight(pixel);
        if (!isWhole)
            for (int row = 0; row < rows; row++)
                pixels.Slice(row * columns, columns).CopyTo(into.Pixels.AsSpan((row + bottom - part.Y) * part.Width + left - part.X));
        into.MarkChanged();
    }

    /// <summary>Takes the alpha out of a colour, which it was multiplied into for drawing.</summary>
    static Pixel Straight(Pixel pixel)
    {
        if (pixel.A is 0 or 255) return pixel;
        int half = pixel.A / 2;
        return new(Part(pixel.R), Part(pixel.G), Part(pixel.B), pixel.A);

        byte Part(int part) => (byte)Math.Min(255, (part * 255 + half) / pixel.A);
    }

    internal uint Framebuffer => (target ??= new(width, height)).Framebuffer;

    internal override uint Uploaded()
    {
        if (IsDestroyed) return 0;
        target ??= new(width, height);
        if (IsLookStale) target.Picture.Look(Wrap, Filter);
        IsLookStale = false;
        return target.Picture.Id;
    }

    protected override void OnUnload() => target?.Dispose();
}
