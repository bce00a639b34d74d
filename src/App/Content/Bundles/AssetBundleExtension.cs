/// <summary>Loads from a bundle in the background.</summary>
public static class AssetBundleExtension
{
    public static void LoadAssetAsync<T>(this Bundle bundle, string name, Action<AssetLoad<T>> action) where T : EngineObject
    {
        var load = bundle.LoadInBackground<T>(name);
        load.Completed += _ => action(load);
    }

    public static void LoadAllAssetsAsync<T>(this Bundle bundle, Action<List<T>> action) where T : EngineObject =>
        GlobalSceneObject.Present.InvokeWaitForEndOfFrame(() => action(bundle.LoadAll<T>()));

    public static void LogAllAssetNames(this Bundle bundle)
    {
        foreach (string name in bundle.AssetNames) DebugBuild.Log(name);
    }
}
