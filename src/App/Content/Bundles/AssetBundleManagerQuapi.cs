/*
 * Forwards each call to whatever AssetBundleManager.Ins holds at that moment, keeping no state of
 * its own. Calls made before a manager exists don't throw: loads and name lookups give null,
 * checks give false and unloads do nothing. A null or false therefore doesn't tell a missing
 * manager from missing content.
 */
namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The bundle manager as scripts reach it, by name. Without a manager there is nothing to be had.</summary>
public static class AssetBundleManagerQuapi
{
    /// <summary>
    /// Read anew on every call, so a manager that is created or replaced later is picked up.
    /// </summary>
    static AssetBundleManager? Manager => AssetBundleManager.Ins;

    public static bool IsReady() => Manager is { IsReady: true };

    /// <summary>
    /// The shorter forms fill in true for both flags, so pass false explicitly to keep the bundle.
    /// </summary>
    public static T? LoadAsset<T>(string asset) where T : EngineObject => LoadAsset<T>(asset, true, true);
    public static T? LoadAsset<T>(string asset, bool unloadAssetBundle) where T : EngineObject => LoadAsset<T>(asset, unloadAssetBundle, true);
    public static T? LoadAsset<T>(string asset, bool unloadAssetBundle, bool unloadAllLoadedObjects) where T : EngineObject =>
        Manager?.LoadAsset<T>(asset, unloadAssetBundle, unloadAllLoadedObjects);

    public static AssetLoad<T>? LoadAssetAsync<T>(string asset) where T : EngineObject => Manager?.LoadAssetAsync<T>(asset);
    public static AssetLoad<T>? LoadAssetAsync<T>(string asset, bool unloadAssetBundle) where T : EngineObject => Manager?.LoadAssetAsync<T>(asset);
    public static AssetLoad<T>? LoadAssetAsync<T>(string asset, bool unloadAssetBundle, bool unloadAllLoadedObjects) where T : EngineObject => Manager?.LoadAssetAsync<T>(asset);

    /// <summary>
    /// Comparing with true turns the null of a missing manager into false.
    /// </summary>
    public static bool CheckBundleExists(string assetBundleName) => Manager?.IsExist(assetBundleName) == true;
    public static bool CheckPackageExists(string packageName) => Manager?.IsExistPackage(packageName) == true;
    /// <summary>
    /// The names are enumerated only if there is a manager.
    /// </summary>
    public static bool CheckPackageExists(IEnumerable<string> packageNames) => Manager?.IsExistPackage([.. packageNames]) == true;
    public static bool IsAssetExists(string asset) => Manager?.IsAssetExist(asset) == true;
    /// <summary>
    /// Check for null before looping: without a manager there isn't even an empty array.
    /// </summary>
    public static string[]? FindAllAssetNames(string assetBundleName) => Manager?.FindAllAssetNames(assetBundleName);
    public static string[]? FindAllAssetBundleNameByAsset(string asset) => Manager?.FindAllAssetBundleNameByAsset(asset);

    public static void UnloadAllAssetBundle(bool unloadAllLoadedObjects) => Manager?.UnloadAllAssetBundle(unloadAllLoadedObjects);
    public static void UnloadAssetBundleCache(bool unloadAllLoadedObjects) => Manager?.UnloadAssetBundleCache(unloadAllLoadedObjects);
    public static void UnloadAssetBundle(string assetBundleName, bool unloadAllLoadedObjects) => Manager?.UnloadAssetBundle(assetBundleName, unloadAllLoadedObjects);
}
