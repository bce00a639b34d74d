namespace Lumetto.Yiro;

/// <summary>Joins the meshes of several renderers into one that keeps a part for each of their materials.</summary>
static class MeshSewing
{
    public static Mesh Join(SkinnedMeshRenderer[] pieces)
    {
        var meshes = Array.ConvertAll(pieces, static piece => piece.Mesh!);
        var bones = new List<(string Name, Matrix4x4 Pose)>();
        var joined = new Mesh
        {
            Positions = [.. meshes.SelectMany(static mesh => mesh.Positions)],
            Normals = Each(meshes, static mesh => mesh.Normals, default),
            Colors = Each(meshes, static mesh => mesh.Colors, Vector4.One),
            Uvs = Each(meshes, static mesh => mesh.Uvs, default),
            BoneWeights = [.. meshes.SelectMany(static mesh => mesh.IsSkinned ? mesh.BoneWeights : Stiff(mesh))],
            BoneIndices = [.. meshes.SelectMany(mesh => Renumber(mesh, bones))],
        };
        var (triangles, parts) = (new List<int>(), new List<int>());
        int corners = 0;
        foreach (var piece in pieces)
        {
            var mesh = piece.Mesh!;
            for (int i = 0; i < piece.SharedMaterials.Length; i++) parts.Add(triangles.Count + (i < mesh.Parts.Length ? mesh.Parts[i] : 0));
            foreach (int corner in mesh.Triangles) triangles.Add(corners + corner);
            corners += mesh.Positions.Length;
        }
        joined.Triangles = [.. triangles];
        joined.Parts = [.. parts];
        joined.BoneNames = [.. bones.Select(static bone => bone.Name)];
        joined.BindPoses = [.. bones.Select(static bone => bone.Pose)];
        return joined;
    }

    /// <summary>A mesh may lack what others have; if all do, so does the result.</summary>
    static T[] Each<T>(Mesh[] meshes, Func<Mesh, T[]> values, T missing) =>
        Array.TrueForAll(meshes, mesh => values(mesh).Length == 0) ? [] :
        [.. meshes.SelectMany(mesh => values(mesh) is { Length: > 0 } own ? own : Enumerable.Repeat(missing, mesh.Positions.Length))];

    static IEnumerable<Vector4> Stiff(Mesh mesh) => Enumerable.Repeat(Vector4.UnitX, mesh.Positions.Length);

    /// <summary>Clothes made for the same body share its bones: there can't be more than 256.</summary>
    static byte[] Renumber(Mesh mesh, List<(string Name, Matrix4x4 Pose)> bones)
    {
        // A stiff piece hangs on a bone that no body has, and so stays where the body's object is.
        if (!mesh.IsSkinned) return [.. Enumerable.Repeat(NumberOf(("", Matrix4x4.Identity)), mesh.Positions.Length * 4)];
        byte[] numbers = [.. mesh.BoneNames.Select((name, i) => NumberOf((name, mesh.BindPoses[i])))];
        return Array.ConvertAll(mesh.BoneIndices, index => numbers[index]);

        byte NumberOf((string, Matrix4x4) bone)
        {
            int number = bones.IndexOf(bone);
            if (number < 0) bones.Add(bone);
            return checked((byte)(number < 0 ? bones.Count - 1 : number));
        }
    }
}
