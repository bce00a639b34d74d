/*
 * Keeps an RGBA picture of fixed size in an OpenGL texture, which Write fills by rows, Look sets
 * up for sampling and Read copies back. Write can multiply the alpha in first, through a buffer
 * that all textures share. The id is handed to Gpu.FreeLater by Dispose or else by the finalizer.
 */
using Raylib_cs;

namespace Engine;

/// <summary>A picture on the graphics card, with its alpha multiplied in. A forgotten one is freed by the garbage collector.</summary>
sealed unsafe class GpuTexture : IDisposable
{
    /// <summary>
    /// Grows to the largest upload and is overwritten by the next one, so only one thread at a time
    /// may use it.
    /// </summary>
    static byte[] multiplied = [];
    readonly int width, height;

    public GpuTexture(int width, int height)
    {
        this.width = width;
        this.height = height;
        Gpu.BeginUpload();
        Id = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
    }

    /// <summary>
    /// Finalizers run on a thread of the garbage collector, where no OpenGL context is current, so
    /// the id is only handed over.
    /// </summary>
    ~GpuTexture() => Gpu.FreeLater(GpuKind.Texture, Id);

    public uint Id { get; private set; }

    /// <summary>
    /// The pixels must cover width * rows * 4 bytes, as the pointer carries no length. Smaller
    /// mipmap levels are built only in Look, so call that after writing.
    /// </summary>
    public void Write(int firstRow, int rows, ReadOnlySpan<byte> pixels, bool premultiply)
    {
        if (premultiply) pixels = Multiplied(pixels);
        Gpu.BeginUpload();
        fixed (byte* start = pixels) Rlgl.UpdateTexture(Id, 0, firstRow, width, rows, PixelFormat.UncompressedR8G8B8A8, start);
    }

    public void Look(TextureWrap wrap, TextureFilter filter)
    {
        Gpu.BeginUpload();
        int edge = wrap switch { TextureWrap.Repeat => Rlgl.TEXTURE_WRAP_REPEAT, TextureWrap.Mirror => Rlgl.TEXTURE_WRAP_MIRROR_REPEAT, _ => Rlgl.TEXTURE_WRAP_CLAMP };
        // Mipmaps serve shrinking only; enlarging stays linear with them.
        int large = filter == TextureFilter.Point ? Rlgl.TEXTURE_FILTER_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR;
        int small = large;
        if (filter == TextureFilter.Mipmaps)
        {
            int levels;
            Rlgl.GenTextureMipmaps(Id, width, height, PixelFormat.UncompressedR8G8B8A8, &levels);
            small = Rlgl.TEXTURE_FILTER_MIP_LINEAR;
        }
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, edge);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, edge);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, large);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, small);
    }

    /// <summary>Reads it back as it is there, alpha multiplied in.</summary>
    public void Read(Span<byte> pixels)
    {
        Gpu.BeginUpload();
        void* read = Rlgl.ReadTexturePixels(Id, width, height, PixelFormat.UncompressedR8G8B8A8);
        // CopyTo throws if the span is too short: 256 by 128 needs 131072 bytes.
        new ReadOnlySpan<byte>(read, width * height * 4).CopyTo(pixels);
        Raylib.MemFree(read);
    }

    public void Dispose()
    {
        if (Id != 0) Gpu.FreeLater(GpuKind.Texture, Id);
        // With Id at 0, a second Dispose frees nothing; OpenGL may have given the old number to
        // another texture by then.
        Id = 0;
        GC.SuppressFinalize(this);
    }

    static ReadOnlySpan<byte> Multiplied(ReadOnlySpan<byte> pixels)
    {
        if (multiplied.Length < pixels.Length) multiplied = new byte[pixels.Length];
        for (int i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            // Adding 127 rounds to the nearest: 200 at alpha 128 gives 25727 / 255 = 100. Alpha
            // 255 leaves a color as it is, alpha 0 makes it 0.
            multiplied[i] = (byte)((pixels[i] * alpha + 127) / 255);
            multiplied[i + 1] = (byte)((pixels[i + 1] * alpha + 127) / 255);
            multiplied[i + 2] = (byte)((pixels[i + 2] * alpha + 127) / 255);
            multiplied[i + 3] = (byte)alpha;
        }
        return multiplied.AsSpan(0, pixels.Length);
    }
}
