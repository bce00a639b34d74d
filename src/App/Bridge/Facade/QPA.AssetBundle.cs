/*
 * Offers scripts the content of asset bundles by forwarding to AssetBundleManagerQuapi with
 * compiled calls. It keeps no state: which bundles are loaded is the manager's affair, and so are
 * the defaults for flags that a shorter overload leaves out.
 */
using Lumetto.Yiro.AssetBundleManager;

public static partial class QPA
{
    /// <summary>Content from bundles.</summary>
    public static class AssetBundle
    {
        public static bool IsReady() => AssetBundleManagerQuapi.IsReady();

        /// <summary>
        /// T can't be inferred from the arguments, so callers have to name it, and it must be an
        /// EngineObject. The result may be null and needs a check before use.
        /// </summary>
        public static T? LoadAsset<T>(string asset) where T : EngineObject => AssetBundleManagerQuapi.LoadAsset<T>(asset);
        public static T? LoadAsset<T>(string asset, bool unloadAssetBundle) where T : EngineObject => AssetBundleManagerQuapi.LoadAsset<T>(asset, unloadAssetBundle);
        public static T? LoadAsset<T>(string asset, bool unloadAssetBundle, bool unloadAllLoadedObjects) where T : EngineObject =>
            AssetBundleManagerQuapi.LoadAsset<T>(asset, unloadAssetBundle, unloadAllLoadedObjects);

        /// <summary>
        /// The load itself may be null, so check it before waiting for it.
        /// </summary>
        public static AssetLoad<T>? LoadAssetAsync<T>(string asset) where T : EngineObject => AssetBundleManagerQuapi.LoadAssetAsync<T>(asset);
        public static AssetLoad<T>? LoadAssetAsync<T>(string asset, bool unloadAssetBundle) where T : EngineObject => AssetBundleManagerQuapi.LoadAssetAsync<T>(asset, unloadAssetBundle);
        public static AssetLoad<T>? LoadAssetAsync<T>(string asset, bool unloadAssetBundle, bool unloadAllLoadedObjects) where T : EngineObject =>
            AssetBundleManagerQuapi.LoadAssetAsync<T>(asset, unloadAssetBundle, unloadAllLoadedObjects);

        public static bool CheckBundleExists(string assetBundleName) => AssetBundleManagerQuapi.CheckBundleExists(assetBundleName);
        public static bool CheckPackageExists(string packageName) => AssetBundleManagerQuapi.CheckPackageExists(packageName);
        /// <summary>
        /// Copies the names into a new collection before the manager sees them. The sequence is
        /// therefore run through here, and a null sequence throws here.
        /// </summary>
        public static bool CheckPackageExists(IEnumerable<string> packageNames) => AssetBundleManagerQuapi.CheckPackageExists([.. packageNames]);
        public static bool IsAssetExists(string asset) => AssetBundleManagerQuapi.IsAssetExists(asset);
        /// <summary>
        /// Null is a possible answer beside an empty array, so check before looping.
        /// </summary>
        public static string[]? FindAllAssetNames(string assetBundleName) => AssetBundleManagerQuapi.FindAllAssetNames(assetBundleName);
        public static string[]? FindAllAssetBundleNameByAsset(string asset) => AssetBundleManagerQuapi.FindAllAssetBundleNameByAsset(asset);

        public static void UnloadAllAssetBundle(bool unloadAllLoadedObjects) => AssetBundleManagerQuapi.UnloadAllAssetBundle(unloadAllLoadedObjects);
        public static void UnloadAssetBundleCache(bool unloadAllLoadedObjects) => AssetBundleManagerQuapi.UnloadAssetBundleCache(unloadAllLoadedObjects);
        /// <summary>
        /// The flag is passed on unchanged in all three unloading methods; there is no overload
        /// that chooses it for the caller.
        /// </summary>
        public static void UnloadAssetBundle(string assetBundleName, bool unloadAllLoadedObjects) => AssetBundleManagerQuapi.UnloadAssetBundle(assetBundleName, unloadAllLoadedObjects);
    }
}
