/*
 * Reads older manifests into a list and searches their groups by name. The constructor loads the
 * default one from the streaming folder, and LoadManifest appends further ones; a failed read adds
 * nothing. LoadFromLocalPath also fills in the folder and the groups' prefix, which GetConfigData
 * relies on.
 */
namespace Lumetto.Yiro;

/// <summary>Knows the bundles of all older manifests that were read.</summary>
public class AudioManifestManagerOld
{
    readonly List<AudioManifest> manifestList = [];
    IAudioManifestLoader? _loader;

    public AudioManifestManagerOld() =>
        LoadManifest(PathUtil.Build(Folders.Streaming, AudioAssetBundleUtil.DEFAULT_ROOT, AudioAssetBundleUtil.AUDIO_MANIFEST_FILE_NAME));

    public void LoadManifest(string path)
    {
        // Assemblies are searched once; later manifests reuse the loader.
        _loader ??= FindLoader();
        if (LoadFromLocalPath(path, _loader) is { } manifest) manifestList.Add(manifest);
    }

    public static AudioManifest? LoadFromLocalPath(string path, IAudioManifestLoader loader)
    {
        if (loader.Load(path) is not { Length: > 0 } bytes)
        {
            Log.Info("无法读取到有效的audio manifest v1内容。");
            return null;
        }
        AudioManifest? manifest = null;
        try { manifest = LmJson.Deserialize(new TextAsset(bytes).Text)?.To<AudioManifest>(); }
        catch (Exception error) { Log.Exception(error); }
        // A parse error ends here too, with manifest still null. Refusing an empty list guarantees
        // a dataList for the searches below.
        if (manifest is not { dataList.Count: > 0 })
        {
            Log.Error("读取到的manifest不是有效的json字符串");
            return null;
        }
        int end = path.LastIndexOf('/');
        manifest.baseUrl = end > 0 ? path[..end] : path;
        manifest.Optimize();
        return manifest;
    }

    /// <summary>The first group of that name, in the manifest of that code name if one is given.</summary>
    public AudioABConfigData? GetConfigData(string name, string? prefix, out string? baseUrl, bool ignoreCase = true)
    {
        var comparison = ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        foreach (var manifest in manifestList)
        {
            // Set before the groups are compared, so a hit returns with its own manifest's folder.
            // Manifests are searched in the order they were loaded.
            baseUrl = manifest.baseUrl;
            foreach (var data in manifest.dataList!)
                if ((string.IsNullOrEmpty(prefix) || string.Equals(data.prefix, prefix, comparison)) && string.Equals(data.name, name, comparison)) return data;
        }
        Log.Error("找不到合适的AudioABConfigData by name: " + name);
        baseUrl = null;
        return null;
    }

    /// <summary>
    /// Compares by reference, so a copy with equal values gives null.
    /// </summary>
    public AudioABConfigData? GetConfigDataBySubData(AudioABConfigSubData subData) =>
        manifestList.SelectMany(static manifest => manifest.dataList!).FirstOrDefault(data => data.subDataList.Contains(subData));

    /// <summary>A reader made for this app goes before the plain one.</summary>
    static IAudioManifestLoader FindLoader()
    {
        var found = ReflectionUtil.FindSubTypesInAllAssemblies<IAudioManifestLoader>().Find(static type => type != typeof(DefaultAudioManifestLoader));
        // The chosen type needs a public constructor without parameters, or CreateInstance throws.
        return (IAudioManifestLoader)Activator.CreateInstance(found ?? typeof(DefaultAudioManifestLoader))!;
    }
}
