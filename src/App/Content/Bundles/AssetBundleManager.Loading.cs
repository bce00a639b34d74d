namespace Lumetto.Yiro.AssetBundleManager;

public partial class AssetBundleManager
{
    /// <summary>Without those that it depends on.</summary>
    public Bundle? LoadAssetBundle(string? assetbundlename)
    {
        if (assetbundlename is null) return null;
        if (FindOpen(assetbundlename, out var known)) return known; // newer lists may not have it any more
        if (ResourcesManifest?.Find(assetbundlename) is not { } record) return null;
        var bundle = FromStore(record.AssetBundleName) ?? Bundle.Load(FileOf(record));
        if (bundle is null) Log.Info(FileOf(record) + " is error");
        AddAssetBundle(assetbundlename, bundle);
        return bundle;
    }

    public Bundle? LoadAssetBundleAndDependencies(string? assetbundlename)
    {
        if (assetbundlename is null || ResourcesManifest is null) return null;
        foreach (string needed in ResourcesManifest.GetAllDependencies(assetbundlename))
        {
            if (LoadAssetBundle(needed) is not null) continue;
            WarnOfMissing(assetbundlename, needed);
            return null;
        }
        return LoadAssetBundle(assetbundlename);
    }

    public Bundle? GetAssetBundleByName(string name) => LoadAssetBundleAndDependencies(name);

    /// <summary>The caller closes the bundle, or leaves that to <see cref="AddAssetBundle"/>. An open one gives nothing.</summary>
    public AssetLoad<Bundle>? LoadAssetBundleAsync(string? assetbundlename) =>
        assetbundlename is null || ResourcesManifest?.Find(assetbundlename) is not { } record || FindOpen(assetbundlename, out _) ? null : Bundle.LoadInBackground(FileOf(record));

    /// <summary>The same after those that it depends on have begun to load.</summary>
    public AssetLoad<Bundle>? GetAssetBundleAsyncByName(string? name)
    {
        if (name is null || ResourcesManifest?.Find(name) is not { } record) return null;
        foreach (string needed in record.Dependencies)
        {
            if (FindOpen(needed, out _)) continue;
            if (LoadAssetBundleAsync(needed) is not { } load)
            {
                WarnOfMissing(name, needed);
                return null;
            }
            load.Completed += _ =>
            {
                if (!FindOpen(needed, out var sooner) || sooner is null) AddAssetBundle(needed, load.Asset);
            };
        }
        return LoadAssetBundleAsync(name);
    }

    /// <summary>Manages a bundle that other code has opened.</summary>
    public void AddAssetBundle(string assetbundlename, Bundle? assetBundle)
    {
        if (ResourcesManifest?.Find(assetbundlename) is { } record) (record.IsPermanent ? permanent : temporary)[assetbundlename] = assetBundle;
    }

    /// <param name="asset">Its path; capitals don't matter.</param>
    /// <param name="unload_assetbundle">Closes what had to be opened; otherwise it moves into the cache.</param>
    /// <param name="unload_all_loaded_objects">For callers. What was loaded always lives on: it is the result, and scenes may use the rest.</param>
    public T? LoadAsset<T>(string? asset, bool unload_assetbundle = true, bool unload_all_loaded_objects = true) where T : EngineObject
    {
        var result = OpenBundleOf(asset)?.Load<T>(asset!.ToLowerInvariant());
        DisposeAssetBundleTemporary(unload_assetbundle, false);
        return result;
    }

    /// <summary>The bundles that had to be opened stay so until the next <see cref="LoadAsset"/>, or until they are closed by name.</summary>
    public AssetLoad<T>? LoadAssetAsync<T>(string? asset, bool unload_assetbundle = true, bool unload_all_loaded_objects = true) where T : EngineObject
    {
        if (OpenBundleOf(asset)?.LoadInBackground<T>(asset!.ToLowerInvariant()) is not { } load) return null;
        var letGo = HoldTemporary();
        load.Completed += _ => letGo();
        return load;
    }

    /// <summary>Says whether there is such a scene.</summary>
    /// <param name="scene_name">Under which it is loaded.</param>
    /// <param name="mode">Whether others stay.</param>
    /// <param name="unload_assetbundle">Closes what had to be opened as soon as the scene is there; otherwise it moves into the cache.</param>
    /// <param name="unload_all_loaded_objects">For callers. The scene uses what was loaded.</param>
    [Obsolete("Use LoadSceneAsync")]
    public bool LoadScene(string scene_name, SceneMode mode = SceneMode.Single, bool unload_assetbundle = true, bool unload_all_loaded_objects = false)
    {
        if (LoadSceneAsync(scene_name, mode) is not { } load) return false;
        load.Completed += _ => DisposeAssetBundleTemporary(unload_assetbundle, false);
        return true;
    }

    /// <summary>The bundle stays open, for the scene is still being read.</summary>
    public SceneLoad? LoadSceneAsync(string scene_name, SceneMode mode = SceneMode.Single, bool unload_assetbundle = false, bool unload_all_loaded_objects = false)
    {
        if (!IsReady || ResourcesManifest!.GetAssetBundleNameBySceneLevelName(scene_name) is not { } name) return null;
        if (LoadAssetBundleAndDependencies(name) is null)
        {
            Log.Warning("AssetBundleManager.LoadScene() - Can't Load AssetBundle(" + name + ")");
            return null;
        }
        if (Scenes.LoadInBackground(scene_name, mode) is not { } load) return null;
        var letGo = HoldTemporary();
        load.Completed += _ => load.AfterReading(letGo);
        return load;
    }

    /// <summary>Of an open bundle also when newer lists don't have it any more.</summary>
    public string[]? FindAllAssetNames(string assetbundlename) => IsReady && LoadAssetBundle(assetbundlename) is { } bundle ? [.. bundle.AssetNames] : null;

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

    /// <summary>Bundles that a load in the background may still read from stay until the next time.</summary>
    /// <param name="unload_all_loaded_objects">Also frees what was loaded from them, even if it is still in use.</param>
    public void UnloadAssetBundleTemporary(bool unload_all_loaded_objects)
    {
        foreach (var (name, bundle) in temporary)
            if (!held.Exists(bundles => bundles.Contains(bundle)) && temporary.Remove(name)) bundle?.Unload(unload_all_loaded_objects);
    }

    public void UnloadAssetBundleCache(bool unload_all_loaded_objects) => Close(cache, unload_all_loaded_objects);
    public void UnloadAssetBundlePermanent(bool unload_all_loaded_objects) => Close(permanent, unload_all_loaded_objects);

    public void UnloadAllAssetBundle(bool unload_all_loaded_objects)
    {
        UnloadAssetBundleCache(unload_all_loaded_objects);
        UnloadAssetBundlePermanent(unload_all_loaded_objects);
    }

    public void UnloadAssetBundle(string assetbundlename, bool unload_all_loaded_objects)
    {
        if (permanent.Remove(assetbundlename, out var bundle) || cache.Remove(assetbundlename, out bundle) || temporary.Remove(assetbundlename, out bundle))
            bundle?.Unload(unload_all_loaded_objects);
    }

    /// <summary>Keeps the temporary bundles open for a load in the background, which may read from any of them.</summary>
    /// <returns>Ends that.</returns>
    Action HoldTemporary()
    {
        Bundle[] bundles = [.. temporary.Values.OfType<Bundle>()];
        held.Add(bundles);
        return () => held.Remove(bundles);
    }

    /// <summary>The first bundle with this asset that can be opened.</summary>
    Bundle? OpenBundleOf(string? asset) => !IsReady || asset is null
        ? null
        : ResourcesManifest!.GetAllAssetBundleName(asset.ToLowerInvariant())?.Select(LoadAssetBundleAndDependencies).FirstOrDefault(static bundle => bundle is not null);

    /// <summary>A bundle that couldn't be opened is remembered as null.</summary>
    bool FindOpen(string name, out Bundle? bundle) => permanent.TryGetValue(name, out bundle) || cache.TryGetValue(name, out bundle) || temporary.TryGetValue(name, out bundle);

    static string FileOf(ResourcesManifestData.AssetBundle record) =>
        record.IsNative ? Common.GetInitialFileFullName(record.AssetBundleNameWithVersion()) : Common.GetFileFullName(record.AssetBundleNameWithVersion());

    static void WarnOfMissing(string bundle, string needed) => Log.Warning(bundle + "'s Dependencie AssetBundle can't find. Name is " + needed + "!");

    /// <summary>Voices may lie in the packs of a store, which is where they are looked for first.</summary>
    static Bundle? FromStore(string name)
    {
        if (!EnableGoogleBundle || !BasicEntry.Ins.IsAndroidPlatform || !GoogleBundleExtension.IsPathValid(name)) return null;
        var bundle = GoogleBundleExtension.LoadAssetBundleFromPath(name);
        if (bundle is not null) return bundle;
        Log.Info("google_bundle_load error: " + name);
        YLog.Error("无法加载谷歌bundle文件，恢复成默认bundle加载方式");
        return null;
    }

    static void Close(Dictionary<string, Bundle?> set, bool withAssets)
    {
        foreach (var bundle in set.Values) bundle?.Unload(withAssets);
        set.Clear();
    }
}
