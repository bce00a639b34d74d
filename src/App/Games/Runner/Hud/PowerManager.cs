using Lumetto.Framework.Extension;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>
/// The car's power. Driving uses it up. An empty car stops and may be charged; after two windows in a row the
/// third stop ends the run.
/// </summary>
[ExecutionOrder(5)] // before the manager that may restore its value
public class PowerManager : Singleton<PowerManager>
{
    const int mostWindows = 2;

    /// <summary>Charge below which the car warns.</summary>
    const float low = 0.22f;

    /// <summary>What the sun gives to a child that doesn't charge.</summary>
    const float gift = 0.5f;

    /// <summary>The part of a full meter that each step of the drain costs.</summary>
    const float usual = 0.02f;

    /// <summary>Seconds in which an empty car rolls out.</summary>
    const float rollTime = 0.5f;

    const string chargeName = "看广告充电", cancelName = "Cancle", alarm = RoadSounds.LowPower;

    /// <summary>Windows shown since the last run ended for lack of power.</summary>
    public static int failCount;

    /// <summary>The last waves are reached.</summary>
    public static bool isShowPowerProps;

    public Slider power = null!;
    public SceneObject? lowPowerEffect, lowPowerEffect2;

    /// <summary>The window that offers to charge.</summary>
    public SceneObject _resurrectionAnim = null!;
    public SceneObject? UIEffect, powerCube, powerCubePos;

    /// <summary>The window's buttons take a press.</summary>
    [NotAuthored] public bool canClock = true;

    /// <summary>Power is being used.</summary>
    [NotAuthored] public bool isBegin;
    [NotAuthored] public bool isMoving, isNormalSpeedBase = true;

    /// <summary>A charge prop is on the road already.</summary>
    [NotAuthored] public bool isEntered;

    /// <summary>Steps of the drain in a second: how far a full meter reaches.</summary>
    public float StepsPerSecond = 1;
    float usingPower = usual;
    Routine? stop;

    /// <summary>What a step of the drain costs.</summary>
    public float UsingPower
    {
        get => DriveCar.Instance.useAutoMove && isNormalSpeedBase ? usual : usingPower;
        set => usingPower = value;
    }

    /// <summary>The car uses its power on a road where it can stop: the sea carries an empty one to the beach.</summary>
    bool IsOnRoad => isBegin && DriveCar.Instance is { useAutoMove: true, isInBolang: false };

    Transform chargeButton => _resurrectionAnim.Transform.Find(chargeName)!;
    Transform cancelButton => _resurrectionAnim.Transform.Find(cancelName)!;

    /// <summary>Starts to drive, or goes on.</summary>
    public void StartGame(bool isFirst)
    {
        var car = DriveCar.Instance;
        car.SetBoth("driving", true);
        isBegin = true;
        if (isFirst) car._controlSpeed = PositionHelp.Instance._controlSpeed = 5;
        car.SetSpeed(car._speedBase, 3);
        car.useAutoMove = PositionHelp.Instance.useAutoMove = true;
        isMoving = true;
        Object.Active = true;
    }

    /// <summary>The car rolls out and stops.</summary>
    public void ShowNonePower()
    {
        HideWarnings();
        stop = StartRoutine(RollOut());
    }

    /// <summary>Offers to charge the car.</summary>
    public void ShowAd()
    {
        RunnerSound.Play(RoadSounds.NoPower);
        RunnerSound.Stop(alarm);
        _resurrectionAnim.Active = true;
        cancelButton.Object.Active = chargeButton.Object.Active = true;
        DataManager.UmengData.resurrectionCount++;
    }

    public void ADClick()
    {
        DataManager.UmengData.ADClickCount++;
        ADTEST();
    }

    public void ADTEST()
    {
        _resurrectionAnim.Active = true;
        FillPowerBtn();
    }

    public void FillPowerBtn()
    {
        DataManager.isFirstProps = isEntered = DataManager.isFirstGame = false;
        StreamPrefs.SetBool("星焰会第一次游戏", false);
        StreamPrefs.Save();
        chargeButton.Object.Active = cancelButton.Object.Active = false;
        ShowFillPowerAnim(1);
    }

    /// <summary>The icon flies to the meter, then the meter fills.</summary>
    public void ShowFillPowerAnim(float getValue, Action? action = null)
    {
        powerCubePos ??= TestUpAndDown.Instance.Transform.Find("PowerMovePos")!.Object;
        powerCube ??= TestUpAndDown.Instance.Transform.Find("powerCube")!.Object;
        _resurrectionAnim.Transform[0].Object.Active = false;
        var icon = (RectTransform)powerCube.Transform;
        var rest = icon.AnchoredPosition3;
        powerCube.Active = true;
        RunnerSound.Play(RoadSounds.Charged);
        icon.MoveTo(powerCubePos.Transform.Position, 1).Ease(Ease.Linear).OnEnd(() => CalculatePower(getValue, () =>
        {
            icon.AnchoredPosition3 = rest;
            powerCube.Active = false;
            UIEffect?.Active = false;
        }));
    }

    public void CalculatePower(float powerValue, Action? action = null) => Fill(() =>
    {
        DriveCar.Instance.canSpeedUp = true;
        isNormalSpeedBase = isShowPowerProps = false;
        GoOn();
        action?.Invoke();
    });

    /// <summary>Too many stops: the run is over.</summary>
    public void EndGame(bool isWin)
    {
        RunnerSound.Stop(alarm);
        _resurrectionAnim.Active = false;
        DataManager.Instance.Handle?.Active = false;
        TestUpAndDown.Instance.FailRotate();
    }

    /// <summary>The Chinese line alone; the child hears its own language.</summary>
    public void NoAdClick() => AudioHelper.Play("Audios/Voice/zh/vQVOX00064");

    /// <summary>At a charge prop on the road.</summary>
    internal void Recharge() => Fill(() => UIEffect?.Active = false);

    /// <summary>At a gate: full at once, and another charge prop may come.</summary>
    internal void Refill()
    {
        power.Value = 1;
        isEntered = isShowPowerProps = false;
        HideWarnings();
    }

    internal void HideWarnings()
    {
        lowPowerEffect?.Active = false;
        lowPowerEffect2?.Active = false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Screen.Shape > 2)
        {
            Shift((RectTransform)Transform);
            Shift((RectTransform?)TestUpAndDown.Instance.Transform.Find("PowerMovePos"));
        }
        ((RectTransform)cancelButton).AnchoredPosition3 = new(130, 145, 0);
        CommonUtility.LoopScaleTweenBigToLittle(chargeButton, 0.85f, 0.5f, true, 2);
        cancelButton.Get<Button>()?.DestroyNow();
        Object.Active = false;
        SceneObject.Find("触发器集合")?.Transform.Find("充电道具组气泡")?.Object.Active = false;

        static void Shift(RectTransform? box)
        {
            if (box is not null) box.AnchoredPosition -= new Vector2(70, 0);
        }
    }

    protected override void OnStarted()
    {
        var (charge, cancel) = (chargeButton, cancelButton);
        CommonUtility.AddUIButtonListener(charge.Get<Button>(), () => Answer(ADClick), () => CommonUtility.StopLoopScaleTween(charge), 0.88f);
        CommonUtility.AddUIButtonListener(cancel.Object.Add<Button>(), () => Answer(Decline), scale: 1.1f);
    }

    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.PageDown)) ADTEST();
        if (isBegin) Drain(UsingPower * StepsPerSecond * Time.Delta);
    }

    /// <summary>A second press waits until the car drives again.</summary>
    void Answer(Action action)
    {
        if (!canClock) return;
        canClock = false;
        action();
    }

    /// <summary>An empty car is never left standing: the sun gives a little.</summary>
    void Decline()
    {
        cancelButton.Get<AudioSource>()?.Play();
        cancelButton.Get<TweenAnimation>()?.Restart();
        RunnerSound.Say(RoadSounds.SunHelps);
        Tweens.Change(power.Value, gift, 0.6f, value => power.Value = value).OwnedBy(this).OnEnd(GoOn);
    }

    void GoOn()
    {
        StartGame(true);
        _resurrectionAnim.Active = false;
        _resurrectionAnim.Transform[0].Object.Active = true;
        canClock = true;
    }

    void Fill(Action end)
    {
        UIEffect?.Active = true;
        Tweens.Change(() => power.Value, 1, 1, value => power.Value = value).OwnedBy(this).OnEnd(end);
    }

    void Drain(float amount)
    {
        float before = power.Value;
        power.Value = MathF.Max(0, before - amount);
        if (before >= low && power.Value < low) Warn();
        if (power.Value == 0 && IsOnRoad && stop is not { IsOver: false }) ShowNonePower();
    }

    IEnumerator RollOut()
    {
        var car = DriveCar.Instance;
        float speed = car._controlSpeed, left = power.Value;
        for (float time = 0; ; time += Time.Delta)
        {
            // A gate has filled the meter meanwhile, or the car has reached a charge prop, the air, the sea or the finish.
            if (power.Value > left || !IsOnRoad) yield break;
            if (time >= rollTime) break;
            car.Drive(speed * (1 - time / rollTime)); // in each frame: something else may change the speed too
            yield return null;
        }
        car.SetBoth("driving", false);
        car.useAutoMove = PositionHelp.Instance.useAutoMove = false;
        if (failCount < mostWindows)
        {
            failCount++;
            ShowAd();
        }
        else
        {
            failCount = 0;
            EndGame(false);
        }
    }

    void Warn()
    {
        lowPowerEffect?.Active = true;
        lowPowerEffect2?.Active = true;
        RunnerSound.Play(alarm);
    }
}
