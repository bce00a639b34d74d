using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Lets things roll and slide over a mesh as if it were one surface: drops contacts with the rim of a triangle where
/// its neighbour is really nearer. What is left lies where the two touch, so that a ball stays round.
/// </summary>
sealed class SeamFilter : INarrowPhaseFilter
{
    const float Straight = 0.9998f;  // cosine between a normal and the triangle's, up to which it is a plain rest on the face
    const float RimWidth = 0.01f, Slack = 1e-3f;

    public bool Filter(RigidBodyShape first, RigidBodyShape second, ref JVector pointOnFirst, ref JVector pointOnSecond, ref JVector normal, ref float depth) =>
        first is TriangleShape a ? IsReal(a, pointOnFirst, normal) : second is not TriangleShape b || IsReal(b, pointOnSecond, -normal);

    /// <param name="push">Where the contact pushes the other one.</param>
    static bool IsReal(TriangleShape shape, in JVector worldPoint, in JVector push)
    {
        ref var ground = ref shape.RigidBody!.Data;
        var point = JVector.ConjugatedTransform(worldPoint - ground.Position, ground.Orientation);
        var normal = JVector.ConjugatedTransform(push, ground.Orientation);
        var triangle = shape.Mesh.Indices[shape.Index];
        float slope = JVector.Dot(normal, triangle.Normal);
        if (MathF.Abs(slope) > Straight) return slope > 0; // from behind, it lets through
        return IsReal(shape.Mesh, triangle.IndexB, triangle.IndexC, triangle.NeighborA, point, normal)
            && IsReal(shape.Mesh, triangle.IndexC, triangle.IndexA, triangle.NeighborB, point, normal)
            && IsReal(shape.Mesh, triangle.IndexA, triangle.IndexB, triangle.NeighborC, point, normal);
    }

    static bool IsReal(TriangleMesh mesh, int from, int to, int neighbour, in JVector point, in JVector normal)
    {
        if (neighbour < 0) return true;
        var start = mesh.Vertices[from];
        var along = JVector.Normalize(mesh.Vertices[to] - start);
        if (Across(point - start, along).LengthSquared() > RimWidth * RimWidth) return true;
        var other = mesh.Indices[neighbour];
        int tip = other.IndexA != from && other.IndexA != to ? other.IndexA : other.IndexB != from && other.IndexB != to ? other.IndexB : other.IndexC;
        var intoNeighbour = JVector.Normalize(Across(mesh.Vertices[tip] - start, along));
        return JVector.Dot(normal, intoNeighbour) <= Slack;
    }

    static JVector Across(in JVector way, in JVector along) => way - along * JVector.Dot(way, along);
}
