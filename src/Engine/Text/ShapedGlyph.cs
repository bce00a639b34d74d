namespace Engine;

/// <summary>A glyph of a font with the character it stands for. Measures are shares of the font size.</summary>
readonly record struct ShapedGlyph(ushort Id, int Character, float Advance, float OffsetX, float OffsetY);
