using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>
/// The very triangles of a mesh. Rays meet their front faces and learn the texture coordinates there. As a trigger, or
/// on a body that moves by itself, it is its own convex hull.
/// </summary>
public sealed class MeshCollider : Collider
{
    static readonly List<int> near = [];

    public Mesh? Mesh;

    private protected override Vector3 Middle => Vector3.Zero;
    private protected override Vector4 Form => Mesh == null ? default : new(Mesh.Id, Mesh.Version, IsHull ? 1 : 0, 0);

    internal bool IsHull => IsTrigger || Body is { IsKinematic: false };

    /// <summary>The hull, or just its box where the triangles themselves are asked.</summary>
    private protected override RigidBodyShape? MakeShape(Vector3 scale)
    {
        if (Mesh == null || Mesh.Triangles.Length == 0) return null;
        return IsHull
            ? new HullShape(Array.ConvertAll(Mesh.Positions, position => position * scale))
            : new TransformedShape(
                new BoxShape(Vector3.Max(Vector3.Abs((Mesh.High - Mesh.Low) * scale), new(1e-3f)).ToJitter()), ((Mesh.High + Mesh.Low) * scale / 2).ToJitter());
    }

    /// <summary>The triangles at their size, to bump into.</summary>
    internal TriangleMesh MakeTriangles() =>
        new(Array.ConvertAll(Mesh!.Positions, position => (position * Transform.Scale).ToJitter()), Mesh.TrianglesFor(Transform.World.GetDeterminant() < 0), ignoreDegenerated: true);

    internal override bool Meets(in Ray ray, ref RayHit hit)
    {
        if (Mesh == null || !Matrix4x4.Invert(Transform.World, out var toLocal)) return false;
        // The direction keeps its length in the world, so distances mean the same in both spaces.
        var local = new Ray(Vector3.Transform(ray.Origin, toLocal), Vector3.TransformNormal(ray.Direction, toLocal));
        if (!MeshTree.Of(Mesh).Meets(local, hit.Distance, out var found)) return false;
        var normal = Vector3.Normalize(Vector3.TransformNormal(found.Normal, Matrix4x4.Transpose(toLocal)));
        hit = new(this, ray.At(found.Distance), normal, found.Distance) { Triangle = found.Triangle, Uv = found.Uv(Mesh, Mesh.Uvs), Uv2 = found.Uv(Mesh, Mesh.Uvs2) };
        return true;
    }

    internal override bool Meets(in PlacedShape other)
    {
        if (IsHull) return base.Meets(other);
        if (Mesh == null || !Placed.IsNear(other) || !Matrix4x4.Invert(Transform.World, out var toLocal)) return false;
        var box = Bounds.Between(other.Low, other.High).Through(toLocal);
        near.Clear();
        MeshTree.Of(Mesh).Find(box.Min, box.Max, near);
        foreach (int triangle in near)
            if (other.Meets(new MeshTriangle(Corner(triangle, 0), Corner(triangle, 1), Corner(triangle, 2)))) return true;
        return false;
    }

    Vector3 Corner(int triangle, int corner) => Transform.ToWorld(Mesh!.Positions[Mesh.Triangles[triangle * 3 + corner]]);
}
