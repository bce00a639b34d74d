using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.CodingTools;

/// <summary>What scripts ask about bundles before they download them.</summary>
public class DownLoadModel : Component
{
    public const string MiddleUrl = "Public/Vaultfile/zorbly/", AddressableMiddleUrl = "", Root = "AssetBundle/", Platform = "Android/";

    public static string PersistentDataPath => Common.PATH + "/";
    public static Dictionary<string, ResourcesManifestData.AssetBundle> AssetBundles => AssetBundleManager.Ins!.ResourcesManifest!.Data.AssetBundles;
    public static Dictionary<string, ResourcesManifestData.Scene> Scenes => AssetBundleManager.Ins!.ResourcesManifest!.Data.Scenes;
    public static Dictionary<string, ResourcesPackagesData.Package> Packages => AssetBundleManager.Ins!.ResourcesPackages!.Data.Packages;

    public static string GetAssetBunldeSavePath(ResourcesManifestData.AssetBundle assetBundle) => PersistentDataPath + assetBundle.AssetBundleNameWithVersion();
    public static string GetAssetBunldeSavePath(string assetBundleName) => GetAssetBunldeSavePath(AssetBundles[assetBundleName]);
    public static bool IsLocalResources(string assetBundleName) => AssetBundles[assetBundleName].IsNative;

    /// <summary>It came with the app, or is on the device as the manifest describes it.</summary>
    public static bool isExistAssetBundle(string assetBundleName) =>
        AssetBundles.TryGetValue(assetBundleName, out var bundle)
        && (bundle.IsNative || File.Exists(GetAssetBunldeSavePath(bundle)) && FileHelper.GetMd5(GetAssetBunldeSavePath(bundle)) == bundle.Md5);

    public static bool isExistAssetBundlePackage(string packageName) => Packages[packageName].AssetsAndBundles.Values.All(static entry => isExistAssetBundle(entry.Name));
}
