namespace Engine;

/// <summary>The colours around letters, and how they are drawn.</summary>
readonly record struct TextLook(Color Color)
{
    /// <summary>In units.</summary>
    public float Outline { get; init; }
    public Color OutlineColor { get; init; }
    public Vector2 Shadow { get; init; }
    public float ShadowSoftness { get; init; }
    public Color ShadowColor { get; init; }

    /// <summary>Adds the quads of a set text, whose upper left corner comes to this point.</summary>
    public void Build(FlatMesh mesh, TextLayout layout, Vector2 corner, int visible, float pixelsPerUnit)
    {
        // Each kind of picture for the whole text first: an outline must not cover the letter before.
        if (ShadowColor.a > 0 && (Shadow != default || ShadowSoftness > 0))
            Add(mesh, layout, corner + Shadow, visible, pixelsPerUnit, Outline, ShadowSoftness, ShadowColor);
        if (Outline > 0) Add(mesh, layout, corner, visible, pixelsPerUnit, Outline, 0, OutlineColor);
        Add(mesh, layout, corner, visible, pixelsPerUnit, 0, 0, null);
    }

    /// <summary>Another colour fades with the text's own.</summary>
    Color Paint(Color? other) => other is { } color ? color.WithAlpha(color.a * Color.a) : Color;

    void Add(FlatMesh mesh, TextLayout layout, Vector2 corner, int visible, float pixelsPerUnit, float outline, float blur, Color? paint)
    {
        foreach (var glyph in layout.Glyphs)
        {
            if (glyph.Character >= visible) continue;
            byte pixels = GlyphAtlas.PixelsFor(glyph.Size, pixelsPerUnit);
            float unit = glyph.Size / pixels;
            var picture = GlyphAtlas.Get(new(glyph.Face, glyph.Id, pixels, Whole(outline / unit), Whole(blur / unit)));
            if (picture.Page is null) continue;
            var area = new Rect(corner.X + glyph.X + picture.Area.X * unit, corner.Y + glyph.Y + picture.Area.Y * unit, picture.Area.Width * unit, picture.Area.Height * unit);
            mesh.Add(picture.Page, area, picture.Uv, Paint(paint ?? glyph.Color));
        }

        static byte Whole(float pixels) => (byte)Math.Clamp(MathF.Round(pixels), pixels > 0 ? 1 : 0, 40);
    }
}
