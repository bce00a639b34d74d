namespace DressingHouse;

/// <summary>Here mud is rubbed off with foam. Enough is enough: the rest goes by itself.</summary>
public sealed class WashTub : Bench
{
    const float enough = 0.3f;      // of the mud: from one side less than half of it can be reached
    const float longEnough = 3200;  // screen units that a finger has rubbed, wherever the mud is

    public ParticleSystem Foam = null!;
    public AudioClip? Scrub, Clean;
    public Sprite Mud = null!;

    Texture2D? clear;
    Material mud = null!;
    float muddy, rubbed, quietUntil;
    bool isClean;

    protected override void OnStarted()
    {
        int dirty = 0;
        var pixels = ((Texture2D)Mud.Texture).Pixels;
        foreach (var pixel in pixels)
            if (pixel.A > 128) dirty++;
        muddy = (float)dirty / pixels.Length;
    }

    protected override void Begin(Piece piece, string model)
    {
        clear ??= new(1, 1, [new(0, 0, 0)]);
        (rubbed, isClean) = (0, false);
        Painter.Init(model, Brush.Texture, clear, clear, 1.6f, Camera.Main, Side);
        mud = new("PaintedClay") { MainTexture = Mud.Texture };
        mud.SetTexture("_Rubbed", Painter.GetProgressTexture());
        mud.SetFloat("_IsMud", 1);
        Cloth.SharedMaterial = mud;
    }

    protected override void Work(Vector2 finger)
    {
        if (isClean) return;
        Painter.PaintingProgress(finger, lerp: true);
        float way = Input.MouseDelta.Length();
        rubbed += way;
        if (way > 2)
        {
            var (origin, direction) = Camera.Main!.ScreenRay(finger);
            Foam.Transform.Position = origin + direction * (Vector3.Distance(Camera.Main.Transform.Position, Stand.Position) - 0.8f);
            Foam.Emit(2);
            if (Time.Now > quietUntil)
            {
                quietUntil = Time.Now + 0.22f;
                Audio.Play(Scrub, 0.5f);
            }
        }
        if (rubbed > longEnough || Painter.GetProgress(0, 0, 1, 1, Mud.Texture, 0.5f) > muddy * enough) StartRoutine(Finish());
    }

    IEnumerator Finish()
    {
        isClean = true;
        Audio.Play(Clean);
        Foam.Emit(24);
        yield return mud.FloatTo("_Strength", 0, 0.7f);
        yield return Stand.SpinBy(new(0, 360, 0), 0.9f).Ease(Ease.InOutCubic);
        mud.Unload();
        Close();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        clear?.Unload();
        mud?.Unload();
    }
}
