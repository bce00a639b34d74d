namespace Engine;

/// <summary>Characters that stand together with one font, one look and one direction.</summary>
readonly record struct TextRun(int Start, int End, FontFace Face, byte Level, float Size, Color? Color, int FirstGlyph, int EndGlyph);
