/*
 * Sets a shaped text in a box: SetText shapes it, BreakLines cuts it into Lines by the widths of
 * its characters, and Arrange then trims what overflows and places glyphs line by line. Y grows
 * upwards from the box's upper left corner, so baselines fall while a line's Top rises. BreakLines
 * overwrites Lines and Size for each trial, also when only measuring. CharacterAt and CaretAt read
 * what Arrange left behind, so Arrange must run after SetText or Measure before carets are asked
 * for.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Breaks a shaped text into lines and gives each glyph its place in a rectangle.</summary>
sealed class TextLayout
{
    /// <summary>
    /// Shared by all layouts, like the order list that OrderRuns fills for PlaceLine, so two
    /// layouts can't be arranged at the same time on different threads.
    /// </summary>
    static readonly ShapedText dots = new();
    static readonly List<int> order = [];

    readonly ShapedText text = new();
    readonly List<float> starts = [], baselines = []; // of each line

    public readonly List<TextLine> Lines = [];
    public readonly List<PlacedGlyph> Glyphs = [];

    /// <summary>The text without its marks.</summary>
    public string Plain => text.Plain;

    /// <summary>The size that best fit chose, or the style's own.</summary>
    public float Size { get; private set; }

    public void SetText(string content, bool isRich, bool bold) => text.Set(content, isRich, bold);

    /// <summary>The size of the text when no line may be wider than this.</summary>
    public Vector2 Measure(in TextStyle style, float width)
    {
        BreakLines(style, style.Size, width);
        return Extent();
    }

    public void Arrange(in TextStyle style, Vector2 box)
    {
        Size = style.SmallestSize > 0 ? FindSize(style, box) : style.Size;
        // Breaks again even after a search, because the last size tried there may have been one
        // that didn't fit.
        BreakLines(style, Size, box.X);
        bool hasDots = style.Overflow != TextOverflow.Show && Cut(style, box) && style.Overflow == TextOverflow.Dots;

        Glyphs.Clear();
        starts.Clear();
        baselines.Clear();
        float height = Extent().Y;
        float up = ((int)style.Align / 3) switch { 0 => 0, 1 => (height - box.Y) / 2, _ => height - box.Y };
        float share = (int)style.Align % 3 / 2f;
        for (int i = 0; i < Lines.Count; i++)
        {
            var line = Lines[i];
            PlaceLine(line, (box.X - line.Width) * share, up - line.Top - line.Ascent, hasDots && i == Lines.Count - 1);
        }
    }

    /// <summary>Which character a point is nearest to, as the place before it; for carets.</summary>
    public int CharacterAt(Vector2 point)
    {
        if (Lines.Count == 0) return 0;
        int row = 0;
        while (row + 1 < Lines.Count && FootOf(row) > point.Y) row++;
        var line = Lines[row];
        int best = line.End;
        float nearest = float.MaxValue;
        for (int at = line.Start; at <= line.End; at++)
        {
            // Places inside a cluster are passed over, so a caret can't split it.
            if (at < line.End && float.IsNaN(text.Characters[at].Width)) continue;
            float distance = MathF.Abs(CaretAt(at).Foot.X - point.X);
            if (distance < nearest) (nearest, best) = (distance, at);
        }
        return best;
    }

    /// <summary>The foot of the caret before a character, and its height.</summary>
    public (Vector2 Foot, float Height) CaretAt(int character)
    {
        if (Lines.Count == 0) return default;
        int row = 0;
        while (row + 1 < Lines.Count && Lines[row + 1].Start <= character) row++;
        var line = Lines[row];
        float x = starts[row], passed = 0;
        if (character < line.End && EdgesOf(character) is { } own) x = own.Leading;
        else
            // Spaces at the end of a line have no glyph: the caret goes on from the last character that has one.
            for (int at = character - 1; at >= line.Start; at--)
            {
                if (EdgesOf(at) is { } edges)
                {
                    // Trailing lies left of Leading in right-to-left text, so there the spaces
                    // widen the line to the left. If a letter ends at 20 and two spaces of 5
                    // follow, the caret stands at 30.
                    x = edges.Trailing + (edges.Trailing < edges.Leading ? -passed : passed);
                    break;
                }
                var (width, run) = text.Characters[at];
                if (!float.IsNaN(width)) passed += width * SizeOf(text.Runs[run]);
                if (at == line.Start) x += passed;
            }
        return (new(x, FootOf(row)), line.Height);
    }

    /// <summary>Where a character begins and ends in its reading direction; nothing if it isn't seen.</summary>
    (float Leading, float Trailing)? EdgesOf(int character)
    {
        foreach (var glyph in Glyphs)
        {
            if (glyph.Character != character) continue;
            // The character's width covers its whole cluster, so the first glyph found is enough
            // even if several were drawn for it.
            var (width, run) = text.Characters[character];
            float end = glyph.X + width * glyph.Size;
            return (text.Runs[run].Level & 1) != 0 ? (end, glyph.X) : (glyph.X, end);
        }
        return null;
    }

    float FootOf(int row) => baselines[row] - Lines[row].Height + Lines[row].Ascent;

    /// <summary>
    /// A size set by a mark wins over the layout's, so best fit doesn't shrink such runs.
    /// </summary>
    float SizeOf(in TextRun run) => run.Size > 0 ? run.Size : Size;

    Vector2 Extent()
    {
        float width = 0;
        foreach (var line in Lines) width = MathF.Max(width, line.Width);
        return Lines.Count == 0 ? default : new(width, Lines[^1].Top + Lines[^1].Height);
    }

    /// <summary>The biggest whole size at which everything fits and no word is torn.</summary>
    float FindSize(in TextStyle style, Vector2 box)
    {
        // Halves the gap between a size taken as fitting and one known not to. From 10 to 40, if
        // 29 is the biggest that fits, it tries 25, 32, 28, 30 and 29. The low end is never tried
        // itself and comes back even if nothing fits.
        float low = MathF.Min(style.SmallestSize, style.Size), high = style.Size;
        if (Fits(high, style, box)) return high;
        while (high - low > 1)
        {
            float middle = MathF.Floor((low + high) / 2);
            // With fractional ends rounding down may fall beneath the low end: 10.2 and 11.5 give
            // 10.
            if (middle <= low) break;
            if (Fits(middle, style, box)) low = middle;
            else high = middle;
        }
        return low;
    }

    bool Fits(float size, in TextStyle style, Vector2 box)
    {
        bool isWhole = BreakLines(style, size, box.X);
        var extent = Extent();
        return isWhole && extent.X <= box.X + 0.01f && extent.Y <= box.Y + 0.01f;
    }

    /// <returns>Whether no word had to be torn.</returns>
    bool BreakLines(in TextStyle style, float size, float limit)
    {
        Size = size;
        Lines.Clear();
        bool isWhole = true;
        string plain = text.Plain;
        int start = 0, mayEnd = 0;
        float width = 0;
        float spacing = style.LineSpacing;
        limit = style.Wrap ? limit + 0.01f : float.PositiveInfinity; // what was measured fits, in spite of rounding
        for (int at = 0; at < plain.Length; at++)
        {
            if (plain[at] == '\n')
            {
                AddLine(start, at, spacing);
                start = mayEnd = at + 1;
                width = 0;
                continue;
            }
            var (own, run) = text.Characters[at];
            if (float.IsNaN(own)) continue;
            own *= SizeOf(text.Runs[run]);
            if (at > start && LineBreaks.Allows(plain, at)) mayEnd = at;
            // Whitespace may hang over the limit, since AddLine leaves it out of the width at a
            // line's end. Asking for at > start gives each line at least one character, so the
            // loop moves on even if the limit is 0.
            if (width + own > limit && at > start && !char.IsWhiteSpace(plain[at]))
            {
                if (mayEnd <= start)
                {
                    // Set even if the word is then kept whole, so that best fit goes on to a
                    // smaller size.
                    isWhole = false;
                    if (style.KeepsWords)
                    {
                        width += own;
                        continue;
                    }
                    mayEnd = at;
                }
                AddLine(start, mayEnd, spacing);
                // Goes back to the first character of the next line. The loop then steps past it,
                // so its width is fetched and added here. With characters 1 wide and a limit of 4,
                // "aa bbb" overflows at the second b; the line ends at 3 and counting resumes with
                // the first b.
                start = at = mayEnd;
                width = 0;
                own = text.Characters[at].Width * SizeOf(text.Runs[text.Characters[at].Run]);
            }
            width += own;
        }
        // A text that ends with a line feed gets an empty last line here; an empty text gets none.
        if (plain.Length > 0) AddLine(start, plain.Length, spacing);
        return isWhole;
    }

    void AddLine(int start, int end, float spacing)
    {
        int visible = end;
        while (visible > start && char.IsWhiteSpace(text.Plain[visible - 1])) visible--;
        float width = 0, biggest = 0;
        for (int at = start; at < end; at++)
        {
            var (own, run) = text.Characters[at];
            float size = SizeOf(text.Runs[run]);
            biggest = MathF.Max(biggest, size);
            if (at < visible && !float.IsNaN(own)) width += own * size;
        }
        // An empty line has no characters to measure, so it takes the size that holds at its
        // start.
        if (biggest == 0) biggest = text.SpanAt(start) is { Size: > 0 } span ? span.Size : Size;
        // The main font alone sets the height, so that a line keeps it when a sign of another script comes in.
        var face = Fonts.Main(false);
        float height = (face.Ascent + face.Descent) * biggest;
        float top = Lines.Count == 0 ? 0 : Lines[^1].Top + MathF.Max(Lines[^1].Height, height) * spacing;
        Lines.Add(new(start, end, width, top, height, face.Ascent * biggest));
    }

    /// <summary>Takes away what is outside the box. The first line always stays.</summary>
    bool Cut(in TextStyle style, Vector2 box)
    {
        int count = Lines.Count;
        while (Lines.Count > 1 && Lines[^1].Top + Lines[^1].Height > box.Y + 0.5f) Lines.RemoveAt(Lines.Count - 1);
        bool isCut = Lines.Count < count;
        float tail = 0;
        if (style.Overflow == TextOverflow.Dots)
        {
            if (dots.Plain == "") dots.Set("…", false, false);
            tail = dots.Glyphs[0].Advance * Size;
        }
        for (int i = 0; i < Lines.Count; i++)
        {
            var line = Lines[i];
            // Lines shortened earlier in this loop count too, so the last line then makes room for
            // the dots even if it would fit.
            bool isLast = i == Lines.Count - 1 && isCut;
            if (line.Width <= box.X + 0.5f && !isLast) continue;
            float width = line.Width, limit = box.X - (i == Lines.Count - 1 ? tail : 0);
            int end = line.End;
            // Takes characters off the end until the rest and the dots fit, then also spaces, so
            // that the dots follow a letter. Characters inside a cluster free no width, so a
            // cluster that is too wide goes as a whole.
            while (end > line.Start && (width > limit || char.IsWhiteSpace(text.Plain[end - 1])))
            {
                var (own, run) = text.Characters[--end];
                if (!float.IsNaN(own) && end < VisibleEnd(line)) width -= own * SizeOf(text.Runs[run]);
            }
            isCut |= end < VisibleEnd(line);
            Lines[i] = line with { End = end, Width = width + (i == Lines.Count - 1 ? tail : 0) };
        }
        return isCut;
    }

    int VisibleEnd(in TextLine line)
    {
        int end = line.End;
        while (end > line.Start && char.IsWhiteSpace(text.Plain[end - 1])) end--;
        return end;
    }

    void PlaceLine(in TextLine line, float x, float baseline, bool withDots)
    {
        starts.Add(x);
        baselines.Add(baseline);
        int end = VisibleEnd(line);
        if (end > line.Start)
        {
            int last = text.Characters[end - 1].Run;
            // Only runs up to the last visible character are ordered; trailing spaces get no
            // glyphs.
            OrderRuns(text.Characters[line.Start].Run, last);
            // A line that reads to the left ends there.
            if (withDots && order[0] == last && (order.Count > 1 || (text.Runs[last].Level & 1) != 0))
            {
                AddDots(end, ref x, baseline);
                withDots = false;
            }
            var glyphs = CollectionsMarshal.AsSpan(text.Glyphs);
            foreach (int at in order)
            {
                var run = text.Runs[at];
                float size = SizeOf(run);
                foreach (ref readonly var glyph in glyphs[run.FirstGlyph..run.EndGlyph])
                {
                    // A run may go on over several lines, so glyphs of the others are skipped.
                    if (glyph.Character < line.Start || glyph.Character >= end) continue;
                    Glyphs.Add(new(run.Face, glyph.Id, glyph.Character, x + glyph.OffsetX * size, baseline + glyph.OffsetY * size, size, run.Color));
                    x += glyph.Advance * size;
                }
            }
        }
        if (withDots) AddDots(end, ref x, baseline);
    }

    void AddDots(int end, ref float x, float baseline)
    {
        // The dots take the place of the first character cut away, so a limit on visible
        // characters shows them only after the letters before them.
        Glyphs.Add(new(dots.Runs[0].Face, dots.Glyphs[0].Id, end, x, baseline, Size, null));
        x += dots.Glyphs[0].Advance * Size;
    }

    /// <summary>Puts the runs of a line in the order in which they are seen.</summary>
    void OrderRuns(int first, int last)
    {
        order.Clear();
        byte highest = 0;
        for (int i = first; i <= last; i++)
        {
            order.Add(i);
            highest = Math.Max(highest, text.Runs[i].Level);
        }
        // From the highest level down, each stretch of runs at that level or above is turned
        // round. Levels 1, 2, 2 give the order 0, 2, 1 and then 1, 2, 0: the first run is seen
        // rightmost, while the two inner ones keep their order.
        for (byte level = highest; level > 0; level--)
            for (int i = 0; i < order.Count; i++)
            {
                int from = i;
                while (i < order.Count && text.Runs[order[i]].Level >= level) i++;
                if (i > from + 1) order.Reverse(from, i - from);
            }
    }
}
