namespace Engine;

/// <summary>
/// A text turned to glyphs, whatever the font size and the rectangle will be. That is the costly half of setting a text,
/// done only when the text itself changes.
/// </summary>
sealed class ShapedText
{
    static readonly HarfBuzzSharp.Buffer buffer = new();
    static byte[] levels = [];

    readonly List<TextSpan> spans = [];

    public readonly List<TextRun> Runs = [];
    public readonly List<ShapedGlyph> Glyphs = [];

    /// <summary>For each character its width in shares of the font size, and its run. Width is not a number inside a cluster, where no line may end.</summary>
    public (float Width, int Run)[] Characters = [];

    public string Plain { get; private set; } = "";

    public void Set(string text, bool isRich, bool bold)
    {
        Plain = RichText.Read(text, isRich, bold, spans);
        Runs.Clear();
        Glyphs.Clear();
        if (Characters.Length < Plain.Length) Characters = new (float, int)[Plain.Length];
        if (levels.Length < Plain.Length) levels = new byte[Plain.Length];
        for (int start = 0; start < Plain.Length;)
        {
            int end = Plain.IndexOf('\n', start);
            if (end < 0) end = Plain.Length;
            var paragraph = levels.AsSpan(start, end - start);
            if (Bidi.IsNeeded(Plain.AsSpan(start, end - start))) Bidi.FindLevels(Plain.AsSpan(start, end - start), paragraph);
            else paragraph.Clear();
            ShapeParagraph(start, end);
            if (end < Plain.Length) Characters[end] = (0, Math.Max(0, Runs.Count - 1));
            start = end + 1;
        }
    }

    /// <summary>The look of the text at a character.</summary>
    public TextSpan SpanAt(int character)
    {
        int at = spans.Count - 1;
        while (at > 0 && spans[at].Start > character) at--;
        return spans[at];
    }

    void ShapeParagraph(int start, int end)
    {
        while (start < end)
        {
            var span = SpanAt(start);
            var face = FaceAt(start, span.Bold, null);
            int next = start;
            while (next < end && levels[next] == levels[start] && ReferenceEquals(FaceAt(next, span.Bold, face), face) && SpanAt(next) == span)
                next += char.IsSurrogatePair(Plain, next) ? 2 : 1;
            AddRun(start, Math.Min(next, end), face, span);
            start = next;
        }
    }

    FontFace FaceAt(int at, bool bold, FontFace? current)
    {
        int character = at + 1 < Plain.Length && char.IsSurrogatePair(Plain[at], Plain[at + 1]) ? char.ConvertToUtf32(Plain[at], Plain[at + 1]) : Plain[at];
        if (current is not null && StaysWithNeighbour(character)) return current;
        if (character < ' ' || character == '\u00A0' || char.IsSurrogate((char)character) && character < 0x10000) return Fonts.Main(bold);
        return Fonts.For(character, bold);
    }

    /// <summary>Spaces, joiners and marks above letters belong to what they follow, even if another font has them too.</summary>
    static bool StaysWithNeighbour(int character) =>
        character is ' ' or '\t' or '\u00A0' or >= 0x0300 and < 0x0370 or >= 0x200B and <= 0x200F or >= 0xFE00 and <= 0xFE0F or 0x20E3;

    void AddRun(int start, int end, FontFace face, TextSpan span)
    {
        int first = Glyphs.Count;
        byte level = levels[start];
        face.Shape(buffer, Plain, start, end - start, (level & 1) != 0, Glyphs);
        for (int i = start; i < end; i++) Characters[i] = (float.NaN, Runs.Count);
        for (int i = first; i < Glyphs.Count; i++)
        {
            ref float width = ref Characters[Glyphs[i].Character].Width;
            width = float.IsNaN(width) ? Glyphs[i].Advance : width + Glyphs[i].Advance;
        }
        Runs.Add(new(start, end, face, level, span.Size, span.Color, first, Glyphs.Count));
    }
}
