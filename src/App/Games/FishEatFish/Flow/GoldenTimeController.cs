using Lumetto.Product;
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// Golden time, the big moment of a round: everything can be eaten, against the clock. Reached once in a round, and
/// won when the clock has run out.
/// </summary>
public sealed class GoldenTimeController : Component
{
    /// <summary>Seconds.</summary>
    public int goldenDuration = 15;

    bool isAlreadyStartGoldenTime, isInSlowTime;
    Tween? ending;

    /// <summary>The clock runs.</summary>
    public bool isInGoldenTime { get; private set; }

    /// <summary>Seconds left.</summary>
    public float goldenTimer { get; private set; }
    public bool isSuspend { get; private set; }

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    static PlayUIController Hud => UIController.Instance!.playUI;
    static AIFishCreator Spawner => AIFishCreator.Instance!;

    /// <summary>The game holds its breath, and light flies from the golden bottle to every fish in the picture.</summary>
    public void StartGoldenTime()
    {
        if (isAlreadyStartGoldenTime) return;
        isAlreadyStartGoldenTime = true;
        Game.Suspend(suspendPlayerAnimator: false, suspendGolden: false, playerImmediately: false, suspendAIAni: true);
        var seen = new List<AIFish>();
        foreach (var thing in Spawner.activeAIFishList)
            if (thing.Get<AIFish>() is { isEatCall: false } fish && FishTools.IsWorldPointInNewScreen(thing.Transform.Position, 25, 10)) seen.Add(fish);
        Hud.ShowGoldenEffect(seen, IntoGoldenTime, duration: 1, flyDuration: 0.3f);
        GameAudio.Sfx.Play(Sounds.Gold);
    }

    public void IntoGoldenTime()
    {
        Game.UnSuspend();
        Hud.goldenUIEffect.Play();
        Game.PlayBGM03();
        GameAudio.Say(Voices.GoldenTime);
        Hud.ShowClock();
        isInGoldenTime = true;
        goldenTimer = goldenDuration;
        Spawner.StartGoldenTime();
    }

    /// <summary>The round is over.</summary>
    /// <param name="isNeedTimeSlow">It was won: the child swims on for a while before the result comes.</param>
    public void FinishGoldenTime(bool isNeedTimeSlow)
    {
        if (!isNeedTimeSlow)
        {
            EndGoldenTime();
            return;
        }
        if (isInSlowTime) return;
        isInSlowTime = true;
        Hud.clockSlider.Hide();
        Game.playerFish!.canEatFish = false;
        Hud.ShowVictory();
        Game.NextGameUnlockFish(); // it can't be lost on the way to the crown
        ending = Tweens.DelayedCall(0.5f, () =>
        {
            isInGoldenTime = false;
            Spawner.StopCreating();
            ending = Tweens.DelayedCall(6, EndGoldenTime, this);
        }, this);
    }

    public void EndGoldenTime()
    {
        Log.Warning("结束黄金时间");
        Init();
        Game.EndGame();
    }

    public void Init()
    {
        ending?.Kill();
        isAlreadyStartGoldenTime = isInSlowTime = isInGoldenTime = false;
        NativePluginEventHandler.StartTime();
        Tweens.TimeScale = 1;
        goldenTimer = goldenDuration;
        Hud.HideClock();
        Hud.goldenUIEffect.Stop();
        Spawner.EndGoldenTime();
    }

    public void Suspend() => isSuspend = true;
    public void UnSuspend() => isSuspend = false;

    protected override void OnStarted() => goldenTimer = goldenDuration;

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null || isSuspend) return;
        if (isInGoldenTime)
        {
            goldenTimer -= Time.Delta;
            if (goldenTimer <= 0) Game.GameOver(isWin: true);
            else Hud.clockSlider.SetSliderValue(goldenTimer);
        }
        if (Input.WentDown(Key.G) && CommonUtility.IsCanShowTestBtn) Game.AddPoint(1000);
    }
}
