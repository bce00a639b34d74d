/*
 * Pairs a library shape with its place and answers whether it overlaps another shape or a mesh
 * triangle, trying the cheap box test first where both have boxes.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A convex shape somewhere in the world, with the box around it.</summary>
struct PlacedShape
{
    public RigidBodyShape Shape;
    public Vector3 Position;
    public Quaternion Rotation;
    public Vector3 Low, High;

    /// <summary>
    /// The box is worked out only here, so a new place needs a new PlacedShape.
    /// </summary>
    public PlacedShape(RigidBodyShape shape, Vector3 position, Quaternion rotation)
    {
        Shape = shape;
        Position = position;
        Rotation = rotation;
        shape.CalculateBoundingBox(rotation.ToJitter(), position.ToJitter(), out var box);
        (Low, High) = (box.Min.ToNumerics(), box.Max.ToNumerics());
    }

    public readonly bool Meets(in PlacedShape other) =>
        IsNear(other) && NarrowPhase.Overlap(Shape, other.Shape, Rotation.ToJitter(), other.Rotation.ToJitter(), Position.ToJitter(), other.Position.ToJitter());

    /// <summary>
    /// The triangle gets no turn or offset: its corners count as world coordinates.
    /// </summary>
    public readonly bool Meets(in MeshTriangle triangle) =>
        NarrowPhase.Overlap(Shape, triangle, Rotation.ToJitter(), JQuaternion.Identity, Position.ToJitter(), JVector.Zero);

    /// <summary>
    /// Boxes that merely touch count as near, such as 0 to 1 and 1 to 2.
    /// </summary>
    public readonly bool IsNear(in PlacedShape other) =>
        Low.X <= other.High.X && High.X >= other.Low.X && Low.Y <= other.High.Y && High.Y >= other.Low.Y && Low.Z <= other.High.Z && High.Z >= other.Low.Z;
}
