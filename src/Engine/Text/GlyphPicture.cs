namespace Engine;

/// <summary>A drawn glyph: its part of an atlas page, and its area about the glyph's origin in pixels. Spaces have no page.</summary>
readonly record struct GlyphPicture(Texture2D? Page, Rect Uv, Rect Area);
