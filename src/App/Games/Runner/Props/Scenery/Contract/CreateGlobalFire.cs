namespace Lumetto.Zorbly;

/// <summary>Holds a fire for scenes that want one.</summary>
public class CreateGlobalFire : Component
{
    public SceneObject? _globalFire, _testStatesBtn;
    [NotAuthored] public List<AssetInfo> AssetInfos = [];
}
