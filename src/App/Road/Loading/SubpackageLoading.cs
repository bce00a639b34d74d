using IOSPacker;
using Lumetto;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.zorblyV2;
using LoadSceneManager = Lumetto.CodingTools.LoadSceneManager;

/// <summary>
/// The heart of the loading scenes: on the way into a game it opens the game's bundle and enters its first scene, on the
/// way back it shows how <see cref="Road"/> leads home. A trip that fails at any point ends at home.
/// </summary>
public class SubpackageLoading : Component
{
    const string homeScene = "凌风车手_欢迎界面", firstOfModule = "基础资源_初始场景", usualLoading = "TestLoading";
    const string laneRunner = "凌风车手", frogScene = "小青蛙";

    /// <summary>Seconds after which a child is told that it takes a while.</summary>
    const float longWay = 6;

    /// <summary>Where <see cref="car"/> leaves the picture, in its own units.</summary>
    const float wayOut = 360;

    /// <summary>The game's name in the catalogue. Home writes it before it leaves.</summary>
    public static string? _subpackageName;

    /// <summary>The game comes from a content catalogue instead of a bundle; home sees to it.</summary>
    public static bool isContentCatalogBundle;

    /// <summary>The way leads home. Games set it, then load the loading scene that they came by.</summary>
    public static bool isBackMain;

    /// <summary>Bundles that are being read, by path.</summary>
    static readonly Dictionary<string, AssetLoad<Bundle>> reading = [];

    /// <summary>Scenes that nobody wants any more, but that are still read and need their bundle until then.</summary>
    static readonly Dictionary<Bundle, SceneLoad> calledOff = [];

    /// <summary>What drives on while something loads, and away when it is there.</summary>
    public Transform? car;

    PackerAssetBundleLoader? back;
    Routine? watching;
    SceneLoad? load;
    float catalogueProgress;
    bool isAsked;

    /// <summary>The loading scene that the child came by. It is seen on the way back too.</summary>
    internal static string Last { get; private set; } = usualLoading;

    /// <summary>The scene at the end of the way.</summary>
    public static string? _sceneName { get; set; }
    public static string? _sceneAssetBundlePath { get; set; }

    /// <summary>The bundle of the game that is played.</summary>
    public static Bundle? SceneAssetBundle { get; set; }

    /// <summary>The child comes back, or has changed its mind.</summary>
    public bool IsHeadingHome { get; private set; }

    /// <summary>How much of the way is done, from 0 to 1.</summary>
    public float Progress => load is null ? isAsked ? 0.2f : 0 : load.Progress < Scenes.HeldProgress ? 0.4f : 1;

    static string Now => "--realtime:" + Time.RealNow;

    public static void Unload(bool unloadAllLoadedObject)
    {
        if (SceneAssetBundle == null) return;
        var bundle = SceneAssetBundle;
        DebugHelper.Log("卸载场景ab: unloadAllLoadedObject" + unloadAllLoadedObject);
        if (calledOff.TryGetValue(bundle, out var scene)) scene.AfterReading(Close);
        else Close();

        void Close()
        {
            calledOff.Remove(bundle);
            bundle.Unload(unloadAllLoadedObject);
        }
    }

    public static void BackMain()
    {
        Scenes.Load(usualLoading);
        _sceneName = "TestScene";
    }

    /// <summary>Reads in the background. A damaged file gives none, a missing one does so at once.</summary>
    public static void LoadAssetBundleFromFile(string path, Action<Bundle?> callback)
    {
        if (!File.Exists(path))
        {
            Log.Error("There is no bundle " + path);
            callback(null);
            return;
        }
        if (reading.TryGetValue(path, out var earlier))
        {
            // That one may be unwanted by now, but a bundle can't be open twice.
            earlier.Completed += _ => LoadAssetBundleFromFile(path, callback);
            return;
        }
        var load = reading[path] = Bundle.LoadInBackground(path);
        load.Completed += _ =>
        {
            reading.Remove(path);
            callback(load.Asset);
        };
    }

    /// <summary>The same as a routine.</summary>
    public IEnumerator LoadAssetBundle(string path, Action<Bundle?> callback)
    {
        bool isHere = false;
        DebugBuild.LogError("加载测试1--start" + Now);
        LoadAssetBundleFromFile(path, bundle =>
        {
            isHere = true;
            // It is built while it is read.
            foreach (string step in (string[])["1--end", "2--start", "2--end"]) DebugBuild.LogError("加载测试" + step + Now);
            callback(bundle);
        });
        while (!isHere) yield return null;
    }

    /// <param name="name">Of the game, unless it is named already.</param>
    public void Loading(string name) => StartRoutine(Open(name));

    public IEnumerator StartLoadingScene()
    {
        DebugBuild.LogError("加载测试3--start" + Now);
        load = Scenes.LoadInBackground(_sceneName ?? "", _sceneName == frogScene ? SceneMode.Additive : SceneMode.Single);
        if (load is null)
        {
            Road.GiveUp($"There is no scene {_sceneName}");
            yield break;
        }
        load.AllowActivation = false;
        while (load.Progress < Scenes.HeldProgress) yield return Wait.EndOfFrame;
        DebugBuild.LogError("加载测试3--end" + Now);
        if (!load.IsBroken)
        {
            if (DriveAway() is { } way) yield return way;
            else yield return Wait.Seconds(1);
        }
        DebugBuild.LogError("开启场景" + Time.RealNow);
        load.AllowActivation = true;
        yield return load; // a scene that could be read ends this one here
        if (load.IsBroken) Road.GiveUp($"Scene {_sceneName} can't be entered");
    }

    /// <summary>Out of the picture, in a second.</summary>
    public Tween? DriveAway() => car == null ? null : car.LocalMoveZTo(wayOut, 1).Ease(Ease.Linear);

    /// <summary>Lets go of the game that the child has left.</summary>
    internal static void Forget()
    {
        if (SceneAssetBundle != null) DebugBuild.LogError("卸载资源");
        Unload(false);
        SceneAssetBundle = null;
        if (isContentCatalogBundle) ContentCatalogManager.UnloadAll();
        Dll.UnloadAll();
    }

    /// <summary>From any point of the way.</summary>
    internal void HeadHome(SceneLoad home)
    {
        if (!IsHeadingHome)
        {
            StopAllRoutines();
            if (car != null) Tweens.Of(car).Kill();
            if (SceneAssetBundle is { } bundle && load is { } unwanted) calledOff[bundle] = unwanted;
        }
        IsHeadingHome = true;
        _sceneName = homeScene;
        load = home;
    }

    protected override void OnStarted()
    {
        Last = Object.Scene?.Name ?? usualLoading;
        NativePluginEventHandler.StartTime();
        // The way first: if something else fails here, the child gets there all the same.
        if (isBackMain || Road.IsHeadingHome)
        {
            isBackMain = false;
            Road.Home();
        }
        else
        {
            watching = StartRoutine(Watch());
            if (isContentCatalogBundle) LoadSceneManager.OnProgress(progress => catalogueProgress = progress);
            else Loading("");
            // A child who has changed its mind needn't wait.
            back = PackerAssetBundleLoader.Main;
            back.SetReplaceBackAction(Road.Home);
            back.SetBackShow(true);
        }
        BannerAD.Show(ADPosition.TOP_CENTER);
        ShowInsertAD.Instance.isWelcomeEntry = false;
        ShowInsertAD.Instance.BeginShowInsertAD();
    }

    /// <summary>The game has been entered, and the loading scene stays beside it.</summary>
    protected override void OnSceneLoaded(Scene scene)
    {
        if (!ReferenceEquals(scene, Object.Scene)) watching?.Stop();
    }

    protected override void OnDestroyed() => back?.RemoveReplaceBackAction(Road.Home);

    /// <summary>Where a game's bundle lies; null for a game that the catalogue doesn't have.</summary>
    internal static string? FileOf(string game) => Find(game) is { } known ? FileOf(known) : null;

    static string FileOf(AssetInfo game) => Path.Combine(Folders.Streaming, "app/AssetBundle", "Android", game.name + game.category);

    static AssetInfo? Find(string? name)
    {
        AssetInfo? module = BasicEntryInternalExt.IsChannelInternational() && name is not (null or laneRunner)
            ? GlobalData.GetSubpackage4AssetInfos(name).Find(static info => info.sceneName == firstOfModule)
            : null;
        return module ?? GlobalData.GetSubpackage2AssetInfo(name);
    }

    IEnumerator Open(string name)
    {
        yield return Wait.Seconds(0.2f);
        if (!string.IsNullOrEmpty(name)) _subpackageName = name;
        if (Find(_subpackageName) is not { } game)
        {
            Road.GiveUp($"The catalogue has no game {_subpackageName}");
            yield break;
        }
        _sceneName = game.extra;
        string path = FileOf(game);
        while (calledOff.Keys.Any(bundle => bundle.Name == game.name)) yield return null; // it can't be open twice
        _sceneAssetBundlePath = path;
        DebugBuild.Log(_sceneName + "----LoadSubpackage2---StartLoad-----" + path);
        isAsked = true;
        Unload(false); // a game that was left in another way than by the road
        LoadAssetBundleFromFile(path, BundleReady);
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

    /// <summary>Tells the child that it takes a while, and gives up when nothing has moved for long.</summary>
    IEnumerator Watch()
    {
        var patience = new Patience(Patience.Usual);
        float before = 0, waited = 0;
        while (!patience.IsOver)
        {
            if (waited < longWay && (waited += Time.Delta) >= longWay) FinchVoice.Say("home_wait");
            float now = Progress + catalogueProgress;
            if (now != before) patience = new(Patience.Usual);
            before = now;
            yield return null;
        }
        Road.GiveUp($"{_subpackageName} doesn't come", forGood: false);
    }
}
