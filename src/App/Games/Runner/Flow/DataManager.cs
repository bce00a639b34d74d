using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;
using Lumetto.Zorbly.Mellowby;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Leads through a visit to the runner: the opening, the run, the pause, and the way home.</summary>
[ExecutionOrder(10)] // the car and its pacer are there first
public partial class DataManager : Singleton<DataManager>
{
    public const string SceneName = "星焰会";
    const string firstGameKey = "星焰会第一次游戏", opening = "开场动画";

    /// <summary>The timer that runs from the start of a run until the child leaves.</summary>
    const string visit = "qvox465";

    /// <summary>Seconds from the countdown to the start, whatever game time does.</summary>
    const float countdown = 4.5f;

    /// <summary>Never charged before.</summary>
    public static bool isFirstGame = true;

    /// <summary>None of this visit's charge props is used yet.</summary>
    public static bool isFirstProps = true;

    /// <summary>The last charge prop on the road is used.</summary>
    public static bool isLastPropHit;

    /// <summary>Titles of games that a charge prop may lead to.</summary>
    public static readonly List<string> gamePool = [], gamePool1 = [], gamePool2 = [];

    public SceneObject? _beginAnimation, _timeCount, _endingAnimation, _pauseGameMask, _finalChoosePenal, Handle;
    public ParticleSystem? effect;

    /// <summary>Carries the camera that follows the car.</summary>
    public Transform cameraInfo = null!;
    public RichTextLabel? scoreText;
    [NotAuthored] public int score;

    /// <summary>Roadblocks don't hold the car up.</summary>
    public bool isProtect;

    /// <summary>A speed-up pulls the camera in.</summary>
    [NotAuthored] public bool canSpeedCameraMove = true;
    [NotAuthored] public bool isOpenPauseUI;

    /// <summary>A second counter; the one that is played with is <see cref="ScoreManager"/>.</summary>
    public int Score
    {
        get => score;
        set
        {
            score = value;
            scoreText?.Text = value.ToString();
        }
    }

    /// <summary>The countdown's end.</summary>
    Tween? start;

    /// <summary>Lets the child choose between another run and home.</summary>
    public void ShowFinalChoosePenal()
    {
        var panel = _finalChoosePenal!.Transform;
        panel.Object.Active = true;
        panel.Find("Back")?.Object.Active = false;
        var again = (RectTransform?)panel.Find("ReFlash");
        again?.AnchoredPosition = default;
        again?.Object.Active = !Bedtime.EndsAfterRound(this, PauseGame);
        TestUpAndDown.Instance.ShowWayHome(true);
    }

    public void BeginMove(bool isFirst)
    {
        Handle?.Active = true;
        PowerManager.Instance.StartGame(isFirst);
        EffectManager.Instance.Transform[0].Object.Active = false;
    }

    /// <summary>The shared back button runs <see cref="BakcToHome"/> instead of its usual way.</summary>
    public void ReplaceNewBackBtn()
    {
        NotificationManager<string, bool>.Ins.DispatchEvent("GAME_SHOW_BACKBTN", true);
        PackerAssetBundleLoader.Main.SetReplaceBackAction(static () => Instance.BakcToHome());
    }

    public bool CheckGame(string name) => false;
    public bool CheckStory(string name) => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!YiroCfg.IsDebugBuild && logged) Log.ToConsole = false;
        KeepOneListener();
        StoryUIControl.Instance?.Object.Destroy();
        isFirstGame = StreamPrefs.GetBool(firstGameKey, true);
        if (DATA.oldPosition != default)
        {
            DATA.Restore(this);
            return;
        }
        DriveCar.Instance.CarIndex = 0;
        ScoreManager.Instance.Score = 0;
    }

    protected override void OnStarted()
    {
        SceneAudioManage.Instance?.PlayBGMForDescription("背景音乐");
        PackerAssetBundleLoader.Main.SetReplaceBackAction(GoBack);
        TimerManage.Instance?.StartAddTime(visit, null);
        StartRoutine(Open());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        RestoreEngine();
        PackerAssetBundleLoader.Main.SetReplaceBackAction(null);
    }

    IEnumerator Open()
    {
        PowerManager.isShowPowerProps = false;
        _beginAnimation!.Active = true;
        var animation = _beginAnimation.Get<Animator>()!;
        animation.Play(opening);
        RunnerSound.Play(RoadSounds.Opening);
        yield return Wait.EndOfFrame;
        for (bool isLit = false; animation.CurrentState().NormalizedTime < 0.9f;)
        {
            if (!isLit && animation.CurrentState().NormalizedTime > 0.432f)
            {
                isLit = true;
                effect?.Play();
            }
            yield return Wait.EndOfFrame;
        }
        ControlUV.Ins.LoadWhiteAnima(() => _beginAnimation.Active = false, Count);
    }

    void Count()
    {
        RunnerSound.Play(RoadSounds.Ready);
        EffectManager.Instance.Transform[0].Object.Active = true;
        RunnerSound.Play(RoadSounds.Countdown);
        _timeCount?.Active = true;
        isLastPropHit = false;
        start = Tweens.DelayedCall(countdown, () => BeginMove(true), this);
    }

    /// <summary>All sounds are heard from one place.</summary>
    void KeepOneListener()
    {
        int count = SceneObject.All<AudioListener>().Count;
        if (count == 0) Add<AudioListener>();
        else if (count > 1) Get<AudioListener>()?.Destroy();
    }
}
