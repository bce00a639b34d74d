using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.zorblyV2;

/// <summary>Home: where the child arrives after the start and after every game, and chooses the next one.</summary>
public class MainScene : Component
{
    const string fishEatFish = "大鱼吃小鱼", laneRunner = "凌风车手"; // as the catalogue names them

    public SceneObject? _clud1, _clud2;

    /// <summary>The way to the lane runner. It comes with a size of 0.</summary>
    public Transform? _btn;
    public RectTransform? _title;

    /// <summary>How high the clouds float, in their own units.</summary>
    public float offset = 0.3f;

    /// <summary>How long one way up or down takes them, in seconds.</summary>
    public float time = 1.3f;

    /// <summary>Plays something nice as long as a game isn't there.</summary>
    public HomeStage? Stage;

    bool isClick;

    /// <summary>Brings back what games change for everybody.</summary>
    public static void Init()
    {
        RepairShader.InitRepairBtn();
        GlobalData.GravitySetToDefault();
        Input.MultiTouch = true;
    }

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

    public void ClickFishEatFish()
    {
        if (!GlobalData.HasGame(fishEatFish))
        {
            Stage?.StandInFor(HomeGame.FishEatFish);
            return;
        }
        SubpackageLoading._subpackageName = fishEatFish;
        Scenes.Load("TestLoading");
    }

    public void ClickGalewisp()
    {
        if (isClick) return;
        isClick = true;
        Tweens.Of(_btn!).Kill();
        _btn!.LocalScale = Vector3.One;
        _btn.ScaleTo(1.4f, 0.2f).Yoyo(2).OnEnd(() =>
        {
            if (!GlobalData.HasGame(laneRunner))
            {
                Stage?.StandInFor(HomeGame.LaneRunner, Pulse);
                return;
            }
            QPA.Welcome.Leave();
            SubpackageLoading._subpackageName = laneRunner;
            Scenes.Load("Loading");
        });
    }

    public void ClickFshing()
    {
        if (!Scenes.Has("InitScene"))
        {
            Stage?.StandInFor(HomeGame.Fishing);
            return;
        }
        SubpackageLoading.isContentCatalogBundle = true;
        LoadSceneManager.LoadScene("InitScene", "TestLoading", sceneIsAssetBundle: true, loadingIsAssetBundle: false);
    }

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
        Float(_clud1, 0);
        Float(_clud2, 0.3f);
        SubpackageLoading.isContentCatalogBundle = false;
        _title?.AnchorYTo(110, 1).Ease(Ease.OutBounce).OnEnd(() => _btn?.ScaleTo(1, 0.2f).Ease(Ease.Linear).OnEnd(Pulse));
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
