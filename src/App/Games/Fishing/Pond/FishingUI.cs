using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The pond's screen: how long the sun still shines, and how many fish the order wants.</summary>
public sealed class FishingUI : Singleton<FishingUI>
{
    const int bonus = 20, lastSeconds = 10;

    /// <summary>At so many seconds left, so many fish are enough.</summary>
    static readonly Dictionary<int, int> crowd = new() { [170] = 9, [130] = 8, [100] = 7, [80] = 6, [60] = 5, [50] = 4, [30] = 3 };

    /// <summary>The clock, by its fill.</summary>
    public Image? calculatingMachine;

    /// <summary>A mark that moves along.</summary>
    public Image? targetBar;
    public Slider? timePosition;

    /// <summary>Where more time flies to.</summary>
    public Transform? timeImage;

    /// <summary>Time is up. What happens in the pond stands still.</summary>
    [NotAuthored] public bool isGameOver;
    public Sprite? timeRedImage, timeGreenImage, calculatingRed;

    /// <summary>A glow around everything in the last seconds.</summary>
    public SceneObject? calculatingScreen;
    public ParticleSystem? barEffect;

    /// <summary>Seconds that a trip lasts.</summary>
    public int AllTime = 120;
    public Transform? fishkegPos;
    public SceneObject? taskbarMask;

    /// <summary>What lights up for each fish.</summary>
    public List<SceneObject> fillImage = [];

    /// <summary>How high the ball of time rises before it flies to the clock.</summary>
    public Transform? ballroad;
    public Canvas? maincanvas;

    /// <summary>For scenes that bring them: places on the canvas need no camera, and the last seconds no mark.</summary>
    public Camera? UIcamera;
    [NotAuthored] public bool isWaring;
    public SceneObject? GoldenlightEffect, columnEffect, HaloEffect, ballEffect;

    /// <summary>The hint at the clock: a dark screen with a hole.</summary>
    public SceneObject? BackGround;
    public RectTransform? MaskArea;
    [NotAuthored] public int currentTime, Totalnumtarget;
    [NotAuthored] public Button? button;
    Routine? _timeRoutine;

    public IEnumerator calculatingTime()
    {
        while (currentTime > 0)
        {
            yield return Wait.Seconds(1);
            Tick();
        }
        isGameOver = true;
        calculatingScreen!.Active = false;
        GofishingControl.Instance.GameOverresult(Result);
    }

    public void StartCountTime() => _timeRoutine = StartRoutine(calculatingTime());
    public void StopCountTime() => _timeRoutine?.Stop();

    /// <summary>Moves the bar so that the order is in the middle.</summary>
    public void ShowTagetImage()
    {
        Totalnumtarget = FishGameControl.currentFishType;
        targetBar!.Box.AnchoredPosition = new((10 - Totalnumtarget) * 16.8f - 150, 0);
        for (int i = 0; i < fillImage.Count; i++) fillImage[i].Transform.Parent!.Object.Active = i < Totalnumtarget;
        Fit();
    }

    /// <summary>Where order and clock don't fit beside each other, the order stands below. Two more fish than ordered may come.</summary>
    void Fit()
    {
        var rail = (RectTransform)targetBar!.Transform.Parent!;
        var last = (RectTransform)fillImage[Math.Min(Totalnumtarget + 2, fillImage.Count) - 1].Transform.Parent!;
        float end = rail.AnchoredPosition.X + targetBar.Box.AnchoredPosition.X + last.AnchoredPosition.X + last.Size.X / 2;
        float clock = Screen.Width + calculatingMachine!.Transform.Parent!.Object.Get<Image>()!.Box.AnchoredPosition.X - 280;
        // On narrow screens a smaller one, or it would hide fish.
        FishingTurntable.Instance.Transform.LocalScale = new(MathF.Min(1, Screen.Shape / 1.4f));
        rail.AnchoredPosition = rail.AnchoredPosition with { Y = end < clock ? -92 : -215 };
        var spot = (RectTransform)taskbarMask!.Transform;
        spot.AnchoredPosition = new(rail.AnchoredPosition.X + targetBar.Box.AnchoredPosition.X + ((RectTransform)fillImage[0].Transform.Parent!).AnchoredPosition.X + 100, rail.AnchoredPosition.Y);
    }

    /// <summary>A place of the order shows the very kind that was caught for it.</summary>
    internal void ShowKind(int place, Sprite? kind)
    {
        if (place < fillImage.Count && kind is not null) fillImage[place].Get<Image>()!.Sprite = kind;
    }

    public void FreshenTargetimage(int fishnum)
    {
        if (fishnum >= fillImage.Count) return;
        if (barEffect is { } sparks)
        {
            var place = fillImage[fishnum].Transform.Position;
            sparks.Transform.Position = Camera.Main!.ScreenToWorld(new(place.X, place.Y, 1));
            sparks.Stop();
            sparks.Play();
        }
        fillImage[fishnum].Transform.Parent!.Object.Active = fillImage[fishnum].Active = true;
        fillImage[fishnum].Transform.ScaleFrom(0, 0.5f).Ease(Ease.OutBack);
    }

    /// <summary>A ball of light flies from the tub to the clock and brings more time.</summary>
    public void AddtimeEffect(bool show)
    {
        if (!show)
        {
            this.InvokeWaitForSeconds(() => GoldenlightEffect!.Active = columnEffect!.Active = HaloEffect!.Active = false, 3.5f);
            return;
        }
        var tub = GetUIPosition(fishkegPos!.Position);
        GoldenlightEffect!.Transform.Position = maincanvas!.Transform.ToWorld(new(tub, 0));
        GoldenlightEffect.Active = true;
        AudioManager.PlaySound(Sounds.MoreTime);
        this.InvokeWaitForSeconds(() =>
        {
            var ball = ballEffect!.Transform;
            ball.Position = GoldenlightEffect.Transform.Position;
            ballEffect.Active = true;
            ball.MoveYTo(ballroad!.Position.Y, 1).OnEnd(() => ball.MoveTo(timeImage!.Position, 0.8f).OnEnd(() =>
            {
                columnEffect!.Active = HaloEffect!.Active = true;
                ballEffect.Active = false;
                AddGametime();
            }));
        }, 0.1f);
    }

    public void AddGametime()
    {
        AllTime += bonus;
        currentTime += bonus;
        Log.Info("加时间");
    }

    /// <summary>After the very first fish: what has lit up, and that the sun is sinking from now on.</summary>
    public void ShowTaskbarmask()
    {
        taskbarMask!.Active = true;
        AudioManager.PlayVoiceForDescription(Voices.OneFishOneLight, () =>
        {
            taskbarMask.Active = false;
            StartCountTime();
            FirstGame.End();
        });
    }

    public void TimeBarMaskShow()
    {
        MaskArea!.Position = calculatingMachine!.Transform.Position;
        MaskArea.Object.Active = BackGround!.Active = true;
        MaskArea.LocalScale = new(50, 50, 1);
        MaskArea.ScaleTo(new Vector3(4, 6, 1), 0.3f).InRealTime();
    }

    public void TimeBarMaskHide() => MaskArea!.ScaleTo(new Vector3(50, 50, 1), 0.3f).InRealTime()
        .OnEnd(() => MaskArea!.Object.Active = BackGround!.Active = false);

    /// <summary>Where on the canvas a place of the world is seen, from its middle.</summary>
    public Vector2 GetUIPosition(Vector3 worldPoint)
    {
        var seen = Camera.Main!.WorldToScreen(worldPoint);
        return ((RectTransform)maincanvas!.Transform).FromScreen(new(seen.X, seen.Y), maincanvas.Viewer);
    }

    public void Backbutton()
    {
        DebugBuild.Log("--游戏返回键修改--钓鱼--返回事件--");
        FishGameControl.gameresult = Result;
        DataPrefs.lastLevel = "钓鱼";
        GofishingControl.Instance.BackMain();
    }

    GameResult Result => FishGameControl.Arrestfish < Totalnumtarget ? GameResult.失败 : GameResult.成功;

    protected override void OnCreated()
    {
        base.OnCreated();
        currentTime = AllTime;
        var back = Transform.Find("返回键")!;
        CommonUtility.GetUIXIsHWPadSquare(back, false, 1.6f, 70);
        button = back.Get<Button>();
    }

    protected override void OnStarted()
    {
        ShowTagetImage();
        Screen.Changed += Fit;
        taskbarMask!.Transform.MoveToEnd();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Screen.Changed -= Fit;
    }

    void Tick()
    {
        currentTime--;
        calculatingMachine!.FillAmount = timePosition!.Value = (float)currentTime / AllTime;
        if (crowd.TryGetValue(currentTime, out int most)) ProduceFishs.Instance.MaxnumberFish = most;
        if (currentTime == lastSeconds)
        {
            calculatingMachine.Sprite = calculatingRed;
            calculatingScreen!.Active = true;
            AudioManager.PlaySound(Sounds.LastSeconds);
        }
        else if (currentTime == 60) AudioManager.PlayVoiceForDescription(Voices.OneMoreMinute);
    }
}
