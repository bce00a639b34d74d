using Lumetto.CodingTools;

namespace Lumetto.zorblyV2;

/// <summary>For scripts that change scenes by a loading scene on their own. It holds one bundle for them.</summary>
public static class LoadSceneManager
{
    static Action<float>? _loadProgress;

    public static string? _subpackageName;
    public static GameInfo _gameInfo = new();
    public static Bundle? SceneAssetBundle { get; set; }

    /// <summary>Calls once when the next scene has loaded, if it is the one with that name or path.</summary>
    public static void AddListener(string loadingName, Action action)
    {
        Scenes.Loaded += OnLoaded;

        void OnLoaded(Scene scene, SceneMode mode)
        {
            Scenes.Loaded -= OnLoaded;
            if (!string.IsNullOrEmpty(loadingName) && Path.GetFileNameWithoutExtension(loadingName) == scene.Name) action();
        }
    }

    public static void RegisterProgress(Action<float> callback) => _loadProgress += callback;
    public static void UnRegisterProgress(Action<float> callback) => _loadProgress -= callback;
    public static void ProgressUpdate(float p) => _loadProgress.Tell(p);

    public static void LoadAssetBundleFromFile(string path, Action<Bundle?> callback) => SubpackageLoading.LoadAssetBundleFromFile(path, callback);

    public static void Unload(bool unloadAllLoadedObject)
    {
        if (SceneAssetBundle == null) return;
        DebugHelper.Log("卸载场景ab: unloadAllLoadedObject" + unloadAllLoadedObject);
        SceneAssetBundle.Unload(unloadAllLoadedObject);
    }
}
