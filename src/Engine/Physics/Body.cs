using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// Makes its object, with all colliders on and below it, one thing that falls, is pushed and bumps. Its speed may be
/// set at any moment, and so may its object's place.
/// </summary>
[ExecutionOrder(-32000)] // before all other physics steps
public sealed class Body : Component
{
    public float Mass = 1;

    /// <summary>The share of its speed that it loses in a second, about.</summary>
    public float Drag, AngularDrag = 0.05f;
    public bool UseGravity = true;

    /// <summary>It only goes where it is put. It still pushes others, and its colliders still meet triggers.</summary>
    public bool IsKinematic;
    public Freeze Frozen;

    /// <summary>
    /// Between physics steps, its object is shown on its way from the last place to the newest. For what the player
    /// looks at while it moves fast; its object is then up to a step behind.
    /// </summary>
    public bool IsSmooth;

    /// <summary>In units a second.</summary>
    [NotAuthored] public Vector3 Velocity;

    /// <summary>Its axis, as long as the radians it turns in a second.</summary>
    [NotAuthored] public Vector3 AngularVelocity;

    /// <summary>Rises when any body comes or goes, so that colliders look for theirs again.</summary>
    internal static int Changes { get; private set; }

    /// <summary>In the physics library's world, while it moves by itself.</summary>
    internal RigidBody? Rigid;

    /// <summary>Its colliders are no longer those, or no longer where, the library knows.</summary>
    internal bool IsStale;

    /// <summary>From its object to the middle of its mass, in its own turned space.</summary>
    internal Vector3 Center;

    Vector3 push, lastPosition;
    Quaternion lastRotation;
    int seenVersion = -1;
    float seenMass;

    /// <summary>The middle of its mass in the world.</summary>
    public Vector3 CenterOfMass => Transform.Position + Vector3.Transform(Center, Transform.Rotation);

    /// <summary>Pushes during the next physics step; a lasting force is added in each.</summary>
    public void AddForce(Vector3 force) => push += force * Time.PhysicsStep;

    /// <summary>One blow: mass times the change of speed.</summary>
    public void AddImpulse(Vector3 impulse) => push += impulse;

    /// <summary>Its speed at a point of the world, its turning included.</summary>
    public Vector3 VelocityAt(Vector3 point) => Velocity + Vector3.Cross(AngularVelocity, point - CenterOfMass);

    protected override void OnEnabled()
    {
        Changes++;
        Physics.Join(this);
    }

    protected override void OnDisabled()
    {
        Changes++;
        Physics.Leave(this);
        Velocity = AngularVelocity = push = default;
    }

    /// <summary>Code that steers it in this step finds it where it really is, not where it was shown.</summary>
    protected override void OnPhysicsStep()
    {
        if (IsSmooth) Show(1);
    }

    /// <summary>Tells the library what the game wants of this step.</summary>
    internal void Give(RigidBody rigid, float seconds)
    {
        if (seenVersion != Transform.Version) Place(rigid);
        if (seenMass != Mass || IsStale) rigid.SetMassInertia(seenMass = MathF.Max(1e-4f, Mass));
        var allowed = (MotionAxes)(~(int)Frozen & (int)Freeze.Everything);
        if (rigid.AllowedMotion != allowed) rigid.AllowedMotion = allowed;
        rigid.AffectedByGravity = UseGravity;
        rigid.Velocity = ((Velocity + push / seenMass) * MathF.Max(0, 1 - Drag * seconds)).ToJitter();
        rigid.AngularVelocity = (AngularVelocity * MathF.Max(0, 1 - AngularDrag * seconds)).ToJitter();
        (push, IsStale) = (default, false);
        (lastPosition, lastRotation) = (rigid.Position.ToNumerics(), rigid.Orientation.ToNumerics());
    }

    internal void Place(RigidBody rigid)
    {
        rigid.Position = CenterOfMass.ToJitter();
        rigid.Orientation = Quaternion.Normalize(Transform.Rotation).ToJitter();
    }

    /// <summary>Moves its object to where the library has brought it.</summary>
    internal void Take(RigidBody rigid)
    {
        Velocity = rigid.Velocity.ToNumerics();
        AngularVelocity = rigid.AngularVelocity.ToNumerics();
        Put(rigid.Position.ToNumerics(), rigid.Orientation.ToNumerics());
    }

    /// <summary>Shows its object between its last two places.</summary>
    internal void Show(float share)
    {
        // Who was put elsewhere since is shown there.
        if (Rigid is not { } rigid || seenVersion != Transform.Version) return;
        Put(Vector3.Lerp(lastPosition, rigid.Position.ToNumerics(), share), Quaternion.Slerp(lastRotation, rigid.Orientation.ToNumerics(), share));
    }

    void Put(Vector3 center, Quaternion rotation)
    {
        Transform.Rotation = rotation;
        Transform.Position = center - Vector3.Transform(Center, rotation);
        seenVersion = Transform.Version;
    }
}
