using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>A ball. It stays round: the largest of its object's three scales counts.</summary>
public sealed class SphereCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.5f;

    private protected override Vector3 Middle => Center;
    private protected override Vector4 Form => new(Radius);

    private protected override RigidBodyShape MakeShape(Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        return new SphereShape(MathF.Max(1e-3f, Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z))));
    }
}
