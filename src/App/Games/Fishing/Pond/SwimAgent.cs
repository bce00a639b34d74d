/*
 * Turns its object towards a target point on each frame and moves it along its forward direction,
 * keeping its height.
 */
namespace Gofishing;

/// <summary>Swims to a place in soft curves.</summary>
public sealed class SwimAgent : Component
{
    public float Speed = 0.7f, Radius = 0.3f, Turning = 120;
    [NotAuthored] public bool IsStopped;
    [NotAuthored] public Vector3? destination;

    /// <summary>
    /// Without a target this is the agent's own position, so Remaining is 0 until one is set.
    /// </summary>
    public Vector3 Destination { get => destination ?? Transform.Position; set => destination = value; }
    public float Remaining => Vector3.Distance(Transform.Position with { Y = 0 }, Destination with { Y = 0 });

    protected override void OnFrame()
    {
        if (IsStopped || destination is not { } target) return;
        var way = target - Transform.Position with { Y = target.Y };
        float far = way.Length();
        if (far < 0.01f) return;
        float wanted = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), now = Transform.Euler.Y;
        // Takes the shorter way round: wanted -170 and now 170 differ by -340, which becomes a
        // turn of 20.
        float off = MathF.IEEERemainder(wanted - now, 360);
        float turned = now + Math.Clamp(off, -Turning * Time.Delta, Turning * Time.Delta);
        Transform.Euler = new(0, turned, 0);
        // Slower in a curve, or it would circle around a near place for ever.
        float speed = Speed * Math.Clamp(MathF.Cos(float.DegreesToRadians(off)), far < 1 ? 0 : 0.25f, 1);
        // No step is longer than the distance left.
        Transform.Position += Transform.Forward * MathF.Min(far, speed * Time.Delta);
    }
}
