using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A picture whose pixels can be read and written. It goes to the graphics card when it is first drawn.</summary>
public sealed class Texture2D : Texture
{
    readonly byte[]? file; // pictures from files are kept small: most are only looked at
    Pixel[]? pixels;
    Pixel[]? unpacked; // of the file, with the alpha multiplied in, until it is on the graphics card
    GpuTexture? uploaded;
    int staleFrom, staleTo; // rows that the graphics card doesn't have yet

    /// <summary>Makes a clear picture, or one around the given pixels.</summary>
    public Texture2D(int width, int height, Pixel[]? pixels = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        this.pixels = pixels ?? new Pixel[width * height];
        if (this.pixels.Length != width * height) throw new ArgumentException($"{this.pixels.Length} pixels don't make {width} x {height}");
        Width = width;
        Height = height;
        staleTo = height;
    }

    Texture2D(byte[] file)
    {
        this.file = file;
        var picture = PictureFiles.Read(file, premultiplied: true);
        Width = picture.Width;
        Height = picture.Height;
        unpacked = picture.Pixels;
    }

    public override int Width { get; }
    public override int Height { get; }

    /// <summary>Row by row from the bottom left. After writing here, call <see cref="MarkChanged()"/>.</summary>
    public Pixel[] Pixels => pixels ??= PictureFiles.Read(file!, premultiplied: false).Pixels;

    /// <summary>The colours are already multiplied by their alpha, as drawing libraries leave them.</summary>
    public bool IsPremultiplied { get; init; }

    public Pixel this[int x, int y]
    {
        get => Pixels[Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1)];
        set
        {
            if ((uint)x >= (uint)Width || (uint)y >= (uint)Height) return;
            Pixels[y * Width + x] = value;
            MarkChanged(y, 1);
        }
    }

    public void MarkChanged() => MarkChanged(0, Height);

    /// <summary>Only these rows go to the graphics card again.</summary>
    public void MarkChanged(int firstRow, int rows)
    {
        bool isFresh = staleFrom >= staleTo;
        staleFrom = Math.Max(0, isFresh ? firstRow : Math.Min(staleFrom, firstRow));
        staleTo = Math.Min(Height, isFresh ? firstRow + rows : Math.Max(staleTo, firstRow + rows));
    }

    /// <summary>Reads a PNG or JPEG file. Any thread may do it.</summary>
    public static Texture2D Read(byte[] file) => new(file);
    public byte[] ToPng() => PictureFiles.Write(this, SkiaSharp.SKEncodedImageFormat.Png, 100);

    /// <summary>Twice as large as it could be, in a tenth of the time: for what is saved between two frames.</summary>
    public byte[] ToPngQuickly() => PictureFiles.WriteQuickly(this);
    public byte[] ToJpeg(int quality = 75) => PictureFiles.Write(this, SkiaSharp.SKEncodedImageFormat.Jpeg, quality);

    internal override uint Uploaded()
    {
        if (IsDestroyed) return 0;
        uploaded ??= new(Width, Height);
        if (unpacked is not null) Upload(unpacked, 0, Height, premultiply: false);
        unpacked = null;
        if (staleFrom < staleTo) Upload(Pixels, staleFrom, staleTo, premultiply: !IsPremultiplied);
        staleFrom = staleTo = 0;
        if (IsLookStale) uploaded.Look(Wrap, Filter);
        IsLookStale = false;
        return uploaded.Id;
    }

    void Upload(Pixel[] from, int firstRow, int endRow, bool premultiply)
    {
        uploaded!.Write(firstRow, endRow - firstRow, MemoryMarshal.AsBytes(from.AsSpan(firstRow * Width, (endRow - firstRow) * Width)), premultiply);
        IsLookStale |= Filter == TextureFilter.Mipmaps; // the smaller copies are made anew
    }

    protected override void OnUnload() => uploaded?.Dispose();
}
