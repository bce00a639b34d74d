namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The file that lists the parts of the app that can be downloaded. Its field names are the file's.</summary>
public sealed class PackageJsonData
{
    public SubPkgData[] SubPkgDatas = [];

    [Serializable]
    public sealed class SubPkgData
    {
        public string iconPath = "", name = "", timestamp = "", subpkgPath = "";
    }
}
