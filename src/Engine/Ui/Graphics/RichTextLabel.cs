namespace Engine;

/// <summary>
/// Shows a text in any script. It may hold the marks <c>&lt;color=red&gt;</c> or <c>&lt;color=#ff8800&gt;</c>,
/// <c>&lt;size=50&gt;</c> and <c>&lt;b&gt;</c>, each with its closing one.
/// </summary>
public sealed class RichTextLabel : Graphic, ISized, ITweenTarget<RichTextLabel>
{
    readonly TextLayout layout = new();
    [Authored] string text = "";
    [Authored] bool isRich = true, bold, wraps = true, keepsWords;
    [Authored] float fontSize = 40, smallestSize, lineSpacing = 1;
    [Authored] TextAlign align = TextAlign.MiddleCenter;
    [Authored] TextOverflow overflow;
    [Authored] float outline, shadowSoftness;
    [Authored] Color outlineColor = Color.White, shadowColor = new(0, 0, 0, 0.35f);
    [Authored] Vector2 shadow;
    int visibleCharacters = int.MaxValue, atlasVersion;
    bool isUnread = true, isUnset = true;
    Vector2 setSize;
    float builtPixels;

    public string Text { get => text; set => ChangeText(ref text, value ?? ""); }

    /// <summary>Whether marks are read or shown.</summary>
    public bool IsRich { get => isRich; set => ChangeText(ref isRich, value); }
    public bool Bold { get => bold; set => ChangeText(ref bold, value); }

    /// <summary>Height of the letters in units; with best fit, the biggest allowed.</summary>
    public float FontSize { get => fontSize; set => ChangeStyle(ref fontSize, value); }

    /// <summary>Best fit: the text shrinks down to this size to fit its rectangle. 0 switches it off.</summary>
    public float SmallestSize { get => smallestSize; set => ChangeStyle(ref smallestSize, value); }
    public TextAlign Align { get => align; set => ChangeStyle(ref align, value); }

    /// <summary>Whether lines end at the rectangle's edge.</summary>
    public bool Wraps { get => wraps; set => ChangeStyle(ref wraps, value); }

    /// <summary>A word that is wider than the rectangle reaches beyond it instead of being torn.</summary>
    public bool KeepsWords { get => keepsWords; set => ChangeStyle(ref keepsWords, value); }
    public TextOverflow Overflow { get => overflow; set => ChangeStyle(ref overflow, value); }
    public float LineSpacing { get => lineSpacing; set => ChangeStyle(ref lineSpacing, value); }

    /// <summary>How many characters are shown, counted without marks. The whole text is always set, so nothing jumps as it grows.</summary>
    public int VisibleCharacters { get => visibleCharacters; set => Change(ref visibleCharacters, value); }

    /// <summary>Width of a rim around the letters, in units.</summary>
    public float Outline { get => outline; set => Change(ref outline, value); }
    public Color OutlineColor { get => outlineColor; set => Change(ref outlineColor, value); }

    /// <summary>Where the shadow falls, in units; softness alone gives a glow.</summary>
    public Vector2 Shadow { get => shadow; set => Change(ref shadow, value); }
    public float ShadowSoftness { get => shadowSoftness; set => Change(ref shadowSoftness, value); }
    public Color ShadowColor { get => shadowColor; set => Change(ref shadowColor, value); }

    // ---- measures ----

    /// <summary>The text without its marks.</summary>
    public string PlainText { get { Read(); return layout.Plain; } }

    /// <summary>The width of the text if no line had to end early.</summary>
    public float PreferredWidth => Measure(float.PositiveInfinity).X;

    /// <summary>The height of the text in the width that the label has.</summary>
    public float PreferredHeight => Measure(Box.Size.X).Y;

    /// <summary>The size of the text when lines may be this wide.</summary>
    public Vector2 Measure(float width)
    {
        Read();
        isUnset = true;
        return layout.Measure(Style, width);
    }

    /// <summary>The size that best fit chose.</summary>
    public float ShownSize => Layout.Size;
    public int LineCount => Layout.Lines.Count;

    /// <summary>The set text, up to date.</summary>
    internal TextLayout Layout
    {
        get
        {
            Read();
            var size = Box.Size;
            if (isUnset || size != setSize) layout.Arrange(Style, size);
            (isUnset, setSize) = (false, size);
            return layout;
        }
    }

    TextStyle Style => new(fontSize) { Align = align, Wrap = wraps, KeepsWords = keepsWords, Overflow = overflow, LineSpacing = lineSpacing, SmallestSize = smallestSize };

    void Read()
    {
        if (isUnread) layout.SetText(text, isRich, bold);
        isUnread = false;
    }

    void ChangeText<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        isUnread = true;
        ChangeStyle(ref field, value);
    }

    void ChangeStyle<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        isUnset = true;
        Layouts.IsStale = true;
        Change(ref field, value);
    }

    // ---- drawing ----

    protected override void OnAuthored()
    {
        base.OnAuthored();
        isUnread = isUnset = true;
    }

    private protected override bool IsOutdated(in CanvasScale canvas) => PixelsPerUnit(canvas) != builtPixels || atlasVersion != GlyphAtlas.Version;

    /// <summary>Labels that are shown enlarged get bigger letters, in whole steps so that growing ones aren't drawn anew all the time.</summary>
    float PixelsPerUnit(in CanvasScale canvas)
    {
        ref readonly var world = ref Transform.World;
        float magnified = new Vector3(world.M11, world.M12, world.M13).Length() / canvas.Scale;
        return canvas.PixelsPerUnit * Math.Clamp(MathF.Ceiling(magnified - 0.05f), 1, 8);
    }

    private protected override void Build(FlatMesh mesh, in CanvasScale canvas)
    {
        builtPixels = PixelsPerUnit(canvas);
        atlasVersion = GlyphAtlas.Version;
        var look = new TextLook(Color)
        {
            Outline = outline, OutlineColor = outlineColor, Shadow = shadow, ShadowSoftness = shadowSoftness, ShadowColor = shadowColor,
        };
        var rect = Box.Rect;
        look.Build(mesh, Layout, new(rect.X, rect.Y + rect.Height), visibleCharacters, builtPixels);
    }
}
