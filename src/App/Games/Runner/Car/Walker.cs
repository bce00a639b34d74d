namespace Lumetto.Zorbly;

/// <summary>Finds its way over open ground by itself, as long as it is enabled.</summary>
public sealed class Walker : Component
{
    /// <summary>In units a second.</summary>
    public float Speed = 31;

    /// <summary>How quickly it turns towards its destination.</summary>
    public float Agility = 6;

    [NotAuthored] public Vector3 Destination;

    public float RemainingDistance => Flat(Destination - Transform.Position).Length();

    protected override void OnFrame()
    {
        var way = Flat(Destination - Transform.Position);
        float distance = way.Length(), step = Speed * Time.Delta;
        if (distance <= step || step <= 0) return;
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Quaternion.Looking(way, Vector3.UnitY), Math.Clamp(Time.Delta * Agility, 0, 1));
        Transform.Position += Vector3.Normalize(Flat(Transform.Forward)) * step;
    }

    static Vector3 Flat(Vector3 way) => way with { Y = 0 };
}
