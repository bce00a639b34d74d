using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine;

/// <summary>One font file in one weight: which characters it has, how it shapes them, and its measures in shares of the font size.</summary>
sealed class FontFace
{
    readonly SKTypeface typeface;
    readonly Font shaper;
    readonly float unit;

    public FontFace(SKTypeface typeface, bool isBold)
    {
        this.typeface = typeface;
        using var face = new Face((_, tag) => ReadTable(typeface, tag));
        face.UnitsPerEm = typeface.UnitsPerEm;
        unit = 1f / typeface.UnitsPerEm;
        shaper = new(face);
        shaper.SetFunctionsOpenType();
        Sketch = new(typeface, 100) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None, Subpixel = true, Embolden = isBold && !typeface.IsBold };
        Ascent = -Sketch.Metrics.Ascent / 100;
        Descent = Sketch.Metrics.Descent / 100;
    }

    public float Ascent { get; }
    public float Descent { get; }

    /// <summary>For drawing glyphs. Its size is set by each use.</summary>
    public SKFont Sketch { get; }

    public bool Has(int character) => Sketch.ContainsGlyph(character);

    /// <summary>Turns characters to glyphs in the order in which they stand on the line. What stands around them joins letters that want it.</summary>
    public void Shape(HarfBuzzSharp.Buffer buffer, string text, int start, int length, bool isRightToLeft, List<ShapedGlyph> into)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text, start, length);
        buffer.GuessSegmentProperties();
        buffer.Direction = isRightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        shaper.Shape(buffer);
        var glyphs = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < glyphs.Length; i++)
            into.Add(new((ushort)glyphs[i].Codepoint, (int)glyphs[i].Cluster, places[i].XAdvance * unit, places[i].XOffset * unit, places[i].YOffset * unit));
    }

    static Blob? ReadTable(SKTypeface typeface, Tag tag)
    {
        if (!typeface.TryGetTableData(tag, out byte[] table)) return null;
        var memory = Marshal.AllocCoTaskMem(table.Length);
        Marshal.Copy(table, 0, memory, table.Length);
        return new(memory, table.Length, MemoryMode.ReadOnly, () => Marshal.FreeCoTaskMem(memory));
    }
}
