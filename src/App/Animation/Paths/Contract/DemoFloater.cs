namespace Lumetto.Yiro.Lib.Demos;

/// <summary>Bobs to and fro, as a target that doesn't hold still.</summary>
public class DemoFloater : Component
{
    public float amplitude = 1, frequency = 1;
    public Vector3 direction = Vector3.UnitY;

    float t;
    Vector3 origin;

    protected override void OnCreated() => origin = Transform.Position;

    protected override void OnFrame()
    {
        Transform.Position = origin + Vector3.Normalize(direction) * (MathF.Sin(t * frequency) * amplitude);
        t += Time.Delta;
    }
}
