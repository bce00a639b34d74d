using Lumetto.Framework.Extension;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.zorblyV2;
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// The heart of the game: a fish is chosen, a round is played, its result is shown, and a fish is chosen again. Here are
/// the tables of a round and its state; the other parts tell how it runs, what points do, what is said and how hard it is.
/// </summary>
public partial class EatFishGameManager : Component
{
    public const string SceneName = "鳍浪谷", Title = "大鱼吃小鱼";

    // ---- the tables ----

    /// <summary>Points at which everything turns to gold.</summary>
    public int easyGoldenPoint, normalGoldenPoint;

    /// <summary>Points at which the child's fish leaves each of its levels.</summary>
    public int[] easyEvolutionPoints = [], normalEvolutionPoints = [];

    /// <summary>Units a second, by level.</summary>
    public float[] playerSpeed = [], aiFishSpeed = [];

    /// <summary>What a computer fish of each level is worth, to be multiplied by <see cref="pointScale"/>.</summary>
    public int[] aiPoint = [];
    public int pointScale = 5;

    /// <summary>Sizes by level; both lists have an entry for each of the child's fish.</summary>
    public List<FishSize> aiFishSizeTable = [], playerFishSizeTable = [];

    public Ease lookAtEase = Ease.OutQuart;

    /// <summary>Seconds until the first lesson begins.</summary>
    public float startSmallFishGuideDuration = 5;

    /// <summary>Seconds between two warnings of a hunter.</summary>
    public float playAlarmSpacing = 10;

    /// <summary>The child's fish eats those that would eat it.</summary>
    public bool cheat;

    // ---- the things ----

    /// <summary>The child's fish, in the order in which they are chosen.</summary>
    public SceneObject[] playerPrefebs = [];
    public Transform creatPlayerPoint = null!, smallGuideFishPoint = null!;
    public SceneObject bubbleFollowMouse = null!, bubbleClickPrefeb = null!, fishBone = null!;
    public PlayerBubble playerBubble = null!;
    public ParticleSystem toSelectFishEffect = null!;
    public FishWinDebug winDebug = null!;
    public RichTextLabel difficultyText = null!;

    // ---- the round ----

    [NotAuthored] public int currentFishIndex;

    /// <summary>The lessons for beginners are still to be taught.</summary>
    [NotAuthored] public bool isNeedGuide;

    /// <summary>One of the lessons is running.</summary>
    [NotAuthored] public bool isInGuide;

    /// <summary>A hunt has lasted so long that getting away deserves a praise.</summary>
    [NotAuthored] public bool needPlayEscapeVoice;
    [NotAuthored] public SceneObject? guideSmallFish, guideBigFish;

    readonly int[] ownedFish = new int[FishCount];

    const int FishCount = 9;

    public static EatFishGameManager? Instance { get; private set; }

    /// <summary>The channel of the music. Made once; it outlives the scene.</summary>
    public static AudioChannel? Bgm { get; private set; }

    public Camera? MainCamera { get; private set; }
    public CameraController cameraController { get; private set; } = null!;
    public GoldenTimeController goldenTimeController { get; private set; } = null!;
    public PlayerFish? playerFish { get; private set; }

    public Difficulty difficulty { get; private set; }
    public int currentPoint { get; private set; }

    /// <summary>How often the child's fish has grown in this round.</summary>
    public int PlayerLevel { get; private set; }

    public bool isGameStart { get; private set; }
    public float gameStartTime { get; private set; }
    public bool isSuspend { get; private set; }
    public bool canRevive { get; private set; } = true;
    public float reviveTime { get; private set; } = float.NegativeInfinity;

    /// <summary>Seconds since the child has last touched the screen.</summary>
    public float idleDuration { get; private set; }

    /// <summary>It was started alone, as a module: no fish is chosen, and its host decides what follows a loss.</summary>
    public static bool isPush => GlobalData.IsPush;

    public int[] evolutionPoints => difficulty == Difficulty.Easy ? easyEvolutionPoints : normalEvolutionPoints;
    public int goldenPoint => difficulty == Difficulty.Easy ? easyGoldenPoint : normalGoldenPoint;
    public int currentEvolutionPoint => evolutionPoints[playerFish == null ? 0 : playerFish.level];

    /// <summary>Seconds for which a computer fish stops in surprise when it sees the child's fish.</summary>
    public float alarmDuration => difficulty == Difficulty.Hard ? 0.3f : 0.5f;

    public bool fishTestMode => Prefs.GetInt(FishPrefs.TestMode) != 0;
    public bool HasFinishCrownGuide => Prefs.GetInt(FishPrefs.CrownGuide) != 0;

    static UIController UI => UIController.Instance!;
    static AIFishCreator Spawner => AIFishCreator.Instance!;

    public bool IsReviveInFiveSecond() => Time.Now - reviveTime <= 5;
    public void AddPlayerLevel() => PlayerLevel++;
    public void ResetPlayerLevel() => PlayerLevel = 0;

    // ---- its life ----

    protected override void OnCreated()
    {
        Instance = this;
        if (DeviceInfo.DeviceQualityLevel <= 5) SceneObject.Find("Plane")?.Active = false; // light that only decorates
        MainCamera = SceneObject.Find("MainCamera")?.Get<Camera>();
        cameraController = MainCamera!.Get<CameraController>()!;
        YouMengData.Init();
        GameAudio.Init("FishEatFish");
        MyPoolManager.Init();
        Bgm ??= AudioMaster.Create("FishEatFish.bgm", new GameAudioLoader(), AudioPlayMode.Multiple);
        goldenTimeController = Get<GoldenTimeController>()!;
        LoadOwnedFish();
        Add<AudioHelper>();
        hasTestTools = CommonUtility.IsCanShowTestBtn;
        difficultyText.Object.Active = hasTestTools;
    }

    protected override void OnStarted()
    {
        isNeedGuide = isInGuide = Prefs.GetInt(FishPrefs.FirstGuide, 1) == 1;
        ToSelectFish();
        water = Bgm!.Play(Sounds.Water, loop: true);
        YouMengData.SendEnterLittleGame();
    }

    protected override void OnFrame()
    {
        TrackIdleness();
        if (hasTestTools && playerFish != null && Input.WentDown(Key.E)) Evolution();
    }

    protected override void OnDestroyed()
    {
        // The next scene must not find time slow, or this music still playing.
        NativePluginEventHandler.StartTime();
        Tweens.TimeScale = 1;
        foreach (var sound in (AudioData?[])[water, bgm01Data, bgm02Data, bgm03Data]) sound?.DisposeAudio();
        GameAudio.Sfx.Purge();
        GameAudio.Voice.Purge();
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
