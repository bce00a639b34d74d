/*
 * Translates between encoded picture files and pixel arrays. Read decodes and then turns the rows
 * over; both ways of writing go through Copy, which turns over a clone before the encoder sees it.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>PNG and JPEG. Files start with the top row and textures with the bottom one: this is where they turn over.</summary>
static class PictureFiles
{
    /// <summary>
    /// Throws InvalidDataException both for data that no codec recognises and for a picture that
    /// can't be decoded completely, so a file cut short gives no partial result.
    /// </summary>
    public static Unpacked Read(byte[] file, bool premultiplied)
    {
        using var codec = SKCodec.Create(new MemoryStream(file)) ?? throw new InvalidDataException("it is not a picture");
        // Whatever the file's own format, the codec converts to four bytes in the order of Pixel's
        // fields.
        var format = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, premultiplied ? SKAlphaType.Premul : SKAlphaType.Unpremul);
        var pixels = new Pixel[format.Width * format.Height];
        SKCodecResult result;
        unsafe
        {
            fixed (Pixel* start = pixels) result = codec.GetPixels(format, (nint)start);
        }
        if (result != SKCodecResult.Success) throw new InvalidDataException($"the picture is damaged ({result})");
        TurnOver(pixels, format.Width);
        return new(format.Width, format.Height, pixels);
    }

    public static byte[] Write(Texture2D texture, SKEncodedImageFormat kind, int quality)
    {
        using var image = Copy(texture);
        using var file = image.Encode(kind, quality);
        return file.ToArray();
    }

    /// <summary>
    /// Uses a single row filter and the lowest compression above none, which takes less time but
    /// tends to give a larger file.
    /// </summary>
    public static byte[] WriteQuickly(Texture2D texture)
    {
        using var image = Copy(texture);
        using var pixels = image.PeekPixels();
        using var file = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
        return file.ToArray();
    }

    static SKImage Copy(Texture2D texture)
    {
        // TurnOver works in place, so without the clone the texture itself would end up upside
        // down.
        var pixels = (Pixel[])texture.Pixels.Clone();
        TurnOver(pixels, texture.Width);
        var format = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, texture.IsPremultiplied ? SKAlphaType.Premul : SKAlphaType.Unpremul);
        return SKImage.FromPixelCopy(format, MemoryMarshal.AsBytes(pixels.AsSpan()));
    }

    static void TurnOver(Pixel[] pixels, int width)
    {
        var spare = new Pixel[width];
        // Swaps rows from both ends inwards. With 3 rows of 4 pixels it swaps those at 0 and 8,
        // then stops at 4, leaving the middle row alone.
        for (int low = 0, high = pixels.Length - width; low < high; low += width, high -= width)
        {
            pixels.AsSpan(low, width).CopyTo(spare);
            pixels.AsSpan(high, width).CopyTo(pixels.AsSpan(low));
            spare.CopyTo(pixels.AsSpan(high));
        }
    }

    public readonly record struct Unpacked(int Width, int Height, Pixel[] Pixels);
}
