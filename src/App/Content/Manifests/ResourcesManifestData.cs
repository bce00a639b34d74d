namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The file that lists all bundles and what they hold. Its field names are the file's.</summary>
public class ResourcesManifestData
{
    public int Version;
    public Dictionary<string, AssetBundle> AssetBundles = [];

    /// <summary>By the name under which a scene is loaded.</summary>
    public Dictionary<string, Scene> Scenes = [];

    /// <summary>Lists that the file gives as null are empty, and records that it gives as null aren't there.</summary>
    /// <returns>False if it lacks a name, which nothing can stand in for.</returns>
    internal bool FillGaps()
    {
        AssetBundles = ResourcesPackagesData.WithoutGaps(AssetBundles);
        Scenes = ResourcesPackagesData.WithoutGaps(Scenes);
        foreach (var bundle in AssetBundles.Values)
        {
            bundle.Assets ??= [];
            bundle.Scenes ??= [];
            bundle.Dependencies ??= [];
        }
        return !AssetBundles.Values.SelectMany(static bundle => (string?[])[bundle.AssetBundleName, .. bundle.Assets, .. bundle.Scenes, .. bundle.Dependencies])
            .Concat(Scenes.Values.Select(static scene => scene.ScenePath)).Contains(null);
    }

    [Serializable]
    public class AssetBundle
    {
        public string AssetBundleName = "";

        /// <summary>Paths in lower case.</summary>
        public List<string> Assets = [];
        public List<string> Scenes = [];

        /// <summary>All bundles that must be open before this one.</summary>
        public List<string> Dependencies = [];
        public bool IsExternalBundle;
        public string? HashCode;

        /// <summary>Part of the file's name.</summary>
        public int VersionCode;

        /// <summary>In bytes, like the next one.</summary>
        public long Size;
        public long CompressSize;
        public bool IsCompress;

        /// <summary>It came with the app; others lie in the writable folder.</summary>
        public bool IsNative;

        /// <summary>Once open it stays so.</summary>
        public bool IsPermanent;
        public string? Md5;
        public string? Crc32Value;

        public string AssetBundleNameWithVersion() => FormattableString.Invariant($"{AssetBundleName}_{VersionCode}");
    }

    [Serializable]
    public class Scene
    {
        public string SceneLevelName = "";
        public string ScenePath = "";
        public bool IsExternalScene;
    }
}
