namespace Zorbly.Runner;

/// <summary>A place and a way to look from which <see cref="CameraBrain"/> takes the picture. The last one enabled counts.</summary>
public sealed class FollowCamera : Component
{
    /// <summary>How near to the picture's lower edge a foot may come: 1 is the edge.</summary>
    const float lowest = 0.82f;

    static readonly List<FollowCamera> all = [];

    public float FieldOfView = 60, Far = 200;

    /// <summary>Width by height of a picture that holds all that matters. A narrower one sees as much to the sides, and more above and below.</summary>
    public float Shape;
    public Transform? Follow, LookAt;
    bool hasLooked;
    public FollowBody Body = new();
    public FollowAim Aim = new();

    /// <summary>How far above its usual place it hangs and looks, such as over a rising sea.</summary>
    [NotAuthored] public float Lift;

    /// <summary>What must stay in the picture, below the point that it frames: a place in the space of what it looks at.</summary>
    public Vector3? Foot;

    public static FollowCamera? Current => all.Count > 0 ? all[^1] : null;

    /// <summary>Degrees from the lower to the upper edge of a picture.</summary>
    internal float Lens(float shape) =>
        shape >= Shape ? FieldOfView : 2 * float.RadiansToDegrees(MathF.Atan(MathF.Tan(float.DegreesToRadians(FieldOfView / 2)) * Shape / shape));

    /// <summary>Brings its object to where it should be now.</summary>
    /// <param name="shape">Width by height of the picture.</param>
    internal void Place(float shape)
    {
        if (Follow is { IsDestroyed: false } follow) Transform.Position = follow.Position + follow.DirectionToWorld(Body.FollowOffset) + new Vector3(0, Lift, 0);
        if (LookAt is not { IsDestroyed: false } seen) return;
        var way = seen.Position + seen.DirectionToWorld(Aim.TrackedOffset) + new Vector3(0, Lift, 0) - Transform.Position;
        if (way.LengthSquared() < 1e-6f) return;
        float yaw = Angle(way.X, way.Z), pitch = -Angle(way.Y, new Vector2(way.X, way.Z).Length());
        if (Foot is { } foot) pitch = MathF.Max(pitch, PitchTo(seen.ToWorld(foot)) - FieldOfView / 2 * lowest);
        float free = float.RadiansToDegrees(MathF.Atan(Aim.DeadZoneWidth * shape * MathF.Tan(float.DegreesToRadians(FieldOfView / 2))));
        if (!hasLooked) free = 0;
        hasLooked = true;
        float before = Transform.Euler.Y, off = MathF.IEEERemainder(yaw - before, 360);
        Transform.Rotation = Quaternion.FromEuler(new(pitch, before + off - Math.Clamp(off, -free, free), 0));

        float PitchTo(Vector3 place)
        {
            var down = place - Transform.Position;
            return -Angle(down.Y, new Vector2(down.X, down.Z).Length());
        }

        static float Angle(float y, float x) => float.RadiansToDegrees(MathF.Atan2(y, x));
    }

    protected override void OnEnabled() => all.Add(this);
    protected override void OnDisabled() => all.Remove(this);
}
