/// <summary>Where a renderer is seen, and whether a ray meets it. It needs no collider.</summary>
public static class RendererExtension
{
    const float tiny = 0.0001f;

    /// <summary>From the smallest corner of its box to the largest, as the camera sees them: sides of a turned view may come out negative.</summary>
    public static Rect GetScreenRect(this Renderer renderer, Camera camera)
    {
        Vector3 low = camera.WorldToScreen(renderer.Bounds.Min), high = camera.WorldToScreen(renderer.Bounds.Max);
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    /// <summary>Whether its box reaches into the camera's view, be it behind something else.</summary>
    public static bool IsVisibleByCamera(this Renderer renderer, Camera camera) => camera.Sees(renderer.Bounds);

    /// <summary>Looks at every triangle, so it is for small meshes. Front faces behind the ray's beginning count too.</summary>
    public static bool Raycast(this Renderer renderer, (Vector3 Origin, Vector3 Direction) ray)
    {
        if (renderer is not MeshRenderer { Mesh: { } mesh }) return false;
        var place = renderer.Transform.World;
        for (int i = 0; i + 2 < mesh.Triangles.Length; i += 3)
            if (IntersectTriangle(ray, Corner(i), Corner(i + 1), Corner(i + 2), out _, out _, out _)) return true;
        return false;

        Vector3 Corner(int number) => Vector3.Transform(mesh.Positions[mesh.Triangles[number]], place);
    }

    /// <param name="t">How far along the ray.</param>
    /// <param name="u">The share of the way from a to b, and <paramref name="v"/> from a to c.</param>
    internal static bool IntersectTriangle((Vector3 Origin, Vector3 Direction) ray, Vector3 a, Vector3 b, Vector3 c,
        out float t, out float u, out float v, bool cullface = true)
    {
        t = u = v = 0;
        Vector3 ab = b - a, ac = c - a;
        var p = Vector3.Cross(ray.Direction, ac);
        float det = Vector3.Dot(ab, p);
        if (det < tiny && (cullface || det > -tiny)) return false;
        var toOrigin = ray.Origin - a;
        var q = Vector3.Cross(toOrigin, ab);
        t = Vector3.Dot(ac, q) / det;
        u = Vector3.Dot(toOrigin, p) / det;
        v = Vector3.Dot(ray.Direction, q) / det;
        return u >= 0 && v >= 0 && u + v <= 1;
    }
}
