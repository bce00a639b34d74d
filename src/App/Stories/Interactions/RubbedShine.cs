using Lumetto.CodingTools;

namespace Zorbly.Stories;

/// <summary>Grows over something that is rubbed, so that each touch is seen to help.</summary>
public sealed class RubbedShine : Component
{
    public TouchInteractive Rub = null!;
    public SpriteRenderer Shine = null!;
    public float Brightest = 0.8f;

    float way;

    protected override void OnStarted() => way = Rub.Disctance;

    protected override void OnFrame()
    {
        float done = Math.Clamp(1 - Rub.Disctance / way, 0, 1);
        Shine.Color = Shine.Color.WithAlpha(float.Lerp(Shine.Color.a, done * Brightest, MathF.Min(1, Time.Delta * 5)));
    }
}
