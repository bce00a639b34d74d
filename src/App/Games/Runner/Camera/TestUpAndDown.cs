using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Product;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>The runner's screen and the camera behind the car: how high it looks, and what is seen when a run fails.</summary>
[ExecutionOrder(-10)] // the power meter looks for its children
public class TestUpAndDown : Singleton<TestUpAndDown>
{
    const float heightTime = 2, failTime = 7;

    /// <summary>Degrees from the picture's lower to its upper edge.</summary>
    const float lens = 61.8f;

    /// <summary>The camera's height on slopes.</summary>
    public float _upPos = 0.5f;

    /// <summary>The height of what it looks at on slopes.</summary>
    public float _upRotation = 2.5f;

    /// <summary>The camera's height on level road.</summary>
    public float _downPos = 0.5f;

    /// <summary>The height of what it looks at on level road.</summary>
    public float _downRotation = 2.5f;
    [NotAuthored] public float _nomalPos, _normalRotation;
    [NotAuthored] public FollowCamera camera = null!;
    [NotAuthored] public FollowBody transposer = null!;
    [NotAuthored] public FollowAim conposer = null!;
    public Transform? cameraPos1, cameraPos2, cameraPos3;

    /// <summary>Another view, for the end of a run without power.</summary>
    public SceneObject cameraMove = null!;

    /// <summary>Fits the screen's canvas; added if missing.</summary>
    public CanvasScreenAdapter? _adapter;

    /// <summary>The button for another run.</summary>
    public Transform reflashUI = null!;
    [NotAuthored] public RectTransform _scoreUI = null!;

    /// <summary>The camera circles about the car.</summary>
    [NotAuthored] public bool isCameraRotate;
    [NotAuthored] public float rotateValue;

    public void UpBtn() => MoveView(_upPos, _upRotation, heightTime);
    public void BackBtn() => MoveView(_nomalPos, _normalRotation, heightTime);
    public void DownBtn() => MoveView(_downPos, _downRotation, heightTime);

    /// <summary>The run is lost: the driver shows what he thinks of it, then another one begins.</summary>
    public void FailRotate()
    {
        ShowWayHome(false);
        RunnerSound.Play(RoadSounds.Lost);
        DriveCar.Instance.anim.Play("失败");
        DriveCar.Instance.fenfenAnim.Play("失败");
        SceneAudioManage.Instance?.StopBGMSource();
        RunnerSound.Play(RoadSounds.LostMusic);
        ShakeCamera.Enabled = false;
        EffectManager.Instance.StopAllEffect();
        ChangeField();
        if (DataManager.UmengData.isFirstGame) EventCollect.Sends("qvox467", "星焰会_游戏首局—失败");
        DataManager.UmengData.isFirstGame = false;
        EventCollect.Sends("qvox470", "星焰会_每局完成—失败");
        DataManager.UmengData.SendCounters();
    }

    public void ChangeField()
    {
        camera.Enabled = false;
        cameraMove.Active = true;
        DataManager.Instance._finalChoosePenal?.Active = true; // the child needn't wait for its end
        CallLater(nameof(ReStart), failTime);
    }

    public void ReStart()
    {
        DataManager.UmengData.Reset();
        DataManager.UmengData.isFirstGame = false;
        DataManager.DATA.oldPosition = default;
        PowerManager.isShowPowerProps = DataManager.isLastPropHit = false;
        DataManager.isFirstProps = true;
        ShowInsertAD.Instance.isWelcomeEntry = false;
        ShowInsertAD.Instance.BeginShowInsertAD();
        Scenes.Load(DataManager.SceneName);
    }

    public void ReplaceNewBackBtn() => DataManager.Instance.ReplaceNewBackBtn();
    public void Test() => ProfilerUtils.BeginRecord();

    /// <summary>Moves the camera and what it looks at up or down.</summary>
    internal void MoveView(float height, float lookHeight, float seconds)
    {
        Tweens.Change(() => transposer.FollowOffset.Y, height, seconds, y => transposer.FollowOffset.Y = y).OwnedBy(this);
        Tweens.Change(() => conposer.TrackedOffset.Y, lookHeight, seconds, y => conposer.TrackedOffset.Y = y).OwnedBy(this);
    }

    /// <summary>Hides the back button while something is seen to its end, or shows it again. The back key works all the time.</summary>
    internal void ShowWayHome(bool isShown) => Transform.Find("BackHome")?.Object.Active = isShown;

    protected override void OnCreated()
    {
        base.OnCreated();
        Physics.Gravity = new(0, -0.981f, 0);
        camera = DataManager.Instance.cameraInfo.Object.Add<FollowCamera>();
        camera.FieldOfView = lens;
        camera.Far = 200;
        camera.Foot = new(0, 0, -1.4f); // the rear wheels
        (transposer, conposer) = (camera.Body, camera.Aim);
        transposer.FollowOffset = new(0, 0.5f, 2);
        conposer.TrackedOffset = new(0, 2.5f, -2);
        conposer.DeadZoneWidth = 0.171f;

        _scoreUI = (RectTransform)Transform.Find("Score")!;
        _scoreUI.AnchoredPosition = new(-150, -75);
        var back = (RectTransform)Transform.Find("BackHome")!;
        back.Object.Active = true;
        SetFace(back, "UI/返回按钮").UseNativeSize();
        back.MoveToEnd();
        if (Screen.Shape >= 2) back.AnchoredPosition += new Vector2(70, 0);
        SetFace(reflashUI, "UI/继续按钮");
        if (_adapter == null) _adapter = Add<CanvasScreenAdapter>();
    }

    protected override void OnStarted()
    {
        var car = DriveCar.Instance.Transform;
        camera.LookAt = car;
        camera.Follow = car[0];
        ShakeCamera.Instance.cinema = camera;
        (_nomalPos, _normalRotation) = (transposer.FollowOffset.Y, conposer.TrackedOffset.Y);
        reflashUI.LocalScale = new(1.8f);
        CommonUtility.LoopScaleTweenBigToLittle(reflashUI, 1.4f, 0.5f, true, 2);
        CommonUtility.AddUIButtonListener(reflashUI.Get<Button>(), ReStart, () => CommonUtility.StopLoopScaleTween(reflashUI), 1.3f);
        CommonUtility.GetUIXIsHWPadSquare(_scoreUI, true, 1.6f, 70);
    }

    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.Digit7)) ChangeField();
        if (isCameraRotate && MathF.Abs(rotateValue) < 135) Orbit();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        PackerAssetBundleLoader.Main.SetReplaceBackAction(null);
    }

    void Orbit()
    {
        float turn = 120 * Time.Delta;
        var (view, car) = (Engine.Camera.Main!.Transform, DriveCar.Instance.Transform);
        var about = Quaternion.CreateFromAxisAngle(car.Up, float.DegreesToRadians(turn));
        view.Position = car.Position + Vector3.Transform(view.Position - car.Position, about);
        view.Rotation = about * view.Rotation;
        rotateValue += turn;
        if (MathF.Abs(rotateValue) >= 130) isCameraRotate = false;
    }

    static Image SetFace(Transform button, string picture)
    {
        var face = button.Get<Image>()!;
        face.Sprite = Resources.Load<Sprite>(picture);
        return face;
    }
}
