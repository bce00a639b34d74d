namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The file that groups bundles, assets, scenes and plain files into what is downloaded together. Its field names are the file's.</summary>
public class ResourcesPackagesData
{
    public Dictionary<string, Package> Packages = [];

    /// <inheritdoc cref="ResourcesManifestData.FillGaps"/>
    internal bool FillGaps()
    {
        Packages = WithoutGaps(Packages);
        foreach (var package in Packages.Values) package.AssetsAndBundles = WithoutGaps(package.AssetsAndBundles);
        return Packages.Values.All(static package => package.AssetsAndBundles.Values.All(static entry => entry.Name is not null));
    }

    internal static Dictionary<string, T> WithoutGaps<T>(Dictionary<string, T>? records) where T : class
    {
        if (records is null) return [];
        foreach (var (name, record) in records)
            if (record is null) records.Remove(name);
        return records;
    }

    public class Package
    {
        public string Name = "";
        public Dictionary<string, AssetData> AssetsAndBundles = [];
        public bool IsExternalPackage;
    }

    /// <summary>A bundle, or what makes its bundle needed.</summary>
    [Serializable]
    public class AssetData
    {
        public string Name = "";
        public bool IsAssetBundle, IsScene;
        public emPackAssetType AssetType;
        public long Size;
    }
}
