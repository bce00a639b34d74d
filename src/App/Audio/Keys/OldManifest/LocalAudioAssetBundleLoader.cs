namespace Lumetto.Yiro;

/// <summary>Loads "am://" keys from the bundles of the older manifest, which stay open until they are unloaded.</summary>
public class LocalAudioAssetBundleLoader(string? codeName) : IAudioLoader, IAudioUnload
{
    /// <summary>
    /// The sub data is the one that first opened the bundle. Unload finds the group's name through
    /// it, so a file shared by several groups is closed under that group's name.
    /// </summary>
    public sealed record CachedAudioAssetBundle(AudioABConfigSubData subData, Bundle assetBundle);

    readonly string? _codeName = codeName;
    readonly List<CachedAudioAssetBundle> _cachedAssetBundles = [];

    public LocalAudioAssetBundleLoader() : this(null) { }

    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => Load(key, AudioMaster.LocalizedKey?.GetKey());

    public AudioClip? Load(string? key, string? lang)
    {
        if (!AMProtocolUtil.CheckKey(key)) return null;
        // Both steps log their own failures, so null is passed on without another message.
        if (GetConfigSubDataByProtocol(key, lang, out string? baseUrl, out string? bundleName, out string? fileName, out bool isLocalizedData) is not { } subData
            || Open(subData, baseUrl) is not { } bundle) return null;
        var clip = bundle.Load<AudioClip>(fileName!);
        if (clip == null)
            Log.Error($"AssetBundle: {bundleName}{(isLocalizedData ? $"中并没有找到{lang}语言的" : "中并没有找到")}名为: {fileName}的音频资源");
        return clip;
    }

    public void Load(string? key, Action<AudioClip?> onComplete) => throw new NotSupportedException("This is not a async loader!");
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => throw new NotSupportedException("This is not a async loader!");

    /// <summary>Finds the bundle of a key. Groups without languages have one for all.</summary>
    public AudioABConfigSubData? GetConfigSubDataByProtocol(
        string key, string? lang, out string? baseUrl, out string? bundleName, out string? fileName, out bool isLocalizedData)
    {
        (baseUrl, isLocalizedData) = (null, false);
        if (!AMProtocolUtil.TryResolveProtocol(key, out string? codeName, out bundleName, out fileName))
        {
            Log.Error("检测到不合法的key");
            return null;
        }
        // A code name in the key goes before the one given to the constructor. Without a manifest
        // manager the key fails here too, with the same message as for an unknown group.
        if (AudioMaster.ManifestManager?.GetConfigData(bundleName, codeName ?? _codeName, out baseUrl) is not { } group)
        {
            Log.Error("找不到名为:" + bundleName + "的音频配置组");
            return null;
        }
        isLocalizedData = group.isLocalizedData;
        var subData = isLocalizedData ? group.GetSubDataByKey(lang) : group.subDataList.FirstOrDefault();
        if (subData is null) Log.Error($"找不到音频配置组:{bundleName}下名为:{lang}的subData");
        return subData;
    }

    public void Unload(string name) => Unload([name]);

    /// <summary>Closes the bundles of these groups. Clips from them can still be heard.</summary>
    public void Unload(IEnumerable<string> names)
    {
        // Runs backwards, because RemoveAt moves the later entries down and a forward loop would
        // skip the one after each removed bundle.
        for (int i = _cachedAssetBundles.Count - 1; i >= 0; i--)
        {
            var cached = _cachedAssetBundles[i];
            if (AudioMaster.ManifestManager?.GetConfigDataBySubData(cached.subData)?.name is not { } group
                || !names.Contains(group, StringComparer.OrdinalIgnoreCase)) continue;
            cached.assetBundle.Unload(withAssets: false);
            _cachedAssetBundles.RemoveAt(i);
            Log.Info("已卸载AssetBundle:" + group);
        }
    }

    public void UnloadAll() => UnloadAllAssetBundles();

    public void UnloadAllAssetBundles()
    {
        foreach (var cached in _cachedAssetBundles) cached.assetBundle.Unload(withAssets: false);
        _cachedAssetBundles.Clear();
    }

    /// <summary>Groups may share a file, which is opened once.</summary>
    Bundle? Open(AudioABConfigSubData subData, string? baseUrl)
    {
        if (_cachedAssetBundles.Find(cached => cached.subData.assetBundleUrl == subData.assetBundleUrl) is { } open) return open.assetBundle;
        string path = AudioAssetBundleUtil.GetABPath(baseUrl, subData.assetBundleUrl ?? "");
        var bundle = Bundle.Load(path);
        if (bundle == null)
        {
            Log.Error("无法加载路径为: " + path + "的AssetBundle");
            Log.Error("没有对应的AssetBundle被找到: " + subData.assetBundleUrl);
            return null;
        }
        // Only a bundle that did open is kept, so a failed one is tried again by the next key that
        // needs it.
        _cachedAssetBundles.Add(new(subData, bundle));
        return bundle;
    }
}
