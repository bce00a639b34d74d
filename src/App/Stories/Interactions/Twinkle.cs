namespace Zorbly.Stories;

/// <summary>Grows in, then swells and fades like a star. Every four seconds it is where it was, as loops need it.</summary>
public sealed class Twinkle : Component
{
    public float Phase, Strength = 0.25f, GrowsFor;
    public int Beats = 1;   // in four seconds

    Vector3 size;
    float begin;

    protected override void OnStarted() => (size, begin) = (Transform.LocalScale, Time.Now);

    protected override void OnFrame()
    {
        float grown = GrowsFor > 0 ? Ease.OutBack.At(Math.Min(1, (Time.Now - begin) / GrowsFor)) : 1;
        Transform.LocalScale = size * grown * (1 + Strength * MathF.Sin((Time.Now * Beats / 4 + Phase) * MathF.Tau));
    }
}
