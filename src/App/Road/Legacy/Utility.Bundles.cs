using Lumetto.Yiro;

// Single bundles from files.
public partial class Utility
{
    public static Bundle? CreateAssetBundleFromFile(string path) => File.Exists(path) ? Bundle.Load(path) : null;

    /// <summary>Reads in the background. A file that is missing or can't be read gives none.</summary>
    public static void CreateAssetBundleFromFile(string path, Action<Bundle?> action) => SubpackageLoading.LoadAssetBundleFromFile(path, action);

    public static void CreateAssetBundleFromMemory(byte[] binary, Action<AssetLoad<Bundle>?> action) =>
        GlobalSceneObject.Present.InvokeWaitForYieldInstruction(action, Bundle.LoadInBackground(binary));
}
