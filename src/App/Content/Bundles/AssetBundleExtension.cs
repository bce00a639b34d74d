/// <summary>Loads from a bundle in the background.</summary>
public static class AssetBundleExtension
{
    public static void LoadAssetAsync<T>(this Bundle bundle, string name, Action<AssetLoad<T>> action) where T : EngineObject
    {
        var load = bundle.LoadInBackground<T>(name);
        load.Completed += _ => action(load);
    }
}
