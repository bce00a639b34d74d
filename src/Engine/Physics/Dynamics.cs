/*
 * Runs one physics step for the bodies that aren't kinematic. Step first settles each collider's
 * Solid, then rebuilds bodies marked stale, hands them to the library, steps its world, takes the
 * results back and reports contacts to Touches. Colliders of a moving body become shapes of that
 * body; other solid colliders get a static body of their own. Colliders must have followed their
 * objects before Step, since it reads their Placed.
 */
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Moves the bodies that move by themselves, in the physics library's world. As long as there are none, the library
/// isn't even loaded: triggers and rays don't need it.
/// </summary>
static class Dynamics
{
    /// <summary>
    /// Each shape is entered when added and taken out before its body is cleared or removed, so
    /// contacts lead only to colliders that still have that shape.
    /// </summary>
    static readonly Dictionary<ulong, Collider> owners = []; // by the number of the library's shape
    static World world => field ??= new()
    {
        SubstepCount = 2,
        SolveMode = SolveMode.Deterministic,
        AllowDeactivation = false, // few bodies, and what the game does to them needs no waking
        NarrowPhaseFilter = new SeamFilter(),
    };

    public static void Step(List<Body> bodies, List<Collider> colliders, float seconds, Touches touches)
    {
        bool isMoving = false;
        foreach (var body in bodies)
        {
            if (body.IsKinematic) Remove(body);
            else isMoving = true;
        }
        // Without a moving body no touches are added, so the next Tell ends those still known.
        if (!isMoving) return;
        // Must come before the bodies: it marks movers stale, and Rebuild reads the solids it
        // leaves.
        foreach (var collider in colliders) Settle(collider);
        foreach (var body in bodies)
        {
            if (body.IsKinematic) continue;
            if (body.Rigid is null) Add(body);
            if (body.IsStale) Rebuild(body, colliders);
            body.Give(body.Rigid!, seconds);
        }
        world.Gravity = Physics.Gravity.ToJitter();
        world.Step(seconds, multiThread: false);
        foreach (var body in bodies)
            if (body.Rigid is { } rigid) body.Take(rigid);
        FindTouches(touches);
    }

    public static void Remove(Body body)
    {
        if (body.Rigid is not { } rigid) return;
        Remove(rigid);
        body.Rigid = null;
    }

    public static void Remove(Collider collider)
    {
        if (collider.Solid is not { } solid) return;
        collider.Solid = null;
        // A part of a mover has no library body of its own; its shape goes when the next Step
        // rebuilds the mover.
        if (solid.Mover is { } mover) mover.IsStale = true;
        else Remove(solid.Rigid!);
    }

    /// <summary>Brings a collider's solid in line with its shape, place and body.</summary>
    static void Settle(Collider collider)
    {
        var mover = collider.Body is { IsKinematic: false } body ? body : null;
        bool isSolid = !collider.IsTrigger && collider.HasShape;
        // Mover and ShapeVersion are fixed in a Solid, so a change of either needs a new one.
        if (collider.Solid is { } old && (!isSolid || !ReferenceEquals(old.Mover, mover) || old.ShapeVersion != collider.ShapeVersion)) Remove(collider);
        if (!isSolid) return;
        var (position, rotation) = (collider.Placed.Position, collider.Placed.Rotation);
        if (mover is not null)
        {
            // In the mover's space a part keeps its place while the body travels, so no rebuild is
            // due. With the mover at (10, 0, 0), turned 90 degrees about y, a collider at (11, 0,
            // 0) lies at (0, 0, 1).
            var toMover = Quaternion.Inverse(mover.Transform.Rotation);
            (position, rotation) = (Vector3.Transform(position - mover.Transform.Position, toMover), toMover * rotation);
        }
        // Less than 0.0001 units counts as no move, which absorbs rounding. Slow creep still adds
        // up, because the comparison is with the last stored place.
        if (collider.Solid is { } solid && solid.IsAt(position, rotation)) return;
        solid = collider.Solid ??= new(mover, collider.ShapeVersion);
        solid.Position = position;
        solid.Rotation = rotation;
        if (mover is not null) mover.IsStale = true;
        else
        {
            bool isNew = solid.Rigid is null;
            var rigid = solid.Rigid ??= world.CreateRigidBody();
            rigid.Position = position.ToJitter();
            rigid.Orientation = rotation.ToJitter();
            if (isNew) Shape(rigid, collider); // only now: each move takes all its shapes along, and a ground has thousands
        }
    }

    /// <summary>
    /// A mesh becomes one shape per triangle, all owned by the same collider. Other shapes need no
    /// offset, as the rigid body carries the place.
    /// </summary>
    static void Shape(RigidBody rigid, Collider collider)
    {
        rigid.MotionType = MotionType.Static;
        if (collider is MeshCollider mesh)
            foreach (var triangle in TriangleShape.CreateAllShapes(mesh.MakeTriangles())) Add(rigid, triangle, collider);
        else Add(rigid, new TransformedShape(collider.Placed.Shape, JVector.Zero), collider);
    }

    static void Add(Body body)
    {
        body.Rigid = world.CreateRigidBody();
        body.Rigid.Damping = (0, 0);
        body.Rigid.Friction = 0.5f;
        // Makes Step go on to Rebuild at once; until then the body has no shapes.
        body.IsStale = true;
    }

    /// <summary>Gives a body its shapes anew, around the middle of their mass.</summary>
    static void Rebuild(Body body, List<Collider> colliders)
    {
        var rigid = body.Rigid!;
        // Before ClearShapes, while the shapes can still be listed.
        foreach (var shape in rigid.Shapes) owners.Remove(shape.ShapeId);
        rigid.ClearShapes(MassInertiaUpdateMode.Preserve);
        float mass = 0;
        var center = Vector3.Zero;
        foreach (var collider in colliders)
        {
            if (collider.Solid is not { } solid || !ReferenceEquals(solid.Mover, body)) continue;
            collider.Placed.Shape.CalculateMassInertia(out _, out var middle, out float part);
            center += part * (solid.Position + Vector3.Transform(middle.ToNumerics(), solid.Rotation));
            mass += part;
        }
        // Parts of mass 1 at x = 0 and mass 3 at x = 4, each centred on itself, give 12 / 4 = 3;
        // their shapes then sit at -3 and 1. Without mass the centre stays at zero instead of
        // dividing by it.
        body.Center = mass > 0 ? center / mass : default;
        foreach (var collider in colliders)
            if (collider.Solid is { } solid && ReferenceEquals(solid.Mover, body))
                Add(rigid, new TransformedShape(collider.Placed.Shape, (solid.Position - body.Center).ToJitter(), JMatrix.CreateFromQuaternion(solid.Rotation.ToJitter())), collider);
        body.Place(rigid);
    }

    static void Add(RigidBody rigid, RigidBodyShape shape, Collider owner)
    {
        rigid.AddShape(shape, MassInertiaUpdateMode.Preserve);
        owners[shape.ShapeId] = owner;
    }

    static void Remove(RigidBody rigid)
    {
        foreach (var shape in rigid.Shapes) owners.Remove(shape.ShapeId);
        world.Remove(rigid);
    }

    /// <summary>
    /// Passes on one point per library contact. A mesh can yield several for the same pair, of
    /// which Touches keeps the first in a step.
    /// </summary>
    static void FindTouches(Touches touches)
    {
        foreach (ref var contact in world.RawData.ActiveContacts)
        {
            if ((contact.UsageMask & ContactData.MaskContactAll) == 0) continue;
            if (!owners.TryGetValue(contact.Key.Key1, out var first) || !owners.TryGetValue(contact.Key.Key2, out var second)) continue;
            ref var point = ref contact.Contact0;
            // Takes the first point in use; the check above guarantees one, so Contact3 is what
            // remains.
            if ((contact.UsageMask & ContactData.MaskContact0) == 0)
                point = ref (contact.UsageMask & ContactData.MaskContact1) != 0 ? ref contact.Contact1
                    : ref (contact.UsageMask & ContactData.MaskContact2) != 0 ? ref contact.Contact2 : ref contact.Contact3;
            // The point is relative to the first body, and the normal is turned round to point
            // towards the first collider, as Contact demands.
            touches.Add(first, second, (contact.Body1.Data.Position + point.RelativePosition1).ToNumerics(), -point.Normal.ToNumerics());
        }
    }
}
