/*
 * Dresses a character when its component is created: hides the covered body parts, then joins the
 * outfit's skinned meshes into one renderer on this object, driven by this character's own bones.
 */
using Lumetto.Yiro;

namespace Lumetto.Zorbly.Mellowby.Hibernation;

/// <summary>Puts an outfit onto its character, in place of what it covers.</summary>
public class NormalDress : Component
{
    [Authored] SceneObject[] _hideBodySceneObject = [];
    [Authored] Transform? _dressTransform;

    protected override void OnCreated()
    {
        foreach (var part in _hideBodySceneObject) part.Active = false;
        if (_dressTransform is { } dress && dress != null) Wear(dress);
    }

    /// <summary>The clothes follow this character's bones of the same names.</summary>
    void Wear(Transform dress)
    {
        SkinnedMeshRenderer[] pieces = [.. dress.Object.GetAllInChildren<SkinnedMeshRenderer>(includeInactive: true).Where(static piece => piece.Mesh != null)];
        if (pieces.Length == 0) return;
        // A lookup accepts several things of one name, where a dictionary would throw; the first
        // is used below.
        var bones = Object.WithAllBelow().ToLookup(static thing => thing.Name, static thing => thing.Transform);
        var body = Object.GetOrAdd<SkinnedMeshRenderer>();
        body.Mesh = MeshSewing.Join(pieces);
        body.Mesh.Name = dress.Name;
        // Keeps the order of the mesh's bone names. A name that isn't found here falls back to
        // this object's transform.
        body.Bones = Array.ConvertAll(body.Mesh.BoneNames, name => bones[name].FirstOrDefault() ?? Transform);
        // Same order of pieces as given to Join.
        body.SharedMaterials = [.. pieces.SelectMany(static piece => piece.SharedMaterials)];
        Resources.UnloadUnused();
    }
}
