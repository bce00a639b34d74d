/*
 * Builds smaller or rearranged meshes from an existing one. Part numbers the vertices that its
 * triangles use, Pick copies their data in that order, and WithoutIdleBones then drops the bones
 * that no longer pull on anything.
 */
namespace Studio;

/// <summary>Makes meshes of the vertices of others.</summary>
static class MeshPicking
{
    /// <summary>A mesh whose vertices are copies of some of this one's, a vertex perhaps several times.</summary>
    public static Mesh Pick(this Mesh mesh, IReadOnlyList<int> sources, int[] triangles)
    {
        return new()
        {
            Positions = Each(mesh.Positions), Normals = Each(mesh.Normals), Colors = Each(mesh.Colors),
            Uvs = Each(mesh.Uvs), Uvs2 = Each(mesh.Uvs2), Triangles = triangles,
            BoneIndices = mesh.IsSkinned ? [.. sources.SelectMany(source => mesh.BoneIndices[(source * 4)..(source * 4 + 4)])] : [],
            BoneWeights = Each(mesh.BoneWeights), BoneNames = mesh.BoneNames, BindPoses = mesh.BindPoses,
            BlendShapes = Array.ConvertAll(mesh.BlendShapes, shape => new BlendShape(shape.Name, Each(shape.Positions), Each(shape.Normals))),
        };

        // Data that the mesh lacks, such as texture coordinates, stays empty instead of being
        // looked up by vertex.
        T[] Each<T>(T[] values) => values.Length == 0 ? [] : [.. sources.Select(source => values[source])];
    }

    /// <summary>Only these triangles, with the vertices and bones that they need.</summary>
    public static Mesh Part(this Mesh mesh, IEnumerable<int> triangles)
    {
        // Vertices are numbered as they are first met: corners 7, 2, 7, 9 give sources 7, 2, 9 and
        // new corners 0, 1, 0, 2.
        var (sources, places) = (new List<int>(), new Dictionary<int, int>());
        int[] corners = [.. triangles.SelectMany(static triangle => (int[])[triangle * 3, triangle * 3 + 1, triangle * 3 + 2]).Select(corner =>
        {
            int source = mesh.Triangles[corner];
            if (places.TryGetValue(source, out int place)) return place;
            sources.Add(source);
            return places[source] = sources.Count - 1;
        })];
        return mesh.Pick(sources, corners).WithoutIdleBones();
    }

    /// <summary>
    /// Changes the mesh it is given, which suits the fresh one from Pick. Names and bind poses are
    /// replaced by new arrays, since Pick shares them with the source mesh.
    /// </summary>
    static Mesh WithoutIdleBones(this Mesh mesh)
    {
        if (!mesh.IsSkinned) return mesh;
        byte[] used = [.. mesh.BoneIndices.Where((_, i) => mesh.BoneWeights[i / 4][i % 4] > 0).Distinct().Order()];
        // With bones 2 and 5 in use, 5 becomes 1. An idle bone isn't found and becomes 0, which
        // has no effect because its weight is 0.
        mesh.BoneIndices = Array.ConvertAll(mesh.BoneIndices, bone => (byte)Math.Max(0, Array.IndexOf(used, bone)));
        mesh.BindPoses = Array.ConvertAll(used, bone => mesh.BindPoses[bone]);
        mesh.BoneNames = Array.ConvertAll(used, bone => mesh.BoneNames[bone]);
        return mesh;
    }
}
