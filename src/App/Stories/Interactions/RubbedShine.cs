using Lumetto.CodingTools;

namespace Zorbly.Stories;

/// <summary>Lets something become clean and bright while it is rubbed, so that each touch is seen to help.</summary>
public sealed class RubbedShine : Component
{
    public TouchInteractive Rub = null!;
    public DustyStar Star = null!;
    public SpriteRenderer Shine = null!;
    public float Brightest = 0.45f;

    float way, left;

    protected override void OnStarted() => left = way = Rub.Disctance;

    protected override void OnFrame()
    {
        float done = Math.Clamp(1 - Rub.Disctance / way, 0, 1);
        Shine.Color = Shine.Color.WithAlpha(float.Lerp(Shine.Color.a, done * Brightest, MathF.Min(1, Time.Delta * 5)));
        if (Rub.Disctance < left) Star.Clean(done, Rub.FingerPosition);
        left = Rub.Disctance;
    }
}
