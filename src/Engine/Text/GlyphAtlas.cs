using SkiaSharp;

namespace Engine;

/// <summary>Draws each glyph once and keeps it on a page with many others, so that texts are drawn in one go.</summary>
static class GlyphAtlas
{
    const int pageSize = 1024, mostPages = 6, gap = 1;

    static readonly Dictionary<GlyphLook, GlyphPicture> known = [];
    static readonly List<Texture2D> pages = [];
    static int x, y, rowHeight, frame;

    /// <summary>Rises when all pictures were thrown away: who holds some must ask again.</summary>
    public static int Version { get; private set; }

    /// <summary>How big a text is drawn, in pixels: as big as it is seen, or of one good size if that isn't known.</summary>
    public static byte PixelsFor(float size, float pixelsPerUnit) =>
        float.IsFinite(pixelsPerUnit) ? (byte)Math.Clamp(MathF.Round(size * pixelsPerUnit), 4, 200) : (byte)64;

    public static GlyphPicture Get(in GlyphLook look) => known.TryGetValue(look, out var picture) ? picture : known[look] = Draw(look);

    /// <summary>Makes room if too much piled up, as when the window was resized for a while. Only between frames, since what is drawn uses the pages.</summary>
    public static void Tidy()
    {
        if (frame == Time.Frame) return;
        frame = Time.Frame;
        if (pages.Count <= mostPages) return;
        foreach (var page in pages) page.Unload();
        pages.Clear();
        known.Clear();
        Version++;
    }

    static GlyphPicture Draw(in GlyphLook look)
    {
        look.Face.Sketch.Size = look.Pixels;
        using var path = look.Face.Sketch.GetGlyphPath(look.Id);
        if (path is null || path.IsEmpty) return default;
        var bounds = path.TightBounds;
        int margin = 1 + look.Outline + look.Blur * 3;
        int left = (int)MathF.Floor(bounds.Left) - margin, top = (int)MathF.Floor(bounds.Top) - margin;
        int width = (int)MathF.Ceiling(bounds.Right) + margin - left, height = (int)MathF.Ceiling(bounds.Bottom) + margin - top;
        if (width > pageSize - gap || height > pageSize - gap) return default;

        using var bitmap = new SKBitmap(width, height, SKColorType.Alpha8, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { IsAntialias = true, Color = SKColors.Black, StrokeJoin = SKStrokeJoin.Round })
        {
            if (look.Outline > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = look.Outline * 2;
            }
            using var blur = look.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, look.Blur) : null;
            paint.MaskFilter = blur;
            canvas.Translate(-left, -top);
            canvas.DrawPath(path, paint);
        }
        var page = Place(width, height);
        Copy(bitmap, page);
        const float share = 1f / pageSize;
        var picture = new GlyphPicture(page, new(x * share, y * share, width * share, height * share), new(left, -top - height, width, height));
        x += width + gap;
        return picture;
    }

    /// <summary>Finds room on the last page, row by row, or begins a new one.</summary>
    static Texture2D Place(int width, int height)
    {
        if (pages.Count > 0 && x + width > pageSize)
        {
            (x, y) = (0, y + rowHeight + gap);
            rowHeight = 0;
        }
        if (pages.Count == 0 || y + height > pageSize)
        {
            pages.Add(new(pageSize, pageSize) { IsPremultiplied = true, Name = "Letters" });
            x = 0;
            y = 0;
            rowHeight = 0;
        }
        rowHeight = Math.Max(rowHeight, height);
        return pages[^1];
    }

    static void Copy(SKBitmap from, Texture2D page)
    {
        var alpha = from.GetPixelSpan();
        for (int row = 0; row < from.Height; row++)
        {
            var line = alpha.Slice((from.Height - 1 - row) * from.RowBytes, from.Width);
            var into = page.Pixels.AsSpan((y + row) * pageSize + x, from.Width);
            for (int i = 0; i < line.Length; i++) into[i] = new(line[i], line[i], line[i], line[i]);
        }
        page.MarkChanged(y, from.Height);
    }
}
