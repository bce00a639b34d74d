/*
 * Gives Collider.Follow the numbers it compares, so a new Size remakes the shape while a new
 * Center only moves it.
 */
using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>A box, turned like its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Center, Size = Vector3.One;

    private protected override Vector3 Middle => Center;
    private protected override Vector4 Form => new(Size, 0);

    /// <summary>
    /// Mirrored scales are negative, hence Abs: size (2, 0, 1) at scale (-1, 1, 1) becomes (2,
    /// 0.001, 1).
    /// </summary>
    private protected override RigidBodyShape MakeShape(Vector3 scale) =>
        new BoxShape(Vector3.Max(Vector3.Abs(Size * scale), new(1e-3f)).ToJitter());
}
