namespace Engine;

/// <summary>
/// Takes its object to places on flat ground, around others of its kind. An agent that stands still is an obstacle to the
/// rest: a rock needs no more than this and a radius. Heights stay as they are.
/// </summary>
[ExecutionOrder(-500)] // components that follow it see where it is now
public sealed class GroundAgent : Component
{
    /// <summary>How far ahead in time it looks out for others.</summary>
    const float foresight = 1.5f;

    /// <summary>A gap too small to be seen.</summary>
    const float touching = 0.02f;

    static readonly List<GroundAgent> all = [];

    /// <summary>Ways around others, from straight on to sideways. The right side comes first, so that two who meet pass each other.</summary>
    static readonly (float Sin, float Cos)[] turns = [.. ((float[])[0, 20, -20, 40, -40, 65, -65, 90, -90]).Select(static degrees => MathF.SinCos(degrees * MathF.PI / 180))];

    /// <summary>Units a second.</summary>
    public float Speed = 3.5f;

    /// <summary>Units a second, gained in each second. It also brakes by this.</summary>
    public float Acceleration = 8;
    public float Radius = 0.5f;

    /// <summary>Degrees a second in which it turns to where it goes. Others may turn the object if <see cref="TurnsObject"/> is off.</summary>
    public float TurnSpeed = 240;
    public bool TurnsObject = true;

    /// <summary>Others make way for it, and it swerves only for those that stand.</summary>
    public bool GoesFirst;

    /// <summary>Holds it where it is; its destination stays.</summary>
    public bool IsStopped;

    Vector3? destination;
    readonly GroundWay around = new();

    /// <summary>Its own place when it is going nowhere. It forgets where it was going when it is switched off.</summary>
    public Vector3 Destination { get => destination ?? Transform.Position; set => destination = value; }

    /// <summary>Along the ground, in a straight line. 0 when it is going nowhere.</summary>
    public float RemainingDistance => destination is { } goal ? Flat(goal - Transform.Position).Length() : 0;

    public Vector3 Velocity { get; private set; }

    protected override void OnEnabled() => all.Add(this);

    protected override void OnDisabled()
    {
        all.Remove(this);
        destination = null;
        Velocity = default;
    }

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        if (IsStopped || destination is not { } goal)
        {
            Velocity = default;
            return;
        }
        var way = Flat(goal - Transform.Position);
        float distance = way.Length();
        var holder = StandingOn(goal);
        if (holder is not null)
        {
            // As near as it gets: the place is taken.
            float gap = Flat(holder.Transform.Position - Transform.Position).Length() - Radius - holder.Radius;
            if (gap < touching)
            {
                destination = null;
                Velocity = default;
                return;
            }
            distance = MathF.Min(distance, gap);
            way = Vector3.Normalize(way) * distance;
        }
        if (distance <= Velocity.Length() * Time.Delta || distance < 1e-3f)
        {
            Transform.Position += way;
            Velocity = default;
            return;
        }
        float speed = MathF.Min(Speed, MathF.Sqrt(2 * Acceleration * distance));
        var change = Around(Vector3.Normalize(Next(goal, holder)) * speed, distance / speed) - Velocity;
        float most = Acceleration * Time.Delta;
        Velocity += change.Length() > most ? Vector3.Normalize(change) * most : change;
        Transform.Position += Velocity * Time.Delta + Apart();
        if (TurnsObject && Velocity.LengthSquared() > 1e-4f) Turn(Quaternion.Looking(Velocity, Vector3.UnitY));
    }

    /// <summary>The way to go now: straight on, or towards the next corner around agents that stand between.</summary>
    Vector3 Next(Vector3 goal, GroundAgent? holder)
    {
        var here = Transform.Position;
        foreach (var other in all)
            if (!ReferenceEquals(other, this) && !ReferenceEquals(other, holder) && other.Velocity == default)
                around.Add(other.Transform.Position with { Y = here.Y }, Radius + other.Radius);
        return around.Next(here, goal with { Y = here.Y }, Radius) - here;
    }

    /// <summary>Who stands so near to a place that this one can't.</summary>
    GroundAgent? StandingOn(Vector3 place)
    {
        foreach (var other in all)
            if (!ReferenceEquals(other, this) && other.Velocity == default && Flat(other.Transform.Position - place).Length() < Radius + other.Radius - touching) return other;
        return null;
    }

    void Turn(Quaternion to)
    {
        var from = Transform.Rotation;
        float degrees = MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(from, to)))) * 360 / MathF.PI;
        Transform.Rotation = Quaternion.Slerp(from, to, MathF.Min(1, TurnSpeed * Time.Delta / MathF.Max(degrees, 1e-3f)));
    }

    /// <summary>The way that leads best past all others, for as long as it takes to arrive.</summary>
    Vector3 Around(Vector3 wanted, float seconds)
    {
        seconds = MathF.Min(seconds, foresight);
        var (best, least) = (wanted, float.MaxValue);
        foreach (var (sin, cos) in turns)
        {
            var way = new Vector3(wanted.X * cos + wanted.Z * sin, 0, wanted.Z * cos - wanted.X * sin);
            float cost = 1 - cos + 3 * (1 - FreeTime(way, seconds) / seconds);
            if (cost >= least - 1e-4f) continue;
            (best, least) = (way, cost);
            if (cost == 0) break;
        }
        return best;
    }

    /// <summary>The other one is on its way, and makes way.</summary>
    bool Precedes(GroundAgent other) => GoesFirst && !other.GoesFirst && other.Velocity != default;

    /// <summary>Seconds until it would touch another agent.</summary>
    float FreeTime(Vector3 velocity, float seconds)
    {
        foreach (var other in all)
        {
            if (ReferenceEquals(other, this) || Precedes(other)) continue;
            Vector3 between = Flat(other.Transform.Position - Transform.Position), closing = velocity - other.Velocity;
            float reach = Radius + other.Radius, approach = Vector3.Dot(between, closing), speed = closing.LengthSquared();
            float room = between.LengthSquared() - reach * reach;
            if (approach <= 0 || speed < 1e-6f) continue;
            if (room <= 0) return 0;
            float root = approach * approach - speed * room;
            if (root > 0) seconds = MathF.Min(seconds, (approach - MathF.Sqrt(root)) / speed);
        }
        return seconds;
    }

    /// <summary>Moves out of an agent that it has run into. If both are on their way, each does half, unless one goes first.</summary>
    Vector3 Apart()
    {
        Vector3 push = default;
        foreach (var other in all)
        {
            if (ReferenceEquals(other, this) || Precedes(other)) continue;
            var between = Flat(Transform.Position - other.Transform.Position);
            float distance = between.Length(), depth = Radius + other.Radius - distance;
            if (depth <= 0) continue;
            var outwards = distance > 1e-3f ? between / distance : Transform.Right;
            push += outwards * (other.Velocity == default || other.Precedes(this) ? depth : depth / 2);
        }
        return push;
    }

    static Vector3 Flat(Vector3 way) => way with { Y = 0 };
}
