namespace Engine;

/// <summary>What decides how a glyph's picture looks. Sizes are in real pixels.</summary>
readonly record struct GlyphLook(FontFace Face, ushort Id, byte Pixels, byte Outline = 0, byte Blur = 0);
