namespace Gofishing;

/// <summary>Food that a knife goes through.</summary>
public sealed class Cuttable : Component
{
    public FruitColor ColorType;

    /// <summary>The colour of what a cut lays open.</summary>
    public Color Inside = Color.White;

    /// <summary>Cuts at a point of the world across a direction. The halves take the place of the whole; null if the knife only grazes it.</summary>
    public (SceneObject One, SceneObject Two)? Split(Vector3 point, Vector3 normal)
    {
        if (Get<MeshRenderer>() is not { Mesh: { } mesh } || !Matrix4x4.Invert(Transform.World, out var back)) return null;
        // Planes turn the other way than points do when a shape is stretched.
        var across = Vector3.TransformNormal(normal, Matrix4x4.Transpose(Transform.World));
        if (mesh.Cut(Vector3.Transform(point, back), across, Inside) is not var (above, below)) return null;
        var other = Object.Copy(Transform.Parent);
        other.Name = Object.Name;
        other.Get<Cuttable>()!.Become(above);
        Become(below);
        return (Object, other);
    }

    void Become(Mesh piece)
    {
        Get<MeshRenderer>()!.Mesh = piece;
        if (Get<MeshCollider>() is { } body) body.Mesh = piece;
    }
}
