namespace Lumetto.Yiro.AssetBundleManager;

public partial class AssetBundleManager
{
    /// <summary>Without those that it depends on.</summary>
    public Bundle? LoadAssetBundle(string? assetbundlename)
    {
        if (assetbundlename is null || ResourcesManifest?.Find(assetbundlename) is not { } record) return null;
        foreach (var set in (ReadOnlySpan<Dictionary<string, Bundle?>>)[permanent, cache, temporary])
            if (set.TryGetValue(assetbundlename, out var known)) return known;
        string file = record.AssetBundleNameWithVersion();
        var bundle = EnableGoogleBundle ? GoogleBundleExtension.LoadAssetBundleFromPath(assetbundlename) : null;
        bundle ??= Bundle.Load(record.IsNative ? Common.GetInitialFileFullName(file) : Common.GetFileFullName(file));
        AddAssetBundle(assetbundlename, bundle);
        return bundle;
    }

    public Bundle? LoadAssetBundleAndDependencies(string? assetbundlename)
    {
        if (assetbundlename is null || ResourcesManifest?.Find(assetbundlename) is not { } record) return null;
        foreach (string needed in record.Dependencies)
        {
            if (LoadAssetBundle(needed) is not null) continue;
            Log.Warning(assetbundlename + "'s Dependencie AssetBundle can't find. Name is " + needed + "!");
            return null;
        }
        return LoadAssetBundle(assetbundlename);
    }

    public Bundle? GetAssetBundleByName(string name) => LoadAssetBundleAndDependencies(name);

    /// <summary>Takes care of a bundle that somebody else has opened.</summary>
    public void AddAssetBundle(string assetbundlename, Bundle? assetBundle)
    {
        if (ResourcesManifest?.Find(assetbundlename) is { } record) (record.IsPermanent ? permanent : temporary)[assetbundlename] = assetBundle;
    }

    /// <param name="asset">Its path; capitals don't matter.</param>
    /// <param name="unload_assetbundle">Closes what had to be opened; otherwise it moves into the cache.</param>
    /// <param name="unload_all_loaded_objects">For callers. What was loaded always lives on: it is the result, and scenes may use the rest.</param>
    public T? LoadAsset<T>(string asset, bool unload_assetbundle = true, bool unload_all_loaded_objects = true) where T : EngineObject
    {
        if (!IsReady) return null;
        asset = asset.ToLowerInvariant();
        var bundle = ResourcesManifest!.GetAllAssetBundleName(asset)?.Select(LoadAssetBundleAndDependencies).FirstOrDefault(static bundle => bundle is not null);
        var result = bundle?.Load<T>(asset);
        DisposeAssetBundleTemporary(unload_assetbundle, false);
        return result;
    }

    /// <summary>The bundles that had to be opened stay so, until somebody closes them.</summary>
    public AssetLoad<T>? LoadAssetAsync<T>(string asset, bool unload_assetbundle = true, bool unload_all_loaded_objects = true) where T : EngineObject
    {
        if (!IsReady) return null;
        asset = asset.ToLowerInvariant();
        return ResourcesManifest!.GetAllAssetBundleName(asset)?.Select(LoadAssetBundleAndDependencies).FirstOrDefault(static bundle => bundle is not null)?.LoadInBackground<T>(asset);
    }

    /// <summary>The bundle stays open, for the scene is still being read.</summary>
    public SceneLoad? LoadSceneAsync(string scene_name, SceneMode mode = SceneMode.Single, bool unload_assetbundle = false, bool unload_all_loaded_objects = false)
    {
        if (!IsReady || ResourcesManifest!.GetAssetBundleNameBySceneLevelName(scene_name) is not { } name) return null;
        if (LoadAssetBundleAndDependencies(name) is not null) return Scenes.LoadInBackground(scene_name, mode);
        Log.Warning("AssetBundleManager.LoadScene() - Can't Load AssetBundle(" + name + ")");
        return null;
    }

    public string[]? FindAllAssetNames(string assetbundlename) =>
        IsReady && LoadAssetBundle(assetbundlename) is not null ? [.. ResourcesManifest!.Find(assetbundlename)!.Assets] : null;

    public void DisposeAssetBundleTemporary(bool unload_assetbundle, bool unload_all_loaded_objects)
    {
        if (unload_assetbundle) UnloadAssetBundleTemporary(unload_all_loaded_objects);
        else SaveAssetBundleToCache();
    }

    public void SaveAssetBundleToCache()
    {
        foreach (var (name, bundle) in temporary) cache[name] = bundle;
        temporary.Clear();
    }

    /// <param name="unload_all_loaded_objects">Frees what came from them too, whoever uses it.</param>
    public void UnloadAssetBundleTemporary(bool unload_all_loaded_objects) => Close(temporary, unload_all_loaded_objects);
    public void UnloadAssetBundleCache(bool unload_all_loaded_objects) => Close(cache, unload_all_loaded_objects);
    public void UnloadAssetBundlePermanent(bool unload_all_loaded_objects) => Close(permanent, unload_all_loaded_objects);

    public void UnloadAllAssetBundle(bool unload_all_loaded_objects)
    {
        UnloadAssetBundleCache(unload_all_loaded_objects);
        UnloadAssetBundlePermanent(unload_all_loaded_objects);
    }

    public void UnloadAssetBundle(string assetbundlename, bool unload_all_loaded_objects)
    {
        foreach (var set in (ReadOnlySpan<Dictionary<string, Bundle?>>)[permanent, cache, temporary])
        {
            if (!set.Remove(assetbundlename, out var bundle)) continue;
            bundle?.Unload(unload_all_loaded_objects);
            return;
        }
    }

    static void Close(Dictionary<string, Bundle?> set, bool withAssets)
    {
        foreach (var bundle in set.Values) bundle?.Unload(withAssets);
        set.Clear();
    }
}
