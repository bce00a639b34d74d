namespace Studio;

/// <summary>The box of colours that everything is made from, so that worlds, animals and buttons belong together.</summary>
public static class Paint
{
    public const int
        White = 0xffffff, Cream = 0xfff1c9, Sand = 0xffdfa6, Ink = 0x2b2140,
        Yellow = 0xffcb3a, Gold = 0xffb71f, Orange = 0xff8a32, Red = 0xf8504a, Berry = 0xd9346a,
        Pink = 0xff94ad, Blush = 0xff8f8f, Lilac = 0xb58cf2, Violet = 0x8a5fe0,
        Sky = 0xa6e3ff, Blue = 0x3d9dff, Teal = 0x23c0c4, Mint = 0x8fe6b8,
        Green = 0x62c94f, Leaf = 0x3fae55, Brown = 0xa8693c, Bark = 0x8a5637, Stone = 0xb3b6d6, Mouth = 0x8f2438;

    /// <summary>For particles, of which each has one of these colours.</summary>
    public static Gradient Any(params int[] colors) => new(Array.ConvertAll(colors, static color => Color.Hex(color)));

    public static Vector3 Rgb(int hex) => new((hex >> 16 & 255) / 255f, (hex >> 8 & 255) / 255f, (hex & 255) / 255f);
}
