namespace Zorbly.Runner;

/// <summary>Turns and bobs where it stands, to be noticed.</summary>
public sealed class Spinning : Component
{
    /// <summary>Degrees a second.</summary>
    public float Speed = 110;

    /// <summary>How far it rises.</summary>
    public float Height = 0.18f;
    float rest;

    protected override void OnStarted() => rest = Transform.LocalPosition.Y;

    protected override void OnFrame()
    {
        // Neighbours follow each other like a wave.
        float turn = Time.Now * Speed + Transform.LocalPosition.Z * 12 + Transform.LocalPosition.X * 12;
        Transform.LocalEuler = new(0, turn, 0);
        Transform.LocalPosition = Transform.LocalPosition with { Y = rest + Height * MathF.Sin(float.DegreesToRadians(turn * 2)) };
    }
}
