namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Brings the bundle manager up at start-up.</summary>
public class AssetBundleManagerInitializer : IAppAsyncInitializer
{
    AssetBundleManager? launched;

    /// <summary>True at once if there was a manager before, which is launched by the code that made it.</summary>
    public bool Done => launched == null || launched.WaitForLaunch();

    public void Initialize()
    {
        if (AssetBundleManager.Ins != null) return;
        launched = new SceneObject("[AssetBundleManager]").Add<AssetBundleManager>();
        launched.Launch();
    }
}
