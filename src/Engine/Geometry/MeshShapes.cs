namespace Engine;

/// <summary>Plain white shapes around the origin, with texture coordinates.</summary>
public static class MeshShapes
{
    /// <summary>Each side shows the whole texture.</summary>
    public static Mesh Box(Vector3 size)
    {
        var mesh = new MeshBuilder();
        foreach (var (normal, up) in ((Vector3, Vector3)[])
            [(Vector3.UnitZ, Vector3.UnitY), (-Vector3.UnitZ, Vector3.UnitY), (Vector3.UnitX, Vector3.UnitY), (-Vector3.UnitX, Vector3.UnitY), (Vector3.UnitY, Vector3.UnitZ), (-Vector3.UnitY, Vector3.UnitZ)])
            mesh.AddGrid(1, 1, (u, v) => ((normal + Vector3.Cross(normal, up) * (u * 2 - 1) + up * (v * 2 - 1)) * size / 2, normal));
        return mesh.ToMesh();
    }

    /// <summary>Lies on the ground and is seen from above.</summary>
    /// <param name="cells">So many squares each way, for shapes that are bent later.</param>
    public static Mesh Plane(float width, float depth, int cells = 1) =>
        new MeshBuilder().AddGrid(cells, cells, (u, v) => (new((u - 0.5f) * width, 0, (v - 0.5f) * depth), Vector3.UnitY)).ToMesh();

    /// <summary>An upright square of one unit that shows its picture to a camera that looks along +z.</summary>
    public static Mesh Quad() => new()
    {
        Positions = [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)],
        Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
        Colors = [Vector4.One, Vector4.One, Vector4.One, Vector4.One],
        Uvs = [default, Vector2.UnitY, Vector2.One, Vector2.UnitX],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    public static Mesh Ball(float radius, int rings = 16) => Capsule(radius, 0, rings);

    /// <summary>Stands upright.</summary>
    /// <param name="height">From end to end, the round ends included.</param>
    public static Mesh Capsule(float radius, float height, int rings = 16)
    {
        float straight = MathF.Max(0, height / 2 - radius);
        // The ring in the middle comes twice: there the straight part is.
        int rows = straight > 0 ? rings / 2 * 2 + 1 : rings;
        var mesh = new MeshBuilder().AddGrid(rings * 2, rows, (u, v) =>
        {
            float row = v * rows;
            bool isUpper = row > rows / 2f;
            float share = straight > 0 ? (isUpper ? row - 1 : row) / (rows - 1) : v;
            var (x, z) = MathF.SinCos(-u * MathF.Tau);
            var (sin, cos) = MathF.SinCos(share * MathF.PI);
            var normal = new Vector3(x * sin, -cos, z * sin);
            return (normal * radius + Vector3.UnitY * (isUpper ? straight : -straight), normal);
        }).ToMesh();
        // A texture lies evenly from end to end, although the straight part is a single row.
        for (int i = 0; i < mesh.Uvs.Length; i++)
        {
            float way = MathF.Acos(Math.Clamp(-mesh.Normals[i].Y, -1, 1)) * radius + (mesh.Positions[i].Y > 0 ? 2 * straight : 0);
            mesh.Uvs[i].Y = way / (MathF.PI * radius + 2 * straight);
        }
        return mesh;
    }
}
