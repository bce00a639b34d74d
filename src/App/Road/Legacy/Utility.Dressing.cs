using Lumetto.Yiro;

// Clothes for characters.
public partial class Utility
{
    /// <summary>Puts the skinned meshes of a model onto a body, as one mesh that follows the body's bones of the same names.</summary>
    /// <param name="isAddCollider">It can also be touched, in the pose that it has now.</param>
    public static void AddSkinnedMeshFromModle(Transform? target, Transform? source, bool isAddCollider)
    {
        if (source is not { IsDestroyed: false }) return;
        foreach (var piece in source.Object.GetAllInChildren<SkinnedMeshRenderer>(includeInactive: true)) RepairShader.StartResetShader(piece.SharedMaterials);
        Dress(target, [source], source.Name, isAddCollider);
    }

    /// <summary>The same with several models.</summary>
    public static void AddSkinnedMeshFromModle(Transform? target, List<Transform>? sources, bool isAddCollider)
    {
        if (sources is not null) Dress(target, sources, string.Concat(sources.Select(static source => "-" + source.Name)), isAddCollider);
    }

    static void Dress(Transform? target, List<Transform> sources, string name, bool isAddCollider)
    {
        if (target is not { IsDestroyed: false }) return;
        var worn = target.Get<SkinnedMeshRenderer>()?.Mesh;
        TransformUtil.ChangeCloth(target, [.. sources]);
        if (target.Get<SkinnedMeshRenderer>() is not { Mesh: { } clothes } body || clothes == worn) return;
        clothes.Name = name;
        if (isAddCollider)
        {
            var pose = target.Object.GetOrAdd<MeshCollider>().Mesh = body.Bake();
            pose.Name = name;
        }
        Resources.UnloadUnused();
    }
}
