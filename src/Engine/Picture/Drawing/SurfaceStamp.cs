using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Lays a picture on the surface of a mesh and draws it into the texture around it, wherever the parts of that texture lie.
/// So a stamp keeps its form on a bent surface, runs across the seams of the texture, and never reaches what lies beside it in the texture only.
/// </summary>
public sealed class SurfaceStamp
{
    /// <summary>How far colour runs over the rims of charts, in texels: smooth textures would show a line there.</summary>
    const float margin = 3;

    /// <summary>Cosine between a stamp and the triangles that it reaches: a little round the corner.</summary>
    const float leastFacing = -0.5f;

    static readonly ConditionalWeakTable<Mesh, SurfaceStamp> first = [], second = [];

    readonly Mesh mesh;
    readonly Vector2[] uvs;
    readonly int version;
    readonly HashSet<(Vector2, Vector2)> edges = []; // an edge whose other direction is missing is the rim of a chart
    readonly List<int> near = [];

    SurfaceStamp(Mesh mesh, Vector2[] uvs)
    {
        this.mesh = mesh;
        this.uvs = uvs;
        version = mesh.Version;
        for (int i = 0; i < mesh.Triangles.Length; i++) edges.Add((uvs[mesh.Triangles[i]], uvs[mesh.Triangles[i % 3 == 2 ? i - 2 : i + 1]]));
    }

    /// <summary>Made once for each mesh. Null if it has no such texture coordinates.</summary>
    /// <param name="isSecond">Stamps by its second set of coordinates.</param>
    public static SurfaceStamp? On(Mesh mesh, bool isSecond = false)
    {
        var uvs = isSecond ? mesh.Uvs2 : mesh.Uvs;
        if (uvs.Length == 0) return null;
        var known = isSecond ? second : first;
        if (known.TryGetValue(mesh, out var stamp) && stamp.version == mesh.Version) return stamp;
        known.AddOrUpdate(mesh, stamp = new(mesh, uvs));
        return stamp;
    }

    /// <summary>Draws with the batch's present material. Its texture coordinates run from 0 to 1 across the stamp and beyond: the shader leaves out what lies outside.</summary>
    /// <param name="triangle">Where a ray met the mesh, as <see cref="RayHit.Triangle"/> tells.</param>
    /// <param name="at">The middle, in texture coordinates.</param>
    /// <param name="half">Half its side in texture coordinates, as it would be in this triangle.</param>
    /// <param name="side">Of the texture, in texels.</param>
    /// <param name="above">Which way of the mesh the stamp's upper edge looks. Zero follows the texture.</param>
    /// <param name="size">Half its side in units of the mesh, in place of <paramref name="half"/>. Used with <paramref name="above"/>.</param>
    public void Draw(QuadBatch batch, int triangle, Vector2 at, float half, int side, Vector3 above = default, float size = 0)
    {
        int i = triangle * 3;
        Vector3 a = Place(i), toB = Place(i + 1) - a, toC = Place(i + 2) - a;
        Vector2 uvA = Uv(i), uvB = Uv(i + 1) - uvA, uvC = Uv(i + 2) - uvA;
        float area = Cross(uvB, uvC);
        if (MathF.Abs(area) < 1e-12f) return;
        // Which ways of the surface lead to the right and up in the texture.
        Vector3 right = (toB * uvC.Y - toC * uvB.Y) / area, up = (toC * uvB.X - toB * uvC.X) / area;
        var from = at - uvA;
        var middle = a + right * from.X + up * from.Y;
        var normal = Vector3.Normalize(Vector3.Cross(toB, toC));
        // Triangles that are stretched in the texture would stretch the stamp: it stays a square of the same area.
        float reach = MathF.Sqrt(Vector3.Cross(right, up).Length()) * half;
        right = Vector3.Normalize(right);
        up = Vector3.Cross(right, normal) is var across && Vector3.Dot(across, up) < 0 ? -across : across;
        if (above - normal * Vector3.Dot(above, normal) is var upright && upright.LengthSquared() > 1e-6f)
        {
            bool isMirrored = Vector3.Dot(Vector3.Cross(normal, up), right) < 0;
            up = Vector3.Normalize(upright);
            right = Vector3.Cross(normal, up) * (isMirrored ? -1 : 1);
            reach = size;
        }

        near.Clear();
        MeshTree.Of(mesh).Find(middle - new Vector3(reach * 1.5f), middle + new Vector3(reach * 1.5f), near);
        foreach (int other in near) Draw(batch, other * 3, middle, normal, right / (2 * reach), up / (2 * reach), margin / side);
    }

    /// <summary>Draws a picture on the whole surface with the batch's present material, as if it were projected along the mesh's z axis: no seam breaks it.</summary>
    /// <param name="middle">Where the middle of the picture lies.</param>
    /// <param name="size">Half its side in units of the mesh.</param>
    /// <param name="side">Of the texture, in texels.</param>
    public void Cover(QuadBatch batch, Vector3 middle, float size, int side)
    {
        for (int first = 0; first < mesh.Triangles.Length; first += 3) Draw(batch, first, middle, Vector3.Zero, Vector3.UnitX / (2 * size), Vector3.UnitY / (2 * size), margin / side);
    }

    void Draw(QuadBatch batch, int first, Vector3 middle, Vector3 normal, Vector3 right, Vector3 up, float rim)
    {
        Vector3 a = Place(first), across = Vector3.Cross(Place(first + 1) - a, Place(first + 2) - a);
        if (Vector3.Dot(across, normal) < leastFacing * across.Length()) return; // the far side of something thin
        Span<Vector2> brush = stackalloc Vector2[3], places = stackalloc Vector2[3];
        for (int corner = 0; corner < 3; corner++)
        {
            var way = Place(first + corner) - middle;
            brush[corner] = new Vector2(Vector3.Dot(way, right), Vector3.Dot(way, up)) + new Vector2(0.5f);
            places[corner] = Uv(first + corner);
        }
        if (MathF.Min(brush[0].X, MathF.Min(brush[1].X, brush[2].X)) > 1 || MathF.Max(brush[0].X, MathF.Max(brush[1].X, brush[2].X)) < 0) return;
        if (MathF.Min(brush[0].Y, MathF.Min(brush[1].Y, brush[2].Y)) > 1 || MathF.Max(brush[0].Y, MathF.Max(brush[1].Y, brush[2].Y)) < 0) return;

        Add(batch, places[0], brush[0], places[1], brush[1], places[2], brush[2], places[2], brush[2]);
        float area = Cross(places[1] - places[0], places[2] - places[0]);
        if (MathF.Abs(area) < 1e-12f) return;
        for (int i = 0; i < 3; i++)
        {
            int next = (i + 1) % 3, last = (i + 2) % 3;
            if (edges.Contains((places[next], places[i]))) continue;
            // Beyond the rim the stamp goes on as it was.
            var along = Vector2.Normalize(places[next] - places[i]);
            var outwards = new Vector2(along.Y, -along.X) * (area > 0 ? rim : -rim);
            float toNext = Cross(outwards, places[last] - places[i]) / Cross(places[next] - places[i], places[last] - places[i]);
            float toLast = Cross(places[next] - places[i], outwards) / Cross(places[next] - places[i], places[last] - places[i]);
            var further = (brush[next] - brush[i]) * toNext + (brush[last] - brush[i]) * toLast;
            Add(batch, places[i], brush[i], places[next], brush[next], places[next] + outwards, brush[next] + further, places[i] + outwards, brush[i] + further);
        }
    }

    static void Add(QuadBatch batch, Vector2 a, Vector2 brushA, Vector2 b, Vector2 brushB, Vector2 c, Vector2 brushC, Vector2 d, Vector2 brushD)
    {
        var corners = batch.Next(null, 1);
        corners[0] = new(new(a, 0), brushA, Color.White);
        corners[1] = new(new(b, 0), brushB, Color.White);
        corners[2] = new(new(c, 0), brushC, Color.White);
        corners[3] = new(new(d, 0), brushD, Color.White);
    }

    Vector3 Place(int corner) => mesh.Positions[mesh.Triangles[corner]];
    Vector2 Uv(int corner) => uvs[mesh.Triangles[corner]];

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
