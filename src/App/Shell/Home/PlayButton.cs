using Lumetto.Yiro;

namespace Zorbly.Home;

/// <summary>A big button of clay: it breathes, gives way under the finger, and springs back with a few stars.</summary>
public sealed class PlayButton : Button
{
    const int sparks = 8;

    /// <summary>What is squashed; the button itself may be moved by others.</summary>
    public RectTransform? Clay;
    public Sprite? Spark;
    public AudioClip? Pop;

    /// <summary>Seconds until it appears; 0 if other code shows it.</summary>
    public float ArrivesAfter;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!Reacts) return;
        Tweens.Of(Clay!).Kill();
        Clay!.ScaleTo(new Vector3(1.1f, 0.84f, 1), 0.08f);
        SceneObjectButtonizeSoundPlayer.PlayButtonSound(Pop);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        Tweens.Of(Clay!).Kill();
        Clay!.ScaleTo(1, 0.55f).Ease(Ease.OutElastic).OnEnd(Breathe);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (Reacts) Sparkle();
        base.OnPointerClick(pointer);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (ArrivesAfter > 0) Transform.ScaleFrom(0, 0.45f).Ease(Ease.OutBack).After(ArrivesAfter);
        Breathe();
    }

    void Breathe() => Clay!.ScaleTo(new Vector3(1.025f, 1.045f, 1), 0.8f).Ease(Ease.InOutSine).After(Chance.Range(0, 0.4f)).Yoyo();

    void Sparkle()
    {
        for (int i = 0; i < sparks; i++)
        {
            var star = new SceneObject("Spark", Transform).Add<Image>();
            star.Sprite = Spark;
            star.TakesPointers = false;
            star.Box.Size = new(Chance.Range(46f, 84f));
            var (sin, cos) = MathF.SinCos((i + Chance.Value * 0.7f) * MathF.Tau / sparks);
            star.Box.AnchorTo(new Vector2(cos, sin) * Chance.Range(210f, 290f), 0.6f).Ease(Ease.OutCubic);
            star.Transform.SpinBy(new(0, 0, Chance.Range(-200f, 200f)), 0.6f);
            star.Transform.ScaleTo(0, 0.25f).After(0.35f).OnEnd(() => star.Object.Destroy());
        }
    }
}
