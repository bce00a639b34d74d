/*
 * Holds a colour in four bytes and converts to and from the float Color.
 */
namespace Engine;

/// <summary>One pixel of a texture, with straight alpha.</summary>
public record struct Pixel(byte R, byte G, byte B, byte A = 255)
{
    public static implicit operator Color(Pixel pixel) => new(pixel.R / 255f, pixel.G / 255f, pixel.B / 255f, pixel.A / 255f);

    public static implicit operator Pixel(Color color) => new(ToByte(color.r), ToByte(color.g), ToByte(color.b), ToByte(color.a));

    /// <summary>
    /// The cast cuts off decimals, so adding a half rounds: 0.5 gives 128.
    /// </summary>
    static byte ToByte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
