/// <summary>Loads from a bundle in the background.</summary>
public static class AssetBundleExtension
{
    /// <summary>
    /// The load begins right here, as the argument is evaluated before the call;
    /// InvokeWaitForYieldInstruction receives it together with the action. The action's parameter
    /// may be null, so callers must check it before reading the asset.
    /// </summary>
    public static void LoadAssetAsync<T>(this Bundle bundle, string name, Action<AssetLoad<T>?> action) where T : EngineObject =>
        GlobalSceneObject.Present.InvokeWaitForYieldInstruction(action, bundle.LoadInBackground<T>(name));

    public static void LoadAllAssetsAsync<T>(this Bundle bundle, Action<AssetLoad<T>?> action) where T : EngineObject =>
        GlobalSceneObject.Present.InvokeWaitForYieldInstruction(action, bundle.LoadAllInBackground<T>());

    public static void LogAllAssetNames(this Bundle bundle)
    {
        foreach (string name in bundle.AssetNames) DebugBuild.Log(name);
    }
}
