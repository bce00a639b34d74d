namespace Engine;

/// <summary>The nearest triangle found on a ray so far.</summary>
struct TriangleHit
{
    // A ray through the common edge of two triangles has to meet one of them.
    const float Slack = 1e-5f;

    public float Distance;
    public int Triangle;
    public Vector3 Normal;
    float shareB, shareC;

    public void Try(in Ray ray, Vector3 a, Vector3 b, Vector3 c, int triangle)
    {
        Vector3 toB = b - a, toC = c - a, across = Vector3.Cross(ray.Direction, toC);
        float facing = Vector3.Dot(toB, across);
        if (facing <= 0) return; // from behind, or along it
        var toOrigin = ray.Origin - a;
        float b1 = Vector3.Dot(toOrigin, across) / facing;
        if (b1 < -Slack || b1 > 1 + Slack) return;
        var up = Vector3.Cross(toOrigin, toB);
        float c1 = Vector3.Dot(ray.Direction, up) / facing;
        if (c1 < -Slack || b1 + c1 > 1 + Slack) return;
        float distance = Vector3.Dot(toC, up) / facing;
        if (distance < 0 || distance >= Distance) return;
        Distance = distance;
        Triangle = triangle;
        Normal = Vector3.Cross(toB, toC);
        shareB = b1;
        shareC = c1;
    }

    /// <summary>The texture coordinates there, by those of all vertices.</summary>
    public readonly Vector2 Uv(Mesh mesh, Vector2[] uvs)
    {
        if (uvs.Length == 0) return default;
        Vector2 a = uvs[mesh.Triangles[Triangle * 3]], b = uvs[mesh.Triangles[Triangle * 3 + 1]], c = uvs[mesh.Triangles[Triangle * 3 + 2]];
        return a + (b - a) * shareB + (c - a) * shareC;
    }
}
