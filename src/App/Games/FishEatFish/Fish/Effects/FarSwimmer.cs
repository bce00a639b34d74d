namespace Zorbly.FishEatFish;

/// <summary>A shape in the distant blue that swims by again and again. The sea is never empty.</summary>
public sealed class FarSwimmer : Component
{
    /// <summary>Units a second, to the left if below 0.</summary>
    public float Speed = 0.5f;

    /// <summary>How far it goes before it comes from the other side.</summary>
    public float Reach = 12;

    /// <summary>How it rises and sinks.</summary>
    public float Wave = 0.15f, Phase;

    float height;

    protected override void OnStarted() => height = Transform.LocalPosition.Y;

    protected override void OnFrame()
    {
        float time = Time.Now * 1.3f + Phase;
        var place = Transform.LocalPosition;
        float x = place.X + Speed * Time.Delta;
        if (MathF.Abs(x) > Reach && x * Speed > 0) x = -x;
        Transform.LocalPosition = new(x, height + Wave * MathF.Sin(time), place.Z);
        Transform.LocalEuler = new(0, 0, 5 * MathF.Cos(time) * MathF.Sign(Speed));
    }
}
