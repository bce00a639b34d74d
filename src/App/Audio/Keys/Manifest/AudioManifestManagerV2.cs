using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Yiro;

/// <summary>Keeps the manifest of sounds, which is read when the first one is looked for.</summary>
public class AudioManifestManagerV2 : LazyEasyAccess<AudioManifestManagerV2>
{
    public AudioManifestV2? Mainfest { get; private set; }

    /// <summary>The list of bundles from which it was read, if there was one.</summary>
    ResourcesManifest? source;

    static ResourcesManifest? Bundles => AssetBundleManager.AssetBundleManager.Ins is { IsReady: true } manager ? manager.ResourcesManifest : null;

    /// <summary>Reads the built-in sounds, then those of bundles.</summary>
    public void LoadAudioManifest()
    {
        source = Bundles;
        var manifest = new AudioManifestV2();
        foreach (var (name, assets) in PackedSounds.Read()) manifest.Add(name, assets);
        foreach (var (name, bundle) in source?.Data.AssetBundles ?? []) manifest.Add(name, bundle.Assets);
        Mainfest = manifest.ManifestDataList.Count > 0 ? manifest : null;
    }

    /// <summary>The path of a sound's asset, or null.</summary>
    /// <param name="orShared">If the game has no such bundle, the one that belongs to no game will do.</param>
    public string? GetFilePath(string? codeName, string bundleName, string fileName, string? lang, bool orShared = false)
    {
        // Bundles are listed after the start, and anew when some were downloaded.
        if (Mainfest is null || source != Bundles) LoadAudioManifest();
        if (Mainfest is null)
        {
            Log.Error("读取AudioManifest失败. 可能是:\n1. 过早执行加载行为.\n2. AssetBundleManager有问题导致无法读取到有效数据.");
            return null;
        }
        codeName = Lower(codeName);
        bundleName = bundleName.ToLowerInvariant();
        fileName = fileName.ToLowerInvariant();
        lang = Lower(lang);
        if (Mainfest.Find(codeName, bundleName, orShared) is not { } bundle)
        {
            Log.Error(Mainfest.GetManifestByCodeName(codeName) is null ? "没有找到相关的ManifestData, CodeName: " + codeName
                : "没有在名为" + codeName + "的manifest中找到相关bundle: " + bundleName);
            return null;
        }
        var files = bundle.IsLocalized ? bundle.LocalizedFiles!.GetValueOrDefault(lang ?? "") : bundle.Files;
        if (files is null) Log.Info($"在bundle\"{bundleName}\"没有找到相关语言\"{lang}\"配置.");
        else if (files.TryGetValue(fileName, out string? path)) return path;
        else Log.Info($"在bundle\"{bundleName}\"没有找到名为：\"{fileName}\"的文件.");
        return null;
    }

    /// <summary>Bundles are named in lower case, and those of no game have null.</summary>
    internal static string? Lower(string? name) => string.IsNullOrEmpty(name) ? null : name.ToLowerInvariant();
}
