using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A cylinder with round ends along one axis of its object.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.5f;

    /// <summary>From end to end, the round ends included.</summary>
    public float Height = 2;

    /// <summary>0 along x, 1 along y, 2 along z.</summary>
    public int Direction = 1;

    private protected override Vector3 Middle => Center;
    private protected override Vector4 Form => new(Radius, Height, Direction, 0);

    private protected override RigidBodyShape MakeShape(Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        var (along, across) = Direction switch
        {
            0 => (scale.X, MathF.Max(scale.Y, scale.Z)),
            2 => (scale.Z, MathF.Max(scale.X, scale.Y)),
            _ => (scale.Y, MathF.Max(scale.X, scale.Z)),
        };
        float radius = MathF.Max(1e-3f, Radius * across);
        var upright = new CapsuleShape(radius, MathF.Max(0, Height * along - 2 * radius));
        return Direction switch
        {
            0 => new TransformedShape(upright, JMatrix.CreateRotationZ(MathF.PI / 2)),
            2 => new TransformedShape(upright, JMatrix.CreateRotationX(MathF.PI / 2)),
            _ => upright,
        };
    }
}
