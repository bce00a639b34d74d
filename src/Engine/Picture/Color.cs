/*
 * Keeps a colour as four floats that nothing here clamps, so sums and products may leave the range
 * from 0 to 1. Arithmetic works part by part, opacity included. Comparing and hashing go through
 * Vector4, so colours are equal only when all four parts match exactly.
 */
namespace Engine;

/// <summary>A colour as the eye sees it (sRGB), each part from 0 to 1, with its opacity.</summary>
public struct Color(float r, float g, float b, float a = 1) : IEquatable<Color>
{
    public float r = r, g = g, b = b, a = a;

    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    public static Color Clear => new(0, 0, 0, 0);
    public static Color Grey => new(0.5f, 0.5f, 0.5f);
    public static Color Red => new(1, 0, 0);
    public static Color Green => new(0, 1, 0);
    public static Color Blue => new(0, 0, 1);
    public static Color Yellow => new(1, 0.92f, 0.016f);

    /// <summary>From 0xRRGGBB.</summary>
    public static Color Hex(int rgb, float alpha = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>
    /// A share outside 0 to 1 gives one of the ends. Black to White at 0.25 gives (0.25, 0.25,
    /// 0.25, 1).
    /// </summary>
    public static Color Mix(Color from, Color to, float share) => from + (to - from) * Math.Clamp(share, 0, 1);

    public readonly Color WithAlpha(float alpha) => new(r, g, b, alpha);

    public static Color operator +(Color x, Color y) => new(x.r + y.r, x.g + y.g, x.b + y.b, x.a + y.a);
    public static Color operator -(Color x, Color y) => new(x.r - y.r, x.g - y.g, x.b - y.b, x.a - y.a);
    public static Color operator *(Color x, Color y) => new(x.r * y.r, x.g * y.g, x.b * y.b, x.a * y.a);
    /// <summary>
    /// Fades opacity along with the colour: White * 0.5f has an opacity of 0.5. Use WithAlpha
    /// afterwards to keep it.
    /// </summary>
    public static Color operator *(Color x, float factor) => new(x.r * factor, x.g * factor, x.b * factor, x.a * factor);
    public static bool operator ==(Color x, Color y) => x.Equals(y);
    public static bool operator !=(Color x, Color y) => !x.Equals(y);

    public static implicit operator Vector4(Color color) => new(color.r, color.g, color.b, color.a);
    public static implicit operator Color(Vector4 parts) => new(parts.X, parts.Y, parts.Z, parts.W);

    public readonly bool Equals(Color other) => (Vector4)this == (Vector4)other;
    public override readonly bool Equals(object? other) => other is Color color && Equals(color);
    public override readonly int GetHashCode() => ((Vector4)this).GetHashCode();
    /// <summary>
    /// Writes a decimal point whatever the system's language; Yellow gives (1, 0.92, 0.016, 1).
    /// </summary>
    public override readonly string ToString() => FormattableString.Invariant($"({r:0.###}, {g:0.###}, {b:0.###}, {a:0.###})");
}
