namespace Lumetto.Zorbly.Mellowby.Hibernation;

/// <summary>Puts an outfit onto its character, in place of what it covers.</summary>
public class NormalDress : Component
{
    [Authored] SceneObject[] _hideBodySceneObject = [];
    [Authored] Transform? _dressTransform;

    protected override void OnCreated()
    {
        foreach (var part in _hideBodySceneObject) part.Active = false;
        Utility.AddSkinnedMeshFromModle(Transform, _dressTransform, isAddCollider: false);
    }
}
