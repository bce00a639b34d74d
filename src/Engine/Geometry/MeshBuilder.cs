namespace Engine;

/// <summary>Collects the points and triangles of a mesh that is made by code.</summary>
sealed class MeshBuilder
{
    readonly List<Vector3> positions = [], normals = [];
    readonly List<Vector2> uvs = [];
    readonly List<int> triangles = [];

    /// <summary>A sheet of so many cells; <paramref name="at"/> bends it by its texture coordinates, u to the right as seen from outside.</summary>
    public MeshBuilder AddGrid(int columns, int rows, Func<float, float, (Vector3 Position, Vector3 Normal)> at)
    {
        int first = positions.Count;
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                var uv = new Vector2((float)column / columns, (float)row / rows);
                var (position, normal) = at(uv.X, uv.Y);
                positions.Add(position);
                normals.Add(normal);
                uvs.Add(uv);
                if (row == rows || column == columns) continue;
                int a = first + row * (columns + 1) + column, above = a + columns + 1;
                triangles.AddRange([a, above, a + 1, a + 1, above, above + 1]);
            }
        return this;
    }

    public Mesh ToMesh()
    {
        var colors = new Vector4[positions.Count];
        Array.Fill(colors, Vector4.One);
        return new() { Positions = [.. positions], Normals = [.. normals], Colors = colors, Uvs = [.. uvs], Triangles = [.. triangles] };
    }
}
