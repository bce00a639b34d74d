/*
 * Runs the countdown in which an eaten fish can be brought back. Show starts heartbeat, voice and
 * pointing hand and fills the heart through Init, then OnFrame drains it and ends the game as lost
 * below zero. Pressing the revive button calls StopTimer, which freezes the countdown until the
 * next Init.
 */
using Lumetto.Yiro;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A second chance for an eaten fish, as long as the heart isn't empty.</summary>
public sealed class ReviveUIController : Component
{
    public ReviveHeart reviveHeart = null!;

    /// <summary>Seconds.</summary>
    public int countTime = 5;

    [NotAuthored] public bool needTimer = true;

    float timer;
    ReviveButton reviveButton = null!;
    AudioData? reviveTimerAudio;
    Tween? voiceTween;

    public void Show()
    {
        Object.Active = true;
        voiceTween = Tweens.DelayedCall(1.7f, static () => GameAudio.Say(Voices.TryAgain), this);
        reviveTimerAudio = GameAudio.Sfx.Play(Sounds.Heart);
        Init();
        var guide = UIController.Instance!.guideUI;
        guide.selectFishFingerPoint.Position = reviveButton.Transform.ToWorld(new(30, -18, 0));
        guide.ShowSelectFishGuide(hasFish: true);
    }

    public void Init()
    {
        reviveHeart.Init(countTime);
        needTimer = true;
        timer = countTime;
    }

    public void Hide()
    {
        timer = countTime;
        // The hand is shared with the lessons, so it is put away only if this screen was open and
        // may have been using it.
        if (Object.Active) UIController.Instance!.guideUI.HideSelectFishGuideGuide();
        Object.Active = false;
        // The voice waits 1.7 seconds, and without this it could still speak after the screen has
        // closed.
        voiceTween?.Kill();
        reviveTimerAudio?.Stop();
    }

    public void StopTimer() => needTimer = false;

    protected override void OnCreated() => reviveButton = GetInChildren<ReviveButton>(includeInactive: true)!;

    protected override void OnFrame()
    {
        if (!needTimer || EatFishGameManager.Instance == null) return;
        timer -= Time.Delta;
        if (timer < 0) EatFishGameManager.Instance.GameOver(isWin: false);
        else reviveHeart.ChangeHeartUI(timer);
    }
}
