using Jitter2.Dynamics;

namespace Engine;

/// <summary>What the physics library knows of a solid collider.</summary>
sealed class Solid(Body? mover, int shapeVersion)
{
    /// <summary>The body it is a part of; null if it stands still or only goes where it is put.</summary>
    public readonly Body? Mover = mover;
    public readonly int ShapeVersion = shapeVersion;

    /// <summary>Its own body in the library, if it has no mover.</summary>
    public RigidBody? Rigid;

    /// <summary>Its place in the world, or in its mover's space.</summary>
    public Vector3 Position;
    public Quaternion Rotation;

    public bool IsAt(Vector3 position, Quaternion rotation) =>
        Vector3.DistanceSquared(Position, position) < 1e-8f && MathF.Abs(Quaternion.Dot(Rotation, rotation)) > 1 - 1e-6f;
}
