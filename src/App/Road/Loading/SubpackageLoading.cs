using IOSPacker;
using Lumetto;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.zorblyV2;
using LoadSceneManager = Lumetto.CodingTools.LoadSceneManager;

/// <summary>
/// The heart of the loading scenes: on the way into a game it opens the game's bundle and enters its first scene, on the
/// way back it enters home. A trip that fails at any point ends at home.
/// </summary>
public class SubpackageLoading : Component
{
    const string home = "凌风车手_欢迎界面", firstOfModule = "基础资源_初始场景", usualLoading = "TestLoading";
    const string laneRunner = "凌风车手", frogScene = "小青蛙";

    /// <summary>Where <see cref="car"/> leaves the picture, in its own units.</summary>
    const float wayOut = 360;

    /// <summary>Seconds of the real clock after which nobody believes in an answer any more.</summary>
    const float patience = 30;

    /// <summary>The game's name in the catalogue. Home writes it before it leaves.</summary>
    public static string? _subpackageName;

    /// <summary>The game comes from a content catalogue instead of a bundle; home sees to it.</summary>
    public static bool isContentCatalogBundle;

    /// <summary>The way leads home. Games set it, then load the loading scene that they came by.</summary>
    public static bool isBackMain;

    static AssetLoad<Bundle>? reading;
    static SceneLoad? calledOff;
    static string lastLoading = usualLoading;

    /// <summary>What drives on while something loads, and away when it is there.</summary>
    public Transform? car;

    PackerAssetBundleLoader? back;
    SceneLoad? load;
    bool isAsked;

    /// <summary>The scene at the end of the way.</summary>
    public static string? _sceneName { get; set; }
    public static string? _sceneAssetBundlePath { get; set; }

    /// <summary>The bundle of the game that is played.</summary>
    public static Bundle? SceneAssetBundle { get; set; }

    /// <summary>The child comes back, or has changed its mind.</summary>
    public bool IsHeadingHome { get; private set; }

    /// <summary>How much of the way is done, from 0 to 1.</summary>
    public float Progress => load is null ? isAsked ? 0.2f : 0 : load.Progress < Scenes.HeldProgress ? 0.4f : 1;

    /// <summary>Takes the child home from wherever it is, by the loading scene that it came by.</summary>
    public static void ReturnHome()
    {
        if (Scenes.Has(lastLoading))
        {
            isBackMain = true;
            Scenes.Load(lastLoading);
            return;
        }
        Forget();
        HomeFlow.GoHome();
    }

    public static void Unload(bool unloadAllLoadedObject)
    {
        if (SceneAssetBundle == null) return;
        calledOff?.EndReading();
        calledOff = null;
        DebugHelper.Log("卸载场景ab: unloadAllLoadedObject" + unloadAllLoadedObject);
        SceneAssetBundle.Unload(unloadAllLoadedObject);
    }

    public static void BackMain()
    {
        Scenes.Load(usualLoading);
        _sceneName = "TestScene";
    }

    /// <summary>Reads in the background. A missing or damaged file gives none.</summary>
    public static void LoadAssetBundleFromFile(string path, Action<Bundle?> callback)
    {
        if (reading is { IsDone: false })
        {
            // Nobody may want that one any more, but it could be the same bundle, which can't be open twice.
            reading.Completed += _ => LoadAssetBundleFromFile(path, callback);
            return;
        }
        var load = reading = Bundle.LoadInBackground(path);
        load.Completed += _ => callback(load.Asset);
    }

    /// <summary>The same as a routine.</summary>
    public IEnumerator LoadAssetBundle(string path, Action<Bundle?> callback)
    {
        bool isHere = false;
        LoadAssetBundleFromFile(path, bundle =>
        {
            isHere = true;
            callback(bundle);
        });
        while (!isHere) yield return null;
    }

    /// <param name="name">Of the game, unless it is named already.</param>
    public void Loading(string name) => this.InvokeWaitForSeconds(() =>
    {
        if (!string.IsNullOrEmpty(name)) _subpackageName = name;
        if (Find(_subpackageName) is not { } game)
        {
            GiveUp($"The catalogue has no game {_subpackageName}");
            return;
        }
        _sceneName = game.extra;
        _sceneAssetBundlePath = Path.Combine(Folders.Streaming, "app/AssetBundle", "Android", game.name + game.category);
        DebugBuild.Log(_sceneName + "----LoadSubpackage2---StartLoad-----" + _sceneAssetBundlePath);
        isAsked = true;
        Unload(false); // for the same reason as there
        LoadAssetBundleFromFile(_sceneAssetBundlePath, BundleReady);
        this.InvokeWaitForSeconds(() => { if (load is null) GiveUp($"{_sceneAssetBundlePath} doesn't come"); }, patience, ignoreTimeScale: true);
    }, 0.2f);

    public IEnumerator StartLoadingScene()
    {
        float start = Time.RealNow;
        load = Scenes.LoadInBackground(_sceneName ?? "", _sceneName == frogScene ? SceneMode.Additive : SceneMode.Single);
        if (load is null)
        {
            GiveUp($"There is no scene {_sceneName}");
            yield break;
        }
        load.AllowActivation = false;
        while (load.Progress < Scenes.HeldProgress)
        {
            if (Time.RealNow - start > patience)
            {
                GiveUp($"Scene {_sceneName} doesn't come");
                yield break;
            }
            yield return Wait.EndOfFrame;
        }
        if (DriveAway() is { } way) yield return way;
        else yield return Wait.Seconds(1);
        DebugBuild.Log("开启场景" + Time.RealNow);
        load.AllowActivation = true;
        yield return load; // a scene that could be read ends this one here
        if (load.Scene is null) GiveUp($"Scene {_sceneName} can't be entered");
    }

    /// <summary>Out of the picture, in a second.</summary>
    public Tween? DriveAway() => car == null ? null : car.LocalMoveZTo(wayOut, 1).Ease(Ease.Linear);

    protected override void OnStarted()
    {
        lastLoading = Object.Scene?.Name ?? usualLoading;
        BannerAD.Show(ADPosition.TOP_CENTER);
        Time.Scale = 1;
        ShowInsertAD.Instance.isWelcomeEntry = false;
        ShowInsertAD.Instance.BeginShowInsertAD();
        back = PackerAssetBundleLoader.Main;
        if (isBackMain)
        {
            isBackMain = false;
            HeadHome();
        }
        else
        {
            // Whoever changes their mind needn't wait.
            back.SetReplaceBackAction(TurnBack);
            back.SetBackShow(true);
            if (!isContentCatalogBundle) Loading("");
        }
    }

    protected override void OnDestroyed() => back?.RemoveReplaceBackAction(TurnBack);

    static AssetInfo? Find(string? name)
    {
        AssetInfo? module = BasicEntryInternalExt.IsChannelInternational() && name is not (null or laneRunner)
            ? GlobalData.GetSubpackage4AssetInfos(name).Find(static info => info.sceneName == firstOfModule)
            : null;
        return module ?? GlobalData.GetSubpackage2AssetInfo(name);
    }

    static void Forget()
    {
        Unload(false);
        SceneAssetBundle = null;
        if (isContentCatalogBundle) ContentCatalogManager.UnloadAll();
        Dll.UnloadAll();
    }

    void BundleReady(Bundle? bundle)
    {
        if (IsDestroyed || IsHeadingHome)
        {
            if (bundle != null) bundle.Unload(true); // the child has turned back meanwhile
            return;
        }
        SceneAssetBundle = bundle;
        StartRoutine(StartLoadingScene());
    }

    void HeadHome()
    {
        IsHeadingHome = true;
        _sceneName = home;
        StartRoutine(StartLoadingScene());
        if (SceneAssetBundle != null || isContentCatalogBundle) this.InvokeWaitForSeconds(Forget, 1);
    }

    void GiveUp(string reason)
    {
        Log.Error(reason);
        TurnBack();
    }

    /// <summary>Home instead of the game, from any point of the way.</summary>
    void TurnBack()
    {
        if (IsHeadingHome) return;
        StopAllRoutines();
        if (car != null) Tweens.Of(car).Kill();
        load?.CallOff();
        calledOff = load;
        LoadSceneManager.CallOff();
        HeadHome();
    }
}
