/// <summary>Holds one bundle at a time for the app layer.</summary>
public class AssetBundleLoader : Component
{
    static AssetBundleLoader? main;
    static Bundle? assetBundle;

    /// <summary>The file of the next bundle.</summary>
    public static string? loadPath;

    /// <summary>For tests: the next bundle lies among the built-in resources, under its name.</summary>
    public static bool isTest;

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
        Log.Info(isTest + "-----LoadAssetBundle-----" + name);
        assetBundle = isTest ? Resources.Load<TextAsset>("Android/" + name) is { } file ? Bundle.Load(file.Bytes) : null : GetAssetBundle();
        completeAction?.Invoke();
    }

    public Bundle? GetAssetBundle() => loadPath is null ? null : GetAssetBundle(loadPath);
    public static Bundle? GetAssetBundle(string path) => File.Exists(path) ? Bundle.Load(path) : null;

    /// <summary>Every edition decides by <see cref="isTest"/> alone.</summary>
    public void GetIsTest() { }

    public static T? Load<T>(string name) where T : EngineObject => Load<T>(name, assetBundle);

    public static T? Load<T>(string name, Bundle? bundle) where T : EngineObject
    {
        if (bundle != null) return bundle.Load<T>(name);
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
