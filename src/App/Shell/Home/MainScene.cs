using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Zorbly;
using Lumetto.zorblyV2;

/// <summary>Home: where the child arrives after the start and after every game, and chooses the next one.</summary>
public class MainScene : Component
{
    static readonly HomeEntry
        fishEatFish = new(HomeGame.FishEatFish, "大鱼吃小鱼", "TestLoading"),
        laneRunner = new(HomeGame.LaneRunner, "凌风车手", "Loading"),
        fishing = new(HomeGame.Fishing, "钓鱼", "TestLoading", IsInCatalogue: true),
        street = new(null, "主街道", "TestLoading");

    static readonly HomeEntry[] entries = [fishEatFish, laneRunner, fishing, street];

    /// <summary>Seconds until everything at home is in its place.</summary>
    const float arrival = 1.8f;

    public SceneObject? _clud1, _clud2;

    /// <summary>The way to the lane runner. It comes with a size of 0.</summary>
    public Transform? _btn;
    public RectTransform? _title;

    /// <summary>How high the clouds float, in their own units.</summary>
    public float offset = 0.3f;

    /// <summary>How long one way up or down takes them, in seconds.</summary>
    public float time = 1.3f;

    public ChoiceRow? Choices;

    /// <summary>Plays something nice as long as a game isn't there.</summary>
    public HomeStage? Stage;

    bool isClick, isLeaving;

    /// <summary>Restores the global settings that games change.</summary>
    public static void Init()
    {
        RepairShader.InitRepairBtn();
        GlobalData.GravitySetToDefault();
        Input.MultiTouch = true;
    }

    /// <inheritdoc cref="Lumetto.zorblyV2.LoadSceneManager.AddListener"/>
    public static void AddListener(string loadingName, Action action) => Lumetto.zorblyV2.LoadSceneManager.AddListener(loadingName, action);

    public static bool HasStreet => street.IsThere;

    /// <summary>Opens the fishing game's content catalogue.</summary>
    public static void ReplaceUrl() => fishing.OpenCatalogue();

    /// <summary>Lets go of all content that came by key or through the bundle manager, used or not.</summary>
    public static void Unload()
    {
        ContentCatalogManager.UnloadAll();
        Dll.UnloadAll();
        AssetBundleManager.Ins?.UnloadAllAssetBundle(true);
    }

    public void ClickFishEatFish() => Enter(fishEatFish);

    public void ClickGalewisp()
    {
        if (isClick) return;
        isClick = true;
        Tweens.Of(_btn!).Kill();
        _btn!.LocalScale = Vector3.One;
        _btn.ScaleTo(1.4f, 0.2f).Yoyo(2).OnEnd(() => Enter(laneRunner, Pulse));
    }

    public void ClickFshing() => Enter(fishing);
    public void ClickStreet() => Enter(street);

    public IEnumerator CloseSplashScreen()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        QPA.Welcome.CloseSplashScreen();
        yield return Wait.Seconds(0.1f);
        QPA.Welcome.Enter();
    }

    protected override void OnStarted()
    {
        BannerAD.Hide();
        StartRoutine(CloseSplashScreen());
        if (SceneAudioABManage._instance == null)
        {
            var audio = new SceneObject(nameof(SceneAudioABManage));
            audio.Add<SceneAudioABManage>();
            audio.Keep();
        }
        Init();
        Dll.UnloadAll(); // of a game that was left in haste
        Float(_clud1, 0);
        Float(_clud2, 0.3f);
        SubpackageLoading.isContentCatalogBundle = false;
        if (UMengEventControl.CurrentGame != "") UMengEventControl.CurrentGame = "";
        GlobalSceneObject.Instance?.CheckQuickAction();
        if (Road.TakeFailed() is { } failed) this.InvokeWaitForSeconds(() => StandInFor(failed), arrival);
        _title?.AnchorYTo(110, 1).Ease(Ease.OutBounce).OnEnd(() => _btn?.ScaleTo(1, 0.2f).Ease(Ease.Linear).OnEnd(Pulse));
    }

    /// <summary>The way that was chosen may end before it has left home.</summary>
    protected override void OnFrame()
    {
        if (!isLeaving || Road.IsHeadingHome || Road.TakeFailed() is not { } failed) return;
        isLeaving = false;
        if (failed == laneRunner.Name) QPA.Welcome.Enter();
        StandInFor(failed);
    }

    void StandInFor(string failed)
    {
        Choices?.Arrange(); // without a way that has turned out to lead nowhere
        Action? springBack = isClick ? Pulse : null;
        if (Array.Find(entries, entry => entry.Name == failed)?.Game is { } game) Stage?.StandInFor(game, springBack);
    }

    /// <param name="stays">Called when there is no game yet and its little show is over.</param>
    void Enter(HomeEntry entry, Action? stays = null)
    {
        if (isLeaving || Stage is { IsPlaying: true }) // two hands pressed two buttons
        {
            stays?.Invoke();
            return;
        }
        if (!entry.IsThere)
        {
            if (entry.Game is { } game) Stage?.StandInFor(game, stays);
            return;
        }
        isLeaving = true;
        if (entry == laneRunner) QPA.Welcome.Leave(); // on other ways the host hears of the change of scenes
        FinchVoice.Say(entry == street ? "home_story" : "home_drive", interrupts: true);
        entry.Go();
    }

    void Float(SceneObject? cloud, float delay)
    {
        if (cloud == null) return;
        cloud.Transform.LocalMoveYTo(cloud.Transform.LocalPosition.Y + offset, time).Ease(Ease.InOutQuad).After(delay).Yoyo();
    }

    /// <summary>The button invites to be pressed.</summary>
    void Pulse()
    {
        isClick = false;
        _btn?.ScaleTo(1.2f, 0.6f).Yoyo();
    }
}
