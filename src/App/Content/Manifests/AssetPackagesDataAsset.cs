namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The manifest of packages as an asset instead of a file.</summary>
public sealed class AssetPackagesDataAsset : Asset
{
    public PackageData[] Contents = [];
    public string MD5 = "";

    [Serializable]
    public sealed class PackageData
    {
        public ResourcesPackagesData.AssetData[] AssetDataContents = [];
        public bool IsExternalPackage;
        public string PackageName = "";
    }
}
