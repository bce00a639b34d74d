namespace Engine;

/// <summary>One part of a mesh that is being cut, while it grows.</summary>
sealed class MeshHalf(Mesh whole)
{
    readonly List<Vector3> positions = [], normals = [];
    readonly List<Vector4> colors = [];
    readonly List<Vector2> uvs = [];
    readonly List<int> triangles = [];

    /// <summary>Where this part has the corners of the whole mesh, counted from 1.</summary>
    readonly int[] copies = new int[whole.Positions.Length];

    /// <summary>Takes a triangle of the whole mesh over.</summary>
    public void Keep(int a, int b, int c) => Add(Copy(a), Copy(b), Copy(c));

    /// <summary>A triangle between corners of this part.</summary>
    public void Add(int a, int b, int c)
    {
        triangles.Add(a);
        triangles.Add(b);
        triangles.Add(c);
    }

    /// <summary>The corner of this part that stands for one of the whole mesh.</summary>
    public int Copy(int corner)
    {
        if (copies[corner] == 0) copies[corner] = Corner(
            whole.Positions[corner],
            whole.Normals.Length > 0 ? whole.Normals[corner] : default,
            whole.Colors.Length > 0 ? whole.Colors[corner] : Vector4.One,
            whole.Uvs.Length > 0 ? whole.Uvs[corner] : default) + 1;
        return copies[corner] - 1;
    }

    /// <summary>A new corner on an edge of the whole mesh.</summary>
    public int Between(EdgePoint edge) => Corner(
        PlaceOf(edge),
        whole.Normals.Length > 0 ? Vector3.Normalize(Vector3.Lerp(whole.Normals[edge.A], whole.Normals[edge.B], edge.Share)) : default,
        whole.Colors.Length > 0 ? Vector4.Lerp(whole.Colors[edge.A], whole.Colors[edge.B], edge.Share) : Vector4.One,
        whole.Uvs.Length > 0 ? Vector2.Lerp(whole.Uvs[edge.A], whole.Uvs[edge.B], edge.Share) : default);

    public Vector3 PlaceOf(EdgePoint edge) => Vector3.Lerp(whole.Positions[edge.A], whole.Positions[edge.B], edge.Share);

    public int Corner(Vector3 position, Vector3 normal, Vector4 color, Vector2 uv)
    {
        positions.Add(position);
        normals.Add(normal);
        colors.Add(color);
        uvs.Add(uv);
        return positions.Count - 1;
    }

    public Mesh ToMesh() => new()
    {
        Positions = [.. positions], Normals = whole.Normals.Length > 0 ? [.. normals] : [], Colors = [.. colors],
        Uvs = whole.Uvs.Length > 0 ? [.. uvs] : [], Triangles = [.. triangles],
    };
}
