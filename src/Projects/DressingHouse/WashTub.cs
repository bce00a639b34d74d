using Zorbly.Stories;

namespace DressingHouse;

/// <summary>Here mud is rubbed off with foam. Enough is enough: the rest goes by itself.</summary>
public sealed class WashTub : Bench
{
    const float enoughRubbed = 0.8f; // share of the mud
    const float enoughWay = 4800;    // screen units that a finger has rubbed, wherever the mud is
    const float sponge = 0.3f;       // half its width in world units, the same on each piece
    const float beforeCloth = 1.5f;  // world units from the middle of a piece to the foam, which no bulge may hide
    const float scrubPause = 0.22f;  // seconds between two sounds

    /// <summary>Where mud hits, from the middle of the piece, and half its width as Z, in world units.</summary>
    static readonly Vector3[] splats =
    [
        new(-0.45f, 0.2f, 0.26f), new(0.4f, 0.28f, 0.2f), new(0.55f, -0.14f, 0.25f), new(-0.22f, -0.3f, 0.23f),
        new(-0.62f, -0.2f, 0.17f), new(0.24f, -0.42f, 0.17f), new(0.06f, 0.5f, 0.16f),
    ];

    public ParticleSystem Foam = null!;
    public AudioClip? Scrub, Clean;
    public Sprite Splat = null!;

    Texture2D? clear;
    Texture2D? splashed; // solid where there was mud
    Material? muddy;
    float mud;    // share of the cloth's texture that it covered
    float rubbed; // screen units of the finger's way
    float quietUntil;
    bool isClean;

    protected override void Begin(Piece piece, string model)
    {
        clear ??= new(1, 1);
        (rubbed, isClean) = (0, false);
        Painter.Init(model, Brush.Texture, clear, clear, 0.5f, Camera.Main, Side);
        Painter.PaintMaxDistance = Gap / 2;
        Splash();
        muddy = piece.Coated(piece.Paint?.MainTexture ?? clear);
        muddy.SetTexture("_Mud", Painter.GetRenderTexture());
        muddy.SetTexture("_Rubbed", Painter.GetProgressTexture());
        muddy.SetFloat("_Muddy", 1);
        Cloth.SharedMaterial = muddy;
    }

    /// <summary>Throws mud at the side that the child sees, with enough left free to tell what it is.</summary>
    void Splash()
    {
        Painter.SetPaintColor(Splat.Texture, Color.White, true);
        foreach (var splat in splats)
        {
            Painter.UprightSize = splat.Z;
            Painter.Painting(Camera.Main!.WorldToScreen(Stand.Position + (splat with { Z = 0 })).AsVector2(), recordProgress: false, lerp: false);
            Painter.EndPaint();
        }
        Painter.UprightSize = sponge;
        Painter.SetPaintColor(Brush.Texture, Color.White, true);

        splashed?.Unload();
        splashed = Painter.GetRenderTexture()!.Read();
        var pixels = splashed.Pixels;
        for (int i = 0; i < pixels.Length; i++) pixels[i].A = pixels[i].R > 128 ? (byte)255 : (byte)0;
        splashed.MarkChanged();
        mud = pixels.Count(static pixel => pixel.A > 0) / (float)pixels.Length;
    }

    protected override void Work(PlayingFinger finger)
    {
        if (isClean) return;
        Painter.PaintingProgress(finger.Position, lerp: true);
        float way = finger.Delta.Length();
        rubbed += way;
        if (way > 2)
        {
            var (origin, direction) = Camera.Main!.ScreenRay(finger.Position);
            Foam.Transform.Position = origin + direction * (Vector3.Distance(Camera.Main.Transform.Position, Stand.Position) - beforeCloth);
            Foam.Emit(4);
            if (Time.Now > quietUntil)
            {
                quietUntil = Time.Now + scrubPause;
                Audio.Play(Scrub, 0.5f);
            }
        }
        if (rubbed > enoughWay || Painter.GetProgress(0, 0, 1, 1, splashed, 0.5f) > mud * enoughRubbed) StartRoutine(Finish());
    }

    IEnumerator Finish()
    {
        isClean = true;
        Audio.Play(Clean);
        Foam.Emit(24);
        yield return muddy!.FloatTo("_Muddy", 0, 0.7f);
        yield return Stand.SpinBy(new(0, 360, 0), 0.9f).Ease(Ease.InOutCubic);
        Close();
    }

    public override void Close()
    {
        muddy?.Unload();
        muddy = null;
        Painter.UprightSize = 0;
        base.Close();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        clear?.Unload();
        splashed?.Unload();
        muddy?.Unload();
    }
}
