using Lumetto.Product;

namespace Lumetto.CodingTools;

/// <summary>
/// Changes scenes in two steps: first to a loading scene, then from there to the next one, while others follow the
/// progress or hold it up. One change at a time; requests made meanwhile are ignored.
/// </summary>
public class LoadSceneManager : Component
{
    /// <summary>While off, the loading scene waits before it begins to load.</summary>
    public static bool IsCanLoadNextScene = true;

    /// <summary>While off, the loading scene waits before it gives way.</summary>
    public static bool IsCanShowNextScene = true;

    static readonly List<Action<float>> _loadProgress = [];
    static string _sceneName = "";
    static SceneMode _loadSceneMode;
    static bool _isLoadLoading, _sceneIsAssetBundle;

    /// <summary>Null unless the loading scene comes from a content catalogue.</summary>
    static ContentHandle<SceneInstance>? _loadingHandle;

    ContentHandle<SceneInstance>? next;
    bool isOver;

    public static string? LoadingName { get; private set; }

    /// <summary>Over as soon as the loading scene is gone, also when another scene took its place before it could do its part.</summary>
    public static bool IsLoading => _isLoadLoading && (Scenes.IsChanging || LoadingScene is not null);

    static Scene? LoadingScene => LoadingName is null ? null : Scenes.Find(NameOf(LoadingName));

    /// <summary>Listens to the progress of one change, from 0 to 1.</summary>
    public static void OnProgress(Action<float> listener) => _loadProgress.Add(listener);

    /// <param name="sceneName">The scene's name, or its key in a content catalogue. If it can't be loaded, the child is led home.</param>
    /// <param name="loadingName">The same for the loading scene.</param>
    /// <param name="sceneIsAssetBundle">The open catalogues are asked for it first. It counts as loaded when it is read, while others still have to be entered.</param>
    /// <param name="loadingIsAssetBundle">The catalogues are asked first for the loading scene.</param>
    /// <param name="loadSceneMode">Whether the loading scene goes. If it stays, <see cref="UnloadLoading"/> removes it.</param>
    public static void LoadScene(string sceneName, string loadingName = "Loading", bool sceneIsAssetBundle = true, bool loadingIsAssetBundle = true,
        SceneMode loadSceneMode = SceneMode.Single)
    {
        if (IsLoading) return;
        _isLoadLoading = true;
        _sceneName = sceneName;
        _sceneIsAssetBundle = sceneIsAssetBundle;
        LoadingName = loadingName;
        _loadSceneMode = loadSceneMode;
        Scenes.Loaded -= SceneLoaded; // still there if another change overtook the last one
        Scenes.Loaded += SceneLoaded;
        var loading = Load(loadingName, loadingIsAssetBundle);
        _loadingHandle = loadingIsAssetBundle ? loading : null;
        loading.Completed += _ =>
        {
            if (!loading.Succeeded && !Scenes.IsChanging) GiveUp($"There is no loading scene {loadingName} on the way to {sceneName}");
        };
    }

    /// <summary>Removes a loading scene that has stayed beside the next one.</summary>
    public static IEnumerator UnloadLoading()
    {
        if (_loadingHandle is { IsValid: true } handle)
        {
            yield return ContentCatalogManager.UnloadSceneAsync(handle);
            yield break;
        }
        var loading = LoadingScene;
        LoadingName = null;
        if (loading is not null) yield return Scenes.Unload(loading);
    }

    /// <summary>The child has turned back: the next scene isn't entered any more.</summary>
    internal static void CallOff()
    {
        _isLoadLoading = false;
        Scenes.Loaded -= SceneLoaded;
        if (SceneObject.First<LoadSceneManager>() is not { } changing) return;
        var next = changing.next;
        changing.Object.DestroyNow(); // it would report the cancelled scene as missing
        if (next is not null) ContentCatalogManager.UnloadSceneAsync(next);
    }

    protected override void OnStarted() => StartRoutine(StartLoadingScene());

    protected override void OnDestroyed()
    {
        if (!isOver) End();
    }

    static void SceneLoaded(Scene scene, SceneMode mode)
    {
        if (LoadingName is null || scene.Name != NameOf(LoadingName)) return;
        Scenes.Loaded -= SceneLoaded;
        new SceneObject("[LoadSceneManager]").Add<LoadSceneManager>();
    }

    static ContentHandle<SceneInstance> Load(string name, bool isAssetBundle, SceneMode mode = SceneMode.Single, bool activates = true) =>
        isAssetBundle ? ContentSystem.LoadScene(name, mode, activates) : ContentSystem.LoadSceneByName(name, mode, activates);

    /// <summary>A key of a content catalogue may have folders and an ending.</summary>
    static string NameOf(string key) => Path.GetFileNameWithoutExtension(key);

    /// <summary>From here on the next change may begin.</summary>
    void End()
    {
        isOver = true;
        _isLoadLoading = false;
        _loadProgress.Clear();
    }

    static void GiveUp(string reason)
    {
        _isLoadLoading = false;
        Road.GiveUp(reason);
    }

    /// <summary>For developers: where the time goes.</summary>
    static void Note(int step) => DebugBuild.LogError($"热更测试{step}----realtime:{Time.RealNow}");

    /// <summary>Who fails isn't asked again.</summary>
    static void Tell(float progress)
    {
        foreach (var listener in _loadProgress.ToArray())
        {
            try
            {
                listener(progress);
            }
            catch (Exception error)
            {
                Log.Exception(error);
                _loadProgress.Remove(listener);
            }
        }
    }

    IEnumerator StartLoadingScene()
    {
        Note(1);
        var unloading = AssetStore.UnloadUnused();
        Note(2);
        yield return unloading;
        while (!IsCanLoadNextScene) yield return null;
        Note(3);
        next = Load(_sceneName, _sceneIsAssetBundle, _loadSceneMode, activates: false);
        while (!next.IsDone || next.Succeeded && !IsCanShowNextScene)
        {
            Tell(_sceneIsAssetBundle ? next.Progress : Math.Min(next.Progress, Scenes.HeldProgress));
            yield return Wait.EndOfFrame;
        }
        if (next.Result is not { } scene)
        {
            GiveUp($"Scene {_sceneName} can't be had");
            yield break;
        }
        Note(4);
        Tell(1);
        Object.Keep();
        bool isAssetBundle = _sceneIsAssetBundle;
        End(); // first: the scene may lead on as it is made
        yield return scene.Activate();
        Note(5);
        Object.Destroy();
        if (scene.Scene is { } entered)
        {
            if (isAssetBundle) Scenes.Active = entered;
        }
        else if (!Scenes.IsChanging && ReferenceEquals(Scenes.Active, LoadingScene)) GiveUp($"Scene {_sceneName} can't be entered");
    }
}
