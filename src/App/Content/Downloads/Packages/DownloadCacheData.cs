namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The file that lists downloaded bundles. Its field names are the file's.</summary>
public sealed class DownloadCacheData
{
    public Dictionary<string, AssetBundle> AssetBundles = [];

    [Serializable]
    public sealed class AssetBundle
    {
        public string AssetBundleName = "", Hash = "";
    }
}
