namespace Engine;

/// <summary>Where a ray met a collider.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;

    /// <summary>The texture coordinates of the point, if it is on a mesh that has some.</summary>
    public Vector2 Uv { get; init; }

    /// <summary>The same by the mesh's second set of coordinates.</summary>
    public Vector2 Uv2 { get; init; }

    /// <summary>The number of the mesh's triangle; -1 on other colliders.</summary>
    public int Triangle { get; init; } = -1;
}
