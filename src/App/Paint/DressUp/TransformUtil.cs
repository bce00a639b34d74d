namespace Lumetto.Yiro;

/// <summary>Dresses a character.</summary>
public static class TransformUtil
{
    /// <summary>Sews all clothes into one mesh on the body, moved by the body's bones of the same names.</summary>
    public static void ChangeCloth(Transform? playerBody, Transform?[]? cloth)
    {
        if (cloth is null || playerBody == null) return;
        var pieces = cloth.Where(static piece => piece != null)
            .SelectMany(static piece => piece!.Object.GetAllInChildren<SkinnedMeshRenderer>(includeInactive: true))
            .Where(static piece => piece.Mesh != null).ToArray();
        if (pieces.Length == 0) return;

        var mesh = MeshSewing.Join(pieces);
        if (cloth[0] != null) mesh.Name = cloth[0]!.Name;
        var bones = new Dictionary<string, Transform>();
        foreach (var bone in playerBody.Object.GetAllInChildren<Transform>()) bones.TryAdd(bone.Name, bone);

        var body = playerBody.Object.GetOrAdd<SkinnedMeshRenderer>();
        body.Mesh = mesh;
        // What the body lacks stays empty, so that the others keep their numbers.
        body.Bones = Array.ConvertAll(mesh.BoneNames, bones.GetValueOrDefault);
        body.SharedMaterials = [.. pieces.SelectMany(static piece => piece.SharedMaterials)];
    }
}
