namespace Studio;

/// <summary>Draws land too large for clay: sheets of quads with soft or sharp colours.</summary>
sealed class MeshPen(Vector3 origin)
{
    readonly List<Vector3> positions = [];
    readonly List<Vector3> normals = [];
    readonly List<Vector4> colors = [];
    readonly List<int> triangles = [];

    public Mesh Result() => new() { Positions = [.. positions], Normals = [.. normals], Colors = [.. colors], Triangles = [.. triangles] };

    /// <summary>A sheet that bends softly, seen from above when its columns run to the right and its rows ahead.</summary>
    public void Sheet(int rows, int columns, Func<int, int, Point> at)
    {
        int first = positions.Count;
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                var (place, color, open) = at(row, column);
                positions.Add(place - origin);
                normals.Add(default);
                colors.Add(new(color, open));
            }
        for (int row = 0; row < rows - 1; row++)
            for (int column = 0; column < columns - 1; column++)
            {
                int a = first + row * columns + column, b = a + columns;
                Triangle(a, b, b + 1);
                Triangle(a, b + 1, a + 1);
            }
        for (int i = first; i < normals.Count; i++) normals[i] = Vector3.Normalize(normals[i]);
    }

    /// <summary>Corners run clockwise as seen from outside.</summary>
    void Triangle(int a, int b, int c)
    {
        var normal = Vector3.Cross(positions[b] - positions[a], positions[c] - positions[a]);
        foreach (int corner in (ReadOnlySpan<int>)[a, b, c])
        {
            normals[corner] += normal;
            triangles.Add(corner);
        }
    }

    /// <param name="Open">How much light reaches it.</param>
    public readonly record struct Point(Vector3 Place, Vector3 Color, float Open);
}
