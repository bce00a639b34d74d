namespace Engine;

/// <summary>A text that stands in the world like a sprite, about its object's position.</summary>
public sealed class WorldText : Renderer
{
    static readonly Material[] usual = [new("Sprite")];

    readonly TextLayout layout = new();
    readonly FlatMesh mesh = new();
    Rect area;
    Look? built;

    /// <summary>May hold the marks of a <see cref="RichTextLabel"/>.</summary>
    public string Text = "";

    /// <summary>Height of the letters in world units.</summary>
    public float FontSize = 0.5f;
    public Color Color = Color.White;
    public bool Bold;

    /// <summary>Which point of the text lies on the position.</summary>
    public TextAlign Align = TextAlign.MiddleCenter;

    /// <summary>Lines end at this width; 0 for no end.</summary>
    public float Width;

    /// <summary>A rim around the letters, in world units.</summary>
    public float Outline;
    public Color OutlineColor = Color.White;

    public override Bounds Bounds
    {
        get
        {
            Build();
            return new Bounds(new(area.Min, 0), new(area.Max, 0)).Through(Transform.World);
        }
    }

    private protected override Material[] UsualMaterials => usual;

    internal override void Draw(View view)
    {
        GlyphAtlas.Tidy();
        Build();
        if (mesh.IsEmpty) return;
        mesh.Place(Transform, Color.White);
        view.Batch.Material = SharedMaterial;
        view.Batch.Clip = null;
        mesh.Draw(view.Batch);
    }

    void Build()
    {
        var now = new Look(Text, FontSize, Color, Bold, Align, Width, Outline, OutlineColor, GlyphAtlas.Version);
        if (built == now) return;
        built = now;
        layout.SetText(Text, isRich: true, Bold);
        var style = new TextStyle(FontSize) { Align = Align, Wrap = Width > 0 };
        var size = layout.Measure(style, Width);
        var anchor = new Vector2((int)Align % 3 / 2f, 1 - (int)Align / 3 / 2f);
        area = new(-size.X * anchor.X, -size.Y * anchor.Y, size.X, size.Y);
        layout.Arrange(style, size);
        mesh.Clear();
        if (!Window.IsOpen) return;
        new TextLook(Color) { Outline = Outline, OutlineColor = OutlineColor }
            .Build(mesh, layout, new(area.X, area.Y + area.Height), int.MaxValue, float.PositiveInfinity);
    }

    readonly record struct Look(string Text, float FontSize, Color Color, bool Bold, TextAlign Align, float Width, float Outline, Color OutlineColor, int Atlas);
}
