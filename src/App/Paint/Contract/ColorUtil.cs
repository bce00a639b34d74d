using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>Colours packed into one number.</summary>
public static class ColorUtil
{
    /// <summary>Which byte is what, the highest first. <see cref="RGB"/> leaves the highest empty and means opaque colours.</summary>
    public enum Format { RGBA, ARGB, RGB }

    public static uint Color2Uint(Pixel color, Format format = Format.RGB) => format switch
    {
        Format.RGBA => Pack(color.R, color.G, color.B, color.A),
        Format.ARGB => Pack(color.A, color.R, color.G, color.B),
        _ => Pack(0, color.R, color.G, color.B),
    };

    public static Color Uint2Color(uint colorUint, Format format = Format.RGB) => Unpack(colorUint, format);

    /// <summary>From hexadecimal digits, with or without 0x before them.</summary>
    public static Color String2Color(string colorString, Format format = Format.RGB)
    {
        string digits = colorString.StartsWith("0x", StringComparison.OrdinalIgnoreCase) ? colorString[2..] : colorString;
        return uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint number)
            ? Uint2Color(number, format)
            : throw new ArgumentException("colorString is not uint parsable!");
    }

    /// <param name="tolerance">The higher, the more alike they have to be. 0 finds nothing similar.</param>
    public static bool UintColorSimilar(uint a, uint b, Format format, byte tolerance = 8)
    {
        int threshold = tolerance == 0 ? 0 : 256 / tolerance;
        Pixel first = Unpack(a, format), second = Unpack(b, format);
        return format == Format.ARGB
            ? Distance(first.R, first.G, first.B, second.R, second.G, second.B) + Apart(first.A, second.A) < threshold
            : UintColorSimilar(first.R, first.G, first.B, first.A, second.R, second.G, second.B, second.A, threshold);
    }

    /// <summary>The second colour must not be the more opaque one.</summary>
    public static bool UintColorSimilar(uint r1, uint g1, uint b1, uint a1, uint r2, uint g2, uint b2, uint a2, int diff) =>
        unchecked((uint)Distance(r1, g1, b1, r2, g2, b2) + a1 - a2) < diff;

    static long Distance(uint r1, uint g1, uint b1, uint r2, uint g2, uint b2) => Apart(r1, r2) + Apart(g1, g2) + Apart(b1, b2);
    static long Apart(uint a, uint b) => Math.Abs((long)a - b);

    static uint Pack(byte first, byte second, byte third, byte fourth) => (uint)(first << 24 | second << 16 | third << 8 | fourth);

    static Pixel Unpack(uint color, Format format)
    {
        var first = (byte)(color >> 24);
        var second = (byte)(color >> 16);
        var third = (byte)(color >> 8);
        var fourth = (byte)color;
        return format switch
        {
            Format.RGBA => new(first, second, third, fourth),
            Format.ARGB => new(second, third, fourth, first),
            _ => new(second, third, fourth),
        };
    }
}
