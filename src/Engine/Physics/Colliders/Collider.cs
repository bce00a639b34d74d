using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>
/// A shape that rays, fingers and other colliders meet. It follows its object, however that is moved, and belongs to
/// the nearest <see cref="Engine.Body"/> on its object or above.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>Others pass through it, and both sides get the trigger callbacks.</summary>
    public bool IsTrigger;

    /// <summary>Where it is now, its solid shape included.</summary>
    internal PlacedShape Placed;

    /// <summary>Rises when its shape has changed, not when it has only moved.</summary>
    internal int ShapeVersion;

    /// <summary>What bodies bump into; null for triggers, and as long as no body moves.</summary>
    internal Solid? Solid;

    /// <summary>Its place in the search for triggers.</summary>
    internal float From, To;

    Vector3 scale, middle;
    Vector4 form;
    int seenVersion = -1, bodyVersion = -1;
    Body? body;

    /// <summary>The body that moves it. Without one it stands still for others: two such colliders never touch.</summary>
    public Body? Body
    {
        get
        {
            if (bodyVersion == Engine.Body.Changes) return body;
            bodyVersion = Engine.Body.Changes;
            body = null;
            for (var level = Transform; level is not null && body is null; level = level.Parent)
                if (level.Object.Get<Body>() is { IsRunning: true } found) body = found;
            return body;
        }
    }

    /// <summary>The box around it in the world.</summary>
    public Bounds Bounds
    {
        get
        {
            Follow();
            return Bounds.Between(Placed.Low, Placed.High);
        }
    }

    /// <summary>Its centre in its object's space.</summary>
    private protected abstract Vector3 Middle { get; }

    /// <summary>The numbers that make its shape, to notice when they change.</summary>
    private protected abstract Vector4 Form { get; }

    /// <summary>Makes its shape for this size of the object, which is negative along an axis that is mirrored.</summary>
    private protected abstract RigidBodyShape? MakeShape(Vector3 scale);

    internal bool HasShape => Placed.Shape is not null;

    /// <summary>Brings its place and shape up to date with its object.</summary>
    internal void Follow()
    {
        var (newForm, newMiddle) = (Form, Middle);
        if (seenVersion == Transform.Version && newForm == form && newMiddle == middle) return;
        var newScale = Transform.Scale;
        seenVersion = Transform.Version;
        // A turned object's scale comes back with small errors, which are no reason for a new shape.
        if (ShapeVersion == 0 || newForm != form || (newScale - scale).Length() > 1e-4f * scale.Length())
        {
            (form, scale) = (newForm, newScale);
            Placed.Shape = MakeShape(new(Thick(scale.X), Thick(scale.Y), Thick(scale.Z)))!;
            ShapeVersion++;
        }
        middle = newMiddle;
        if (HasShape) Placed = new(Placed.Shape, Transform.ToWorld(middle), Transform.Rotation);

        static float Thick(float scale) => MathF.CopySign(MathF.Max(MathF.Abs(scale), 1e-3f), scale);
    }

    /// <summary>Meets the ray nearer than the hit known so far.</summary>
    internal virtual bool Meets(in Ray ray, ref RayHit hit)
    {
        // From close by: the search for the point loses precision over long ways.
        float near = MathF.Max(0, ray.Enter(Placed.Low, Placed.High) - (Placed.High - Placed.Low).Length());
        var shape = Placed.Shape;
        if (!NarrowPhase.RayCast(shape, Placed.Rotation.ToJitter(), Placed.Position.ToJitter(), ray.At(near).ToJitter(), ray.Direction.ToJitter(),
            out float further, out var normal)) return false;
        // Who is inside doesn't see it.
        if (normal.LengthSquared() == 0 || near + further >= hit.Distance) return false;
        hit = new(this, ray.At(near + further), normal.ToNumerics(), near + further);
        return true;
    }

    internal virtual bool Meets(in PlacedShape other) => Placed.Meets(other);

    protected override void OnEnabled()
    {
        bodyVersion = -1;
        Physics.Join(this);
    }

    protected override void OnDisabled() => Physics.Leave(this);
    protected override void OnParentChanged() => bodyVersion = -1;
}
