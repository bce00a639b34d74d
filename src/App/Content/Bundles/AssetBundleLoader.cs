/// <summary>Holds one bundle at a time for the app layer.</summary>
public class AssetBundleLoader : Component
{
    static AssetBundleLoader? main;
    static Bundle? assetBundle;

    /// <summary>The file of the next bundle.</summary>
    public static string? loadPath;

    public static AssetBundleLoader Main
    {
        get
        {
            if (main == null) main = new SceneObject(nameof(AssetBundleLoader)).Add<AssetBundleLoader>();
            return main;
        }
    }

    /// <summary>The bundle held before isn't unloaded.</summary>
    public void LoadAssetBundle(string name, Action? completeAction = null)
    {
        Log.Info("False-----LoadAssetBundle-----" + name);
        assetBundle = File.Exists(loadPath) ? Bundle.Load(loadPath) : null;
        completeAction?.Invoke();
    }

    public static T? Load<T>(string name) where T : EngineObject
    {
        if (assetBundle != null) return assetBundle.Load<T>(name);
        Log.Error("找不到Assetbundle");
        return null;
    }

    /// <summary>With everything that came from it.</summary>
    public static void Unload()
    {
        if (assetBundle != null) assetBundle.Unload(withAssets: true);
        assetBundle = null;
    }
}
