namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Brings the bundle manager up at start-up.</summary>
public class AssetBundleManagerInitializer : IAppAsyncInitializer
{
    public bool Done => AssetBundleManager.Ins is not { } manager || manager.WaitForLaunch();

    public void Initialize()
    {
        if (AssetBundleManager.Ins == null) new SceneObject("[AssetBundleManager]").Add<AssetBundleManager>().Launch();
    }
}
