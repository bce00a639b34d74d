using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A picture that cameras and materials draw into. What is drawn for a moment only comes from the pool: <see cref="Borrow"/>.</summary>
public sealed class RenderTexture(int width, int height) : Texture
{
    static readonly List<RenderTexture> pool = [];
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
        var (left, bottom, partWidth, partHeight) = part is { } given ? (given.X, given.Y, given.Width, given.Height) : (0, 0, width, height);
        var read = new Texture2D(partWidth, partHeight);
        if (!Gpu.IsReady || IsDestroyed) return read;
        var all = new Pixel[width * height];
        target ??= new(width, height);
        target.Picture.Read(MemoryMarshal.AsBytes(all.AsSpan()));
        for (int y = 0; y < partHeight; y++)
            for (int x = 0; x < partWidth; x++)
                if ((uint)(left + x) < (uint)width && (uint)(bottom + y) < (uint)height)
                    read.Pixels[y * partWidth + x] = Straight(all[(bottom + y) * width + left + x]);
        return read;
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
