using Lumetto.Product;

namespace Lumetto.CodingTools;

/// <summary>
/// Changes scenes in two steps: first to a loading scene, then from there to the next one, while others follow the
/// progress or hold it up. One change at a time; requests made meanwhile are ignored.
/// </summary>
public class LoadSceneManager : Component
{
    /// <summary>While off, the loading scene waits before it begins to load, or before it gives way.</summary>
    public static bool IsCanLoadNextScene = true, IsCanShowNextScene = true;

    static readonly List<Action<float>> _loadProgress = [];
    static string _sceneName = "";
    static SceneMode _loadSceneMode;
    static bool _isLoadLoading;

    public static string? LoadingName { get; private set; }

    /// <summary>Over as soon as the loading scene is gone, also when another scene took its place before it could do its part.</summary>
    public static bool IsLoading => _isLoadLoading && (Scenes.IsChanging || Scenes.Find(LoadingName!) is not null);

    /// <summary>Listens to the progress of one change, from 0 to 1.</summary>
    public static void OnProgress(Action<float> listener) => _loadProgress.Add(listener);

    public static void LoadScene(string sceneName, string loadingName = "Loading", bool sceneIsAssetBundle = true, bool loadingIsAssetBundle = true,
        SceneMode loadSceneMode = SceneMode.Single)
    {
        if (IsLoading) return;
        if (!Scenes.Has(loadingName))
        {
            Log.Error($"There is no loading scene {loadingName} on the way to {sceneName}");
            HomeFlow.GoHome();
            return;
        }
        (_isLoadLoading, _sceneName, LoadingName, _loadSceneMode) = (true, sceneName, loadingName, loadSceneMode);
        Scenes.Loaded -= SceneLoaded; // a loading scene that couldn't be read leaves it behind
        Scenes.Loaded += SceneLoaded;
        Scenes.Load(loadingName);
    }

    /// <summary>Takes away the loading scene, if the next one was loaded beside it.</summary>
    public static IEnumerator UnloadLoading()
    {
        if (LoadingName is { } name && Scenes.Count > 1 && Scenes.Find(name) is { } loading) yield return Scenes.Unload(loading);
        LoadingName = null;
    }

    static void SceneLoaded(Scene scene, SceneMode mode)
    {
        if (scene.Name != Path.GetFileNameWithoutExtension(LoadingName)) return;
        Scenes.Loaded -= SceneLoaded;
        new SceneObject("[LoadSceneManager]").Add<LoadSceneManager>();
    }

    protected override void OnStarted() => StartRoutine(StartLoadingScene());
    protected override void OnDestroyed() => _loadProgress.Clear();

    static IEnumerator StartLoadingScene()
    {
        while (!IsCanLoadNextScene) yield return null;
        var load = Scenes.LoadInBackground(_sceneName, _loadSceneMode);
        if (load is null)
        {
            _isLoadLoading = false;
            HomeFlow.GoHome();
            yield break;
        }
        load.AllowActivation = false;
        while (load.Progress < Scenes.HeldProgress || !IsCanShowNextScene)
        {
            Tell(load.Progress);
            yield return Wait.EndOfFrame;
        }
        Tell(1);
        load.AllowActivation = true;
        _isLoadLoading = false;
    }

    static void Tell(float progress)
    {
        foreach (var listener in _loadProgress.ToArray()) listener(progress);
    }
}
