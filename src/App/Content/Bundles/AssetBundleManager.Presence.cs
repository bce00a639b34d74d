/*
 * Answers from the loaded lists and from a look at the disk, without opening a bundle. EndLaunch
 * sets both lists before IsReady, so testing IsReady first is what allows the unchecked use of
 * them; a relaunch turns the answers to null or false until it ends.
 */
namespace Lumetto.Yiro.AssetBundleManager;

// What is there. Before the launch has ended well, nothing is.
public partial class AssetBundleManager
{
    public string? FindAssetBundleNameByScene(string scene_name) => IsReady ? ResourcesManifest!.GetAssetBundleNameBySceneLevelName(scene_name) : null;
    public string[]? FindAllAssetBundleNameByAsset(string asset) => IsReady ? ResourcesManifest!.GetAllAssetBundleName(asset) : null;

    [Obsolete("Ask ResourcesPackages")]
    public List<string>? FindAllAssetBundleFilesNameByPackage(string packName) => IsReady ? ResourcesPackages!.FindAssetBundles(packName, ResourcesManifest!) : null;

    /// <summary>
    /// A native record counts without a look at the disk; any other needs its versioned file.
    /// </summary>
    public bool IsExist(string? assetbundlename) =>
        IsReady && ResourcesManifest!.Find(assetbundlename) is { } record
        && (record.IsNative || File.Exists(Common.GetFileFullName(record.AssetBundleNameWithVersion())));

    public bool IsAssetExist(string asset) => FindAllAssetBundleNameByAsset(asset)?.Any(IsExist) == true;
    public bool IsSceneExist(string scene_name) => FindAssetBundleNameByScene(scene_name) is not null;

    /// <summary>Nothing of the package is missing. True also for an unknown package.</summary>
    public bool IsExistPackage(string? packageName) =>
        IsReady && !string.IsNullOrEmpty(packageName) && ResourcesPackages!.FindDownloadFullNames(packageName, ResourcesManifest).TrueForAll(static file => File.Exists(Common.GetFileFullName(file.Name)));
    /// <summary>
    /// Once ready, an empty sequence gives true, but one empty name among others gives false.
    /// </summary>
    public bool IsExistPackage(IEnumerable<string> packageNames) => IsReady && packageNames.All(IsExistPackage);
}
