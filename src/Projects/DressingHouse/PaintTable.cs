using Zorbly.Stories;

namespace DressingHouse;

/// <summary>Here a piece gets new colours: it is white, and becomes what a finger makes of it.</summary>
public sealed class PaintTable : Bench
{
    const float squish = 0.16f;      // seconds between two sounds of the brush
    const float stampSize = 0.24f;   // half its side, in world units
    const float stampGap = 0.56f;    // between the middles of two prints, in world units
    const float patternSize = 1.2f;  // half its side, in world units
    const float rainbowSpeed = 0.7f; // times in a second through all its colours

    public Closet Closet = null!;
    public List<Tool> Tools = [];
    public SceneObject Screen = null!;

    /// <summary>A pot with the colours of the picture on it, at first the piece's own. A touch exchanges them for those on the piece, so none are lost.</summary>
    public Button Original = null!;
    public Image OriginalPicture = null!;
    public AudioClip? Wet, Stamped, Chosen, Restored;

    Tool tool = null!;
    Texture2D? white;
    RenderTexture? cloth; // the piece as the sponge brings it out
    float hue, quietUntil;
    int pattern;
    bool isUnsaved;
    Vector2? lastPrint; // of this stroke

    /// <summary>The coat in the pot, and how the piece looks in it. Null for the piece's own colours.</summary>
    Texture2D? inPot;
    Sprite? potPicture;

    /// <summary>One of each kind, in the order in which they are shown to a child that waits.</summary>
    public IEnumerable<Tool> Kinds => [Tools[0], Tools.First(static each => each.IsRainbow), Tools.First(static each => each.Stamp is not null), Tools.First(static each => each.Patterns.Count > 0)];

    /// <summary>The child has tried other things than the first brush.</summary>
    public int Changes { get; private set; }

    public bool IsChosen(Tool tool) => tool == this.tool;

    public override void Close()
    {
        if (!IsOpen) return;
        Save();
        EmptyPot();
        Screen.Active = false;
        Cloth.SharedMaterial?.Unload();
        base.Close();
    }

    protected override void OnStarted()
    {
        foreach (var each in Tools) each.Button!.Clicked.Listen(() => Choose(each));
        Original.Clicked.Listen(Exchange);
    }

    protected override void Begin(Piece piece, string model)
    {
        white ??= new(1, 1, [new(255, 252, 246)]);
        Painter.Init(model, Brush.Texture, null, piece.Paint?.MainTexture ?? white, 1, Camera.Main, Side);
        Painter.PaintMaxDistance = Gap;
        Cloth.SharedMaterial = piece.Coated(Painter.GetRenderTexture());
        OriginalPicture.Sprite = piece.Picture;
        Screen.Active = true;
        Choose(Tools[0]);
        Changes = 0;
    }

    protected override void Work(PlayingFinger finger)
    {
        if (tool.Stamp is not null)
        {
            Print(finger.Position);
            return;
        }
        if (tool.IsRainbow)
        {
            hue = (hue + Time.Delta * rainbowSpeed) % 1;
            Painter.SetPaintColor(Brush.Texture, Rainbow(hue), true);
        }
        Painter.Painting(finger.Position, recordProgress: false, lerp: true);
        isUnsaved = true;
        if (Time.Now < quietUntil || finger.Delta.LengthSquared() < 4) return;
        quietUntil = Time.Now + squish;
        Audio.Play(Wet, 0.35f);
    }

    protected override void EndStroke()
    {
        lastPrint = null;
        Save();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        white?.Unload();
        cloth?.Unload();
        EmptyPot();
    }

    protected override void OnPaused(bool paused)
    {
        if (paused) Save();
    }

    /// <summary>After each stroke: what is painted stays, also if the program ends in the middle of it.</summary>
    void Save()
    {
        if (isUnsaved && Piece is { } piece) Closet.Keep(piece, Painter.GetRenderTexture()!.Read());
        isUnsaved = false;
    }

    /// <summary>Exchanges the coat on the piece for the one in the pot.</summary>
    void Exchange()
    {
        if (!IsOpen) return;
        isUnsaved |= Piece!.Paint is null; // still white
        Save();
        var taken = new Sprite(Closet.TakePicture(Piece));
        var painted = Painter.GetRenderTexture()!;
        var coat = painted.Read();
        if (inPot is not null) Picture.Copy(inPot, painted);
        else Picture.DrawInto(painted, static _ => { }, Color.Clear); // the piece's own clay is seen through a clear coat
        EmptyPot();
        inPot = coat;
        OriginalPicture.Sprite = potPicture = taken;
        isUnsaved = true;
        Save();
        Audio.Play(Restored);
        foreach (var thing in (Transform[])[Stand, Original.Transform])
        {
            Tweens.Of(thing).Complete();
            thing.ScaleTo(1.1f, 0.12f).Yoyo(2);
        }
    }

    void EmptyPot()
    {
        inPot?.Unload();
        potPicture?.Texture.Unload();
        potPicture?.Unload();
        inPot = null;
        potPicture = null;
    }

    /// <summary>Leaves one print after the other on the finger's way.</summary>
    void Print(Vector2 finger)
    {
        float gap = stampGap * (Camera.Main!.WorldToScreen(Stand.Position + Vector3.UnitX) - Camera.Main.WorldToScreen(Stand.Position)).Length();
        if (lastPrint is { } before && Vector2.Distance(before, finger) < gap) return;
        lastPrint = finger;
        Painter.Painting(finger, recordProgress: false, lerp: false);
        isUnsaved = true;
        Audio.Play(Stamped, 0.8f);
        Tweens.Of(Stand).Complete();
        Stand.ScaleTo(0.94f, 0.07f).Yoyo(2);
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
