namespace Engine;

/// <summary>A glyph in its place: right and up from the upper left corner of the label's rectangle to the glyph's origin.</summary>
readonly record struct PlacedGlyph(FontFace Face, ushort Id, int Character, float X, float Y, float Size, Color? Color);
