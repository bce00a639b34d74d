namespace DressingHouse;

/// <summary>Here a piece gets new colours: it is white, and becomes what a finger makes of it.</summary>
public sealed class PaintTable : Bench
{
    const float squish = 0.16f; // seconds between two sounds of the brush
    const float stampSize = 0.24f; // half its side, in world units
    const float patternSize = 1.2f; // half its side, in world units
    const float pictured = 1.3f; // the longest side of a piece in its picture

    public Closet Closet = null!;
    public List<Tool> Tools = [];
    public SceneObject Screen = null!;
    public AudioClip? Wet, Stamped, Chosen;

    /// <summary>Takes the picture for the shelf. It sees nothing but the piece.</summary>
    public Camera Lens = null!;

    Tool tool = null!;
    Texture2D? white;
    RenderTexture? cloth; // the piece as the sponge brings it out
    float hue, quietUntil;
    int pattern;

    /// <summary>Where the button of a tool is, by its number.</summary>
    public Vector2 PlaceOf(int number) => Tools[number].Button!.Transform.Position.AsVector2();

    /// <summary>The child has tried other things than the first brush.</summary>
    public int Changes { get; private set; }

    public void Finish()
    {
        Save();
        Screen.Active = false;
        Close();
    }

    /// <summary>What is painted stays, also if the child leaves in the middle of it.</summary>
    public void Save()
    {
        if (Piece is { } piece && Strokes > 0) Closet.Keep(piece, Painter.GetRenderTexture()!.Read(), TakePicture());
    }

    protected override void OnStarted()
    {
        foreach (var each in Tools) each.Button!.Clicked.Listen(() => Choose(each));
    }

    protected override void Begin(Piece piece, string model)
    {
        white ??= new(1, 1, [new(255, 252, 246)]);
        Painter.Init(model, Brush.Texture, null, piece.Paint?.MainTexture ?? white, 1, Camera.Main, Side);
        Cloth.SharedMaterial = new("PaintedClay") { MainTexture = Painter.GetRenderTexture() };
        Screen.Active = true;
        Choose(Tools[0]);
        Changes = 0;
    }

    public override void Close()
    {
        Cloth.SharedMaterial?.Unload();
        base.Close();
    }

    protected override void Work(Vector2 finger)
    {
        if (tool.Stamp is not null)
        {
            if (!Input.WentDown()) return;
            Painter.Painting(finger, recordProgress: false, lerp: false);
            Audio.Play(Stamped, 0.8f);
            Stand.ScaleTo(0.94f, 0.07f).Yoyo(2);
            return;
        }
        if (tool.IsRainbow)
        {
            hue = (hue + Time.Delta * 0.7f) % 1;
            Painter.SetPaintColor(Brush.Texture, Rainbow(hue), true);
        }
        Painter.Painting(finger, recordProgress: false, lerp: true);
        if (Time.Now < quietUntil || Input.MouseDelta.LengthSquared() < 4) return;
        quietUntil = Time.Now + squish;
        Audio.Play(Wet, 0.35f);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        white?.Unload();
        cloth?.Unload();
    }

    protected override void OnPaused(bool paused)
    {
        if (paused) Save();
    }

    Texture2D TakePicture()
    {
        var film = new RenderTexture(224, 224);
        var (angles, size) = (Stand.LocalEuler, Stand.LocalScale);
        Stand.LocalEuler = Turned(-10, -24);
        Stand.LocalScale = new(pictured / Length);
        Cloth.Object.Layer = Lens.Object.Layer;
        Lens.Target = film;
        Lens.Render();
        Lens.Target = null;
        Cloth.Object.Layer = Layers.Default;
        Stand.LocalEuler = angles;
        Stand.LocalScale = size;
        var picture = film.Read();
        film.Unload();
        return picture;
    }

    void Choose(Tool chosen)
    {
        if (!IsOpen) return;
        if (tool is not null) Press(tool, 1);
        if (tool != chosen) Changes++;
        tool = chosen;
        Press(tool, 1.22f);
        Audio.Play(Chosen, 0.6f);
        Painter.UprightSize = tool.Stamp is null ? 0 : stampSize;
        if (tool.Patterns.Count > 0) Painter.SetBrushTexture(Brush.Texture, Weave(tool.Patterns[pattern++ % tool.Patterns.Count].Texture), true);
        else Painter.SetPaintColor((tool.Stamp ?? Brush).Texture, tool.Color, true);
    }

    /// <summary>The piece's texture with a pattern that runs over all its seams.</summary>
    RenderTexture Weave(Texture pattern)
    {
        cloth ??= new(Side, Side);
        var thread = new Material("Sprite") { MainTexture = pattern };
        var mesh = Cloth.Mesh!;
        Picture.DrawInto(cloth, batch =>
        {
            batch.Material = thread;
            SurfaceStamp.On(mesh)!.Cover(batch, (mesh.Low + mesh.High) / 2, patternSize / Size, Side);
        }, Color.White);
        thread.Unload();
        return cloth;
    }

    static void Press(Tool tool, float size) => tool.Button!.Transform.ScaleTo(size, 0.2f).Ease(Ease.OutBack);

    static Color Rainbow(float share) => new(Part(share), Part(share - 1 / 3f), Part(share - 2 / 3f));
    static float Part(float share) => 0.62f + 0.38f * MathF.Cos(share * MathF.Tau);
}
