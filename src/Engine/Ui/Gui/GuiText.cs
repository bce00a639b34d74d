namespace Engine;

/// <summary>Keeps the texts of the debugging GUI set, as it asks for the same ones in every frame.</summary>
static class GuiText
{
    const int keptFrames = 120;

    static readonly Dictionary<Key, Entry> entries = [];
    static readonly List<Key> old = [];
    static int tidied;

    /// <param name="text">May hold marks for colour, size and bold letters.</param>
    /// <param name="corner">The upper left one, in screen units from the bottom left.</param>
    public static void Draw(string text, Vector2 corner, Vector2 size, GuiStyle style, TextAlign align)
    {
        float pixels = Screen.PixelArea.Height / Screen.Height;
        var key = new Key(text, size, style.FontSize, style.Color, align, style.Wraps, style.Bold, pixels, GlyphAtlas.Version);
        if (!entries.TryGetValue(key, out var entry))
        {
            entries[key] = entry = new();
            var layout = new TextLayout();
            layout.SetText(text, isRich: true, style.Bold);
            layout.Arrange(new(style.FontSize) { Align = align, Wrap = style.Wraps }, size);
            new TextLook(style.Color).Build(entry.Mesh, layout, default, int.MaxValue, pixels);
        }
        entry.UsedIn = Time.Frame;
        entry.Mesh.Place(Matrix4x4.CreateTranslation(new(corner, 0)), Color.White);
        entry.Mesh.Draw(Picture.Batch);
        Tidy();
    }

    static void Tidy()
    {
        if (Time.Frame < tidied + keptFrames) return;
        tidied = Time.Frame;
        foreach (var (key, entry) in entries)
            if (entry.UsedIn < Time.Frame - keptFrames) old.Add(key);
        foreach (var key in old) entries.Remove(key);
        old.Clear();
    }

    readonly record struct Key(string Text, Vector2 Size, float FontSize, Color Color, TextAlign Align, bool Wraps, bool Bold, float Pixels, int Atlas);

    sealed class Entry
    {
        public readonly FlatMesh Mesh = new();
        public int UsedIn;
    }
}
