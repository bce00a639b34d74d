namespace Lumetto.LittleGame.FishEatFish;

// How it shows itself: when it comes, when it has grown, when it is back, and when the child doesn't touch it.
public partial class PlayerFish
{
    /// <summary>Seconds of the spawner's rest when it has grown, and when it is back.</summary>
    const float sceneRest = 5;

    /// <summary>One of the six phases of the idle sway takes so long, in seconds.</summary>
    public float idleShowSpeed = 0.25f;
    public float maxIdleShowAngle = 20;

    float showDuration = 1, showTimer, turnSpeed = 1; // turns a second
    float maxInvulnerableTime = 4, invulnerableTimer, invulnerableAfterInterrupt = 1;
    float startIdleShowTime = -1;
    bool couldInterruptShowTurn;
    Action? showTurnCallback;
    Tween? suspendTween, changeSizeTween;

    /// <summary>It spins for joy.</summary>
    public bool isShowTurning { get; private set; }

    /// <summary>Bigger fish can't eat it.</summary>
    public bool isInvulnerable { get; private set; }

    /// <param name="size">It grows to this size meanwhile.</param>
    /// <param name="voiceKey">What is said, if anything.</param>
    /// <param name="hide">It comes out of nothing.</param>
    /// <param name="speed">Turns a second.</param>
    /// <param name="duration">Seconds.</param>
    /// <param name="needEffect">In a bubble and with light.</param>
    /// <param name="maxInvulnerableTime">Seconds in which it can't be eaten.</param>
    public void Show(float size, string voiceKey, bool hide, bool playAni, bool turn, float speed, float duration, bool needEffect,
        bool playShowVoice, float maxInvulnerableTime)
    {
        couldInterruptShowTurn = false;
        showDuration = duration;
        turnSpeed = speed;
        showTimer = 0;
        isInvulnerable = true;
        Stop(needInitRotation: true);
        UIController.Instance!.dangerEffect.Hide(isInterrupt: false);
        this.maxInvulnerableTime = maxInvulnerableTime;
        invulnerableAfterInterrupt = maxInvulnerableTime - 3;
        if (playAni) fishAni?.PlayShow();
        if (hide) Transform.LocalScale = new(0.01f);
        if (needEffect) ShowInBubble();
        if (voiceKey != "") GameAudio.Say(voiceKey);
        changeSizeTween?.Kill();
        changeSizeTween = Transform.ScaleTo(size, showDuration).Ease(Ease.OutElastic);
        isShowTurning = turn;
        isBeEaten = false;
        if (playShowVoice) PlayShowVoice();
    }

    void ShowInBubble()
    {
        Tweens.DelayedCall(0.3f, () =>
        {
            Game.playerBubble.Show(this);
            showEffect?.Active = true;
        }, this);
        Tweens.DelayedCall(1.75f, Game.playerBubble.Hide, this);
        GameAudio.Sfx.Play(Sounds.Show);
    }

    void ShowTurn()
    {
        if (!isShowTurning) return;
        if (showTimer > showDuration)
        {
            isShowTurning = false;
            var then = showTurnCallback;
            showTurnCallback = null;
            then?.Invoke();
        }
        showTimer += Time.Delta;
        Transform.Turn(new(0, -360 * turnSpeed * Time.Delta, 0));
    }

    /// <summary>A child who can't wait goes on at once, once the show has told the news. Beginners see all of it.</summary>
    public bool InterruptShowTurn()
    {
        if (!couldInterruptShowTurn || level == 0 || level == 1 && Game.isNeedGuide) return false;
        isShowTurning = false;
        showTimer = 0;
        maxInvulnerableTime = invulnerableTimer + invulnerableAfterInterrupt;
        suspendTween?.Kill();
        changeSizeTween?.Kill();
        Transform.LocalScale = new(size);
        Tweens.DelayedCall(1, AIFishCreator.Instance!.UnSuspend, this);
        return true;
    }

    void CountInvulnerability()
    {
        if (!isInvulnerable) return;
        invulnerableTimer += Time.Delta;
        if (invulnerableTimer <= maxInvulnerableTime) return;
        invulnerableTimer = 0;
        isInvulnerable = false;
    }

    /// <summary>Grows by a level, unless it is at the top.</summary>
    public void Evolution()
    {
        if (Game.evolutionPoints.Length == level + 1) return;
        level++;
        Game.AddPlayerLevel();
        Show(size, voiceKey: "", hide: false, playAni: false, turn: true, speed: 1.5f, duration: 4, needEffect: false, playShowVoice: true, maxInvulnerableTime: 5.5f);
        var others = AIFishCreator.Instance!;
        others.Suspend(suspendAnimator: false);
        suspendTween?.Kill();
        // In the first lessons and in the one about the crown, their end lets the others go on.
        if (!Game.isNeedGuide && !Game.HasFinishCrownGuide) showTurnCallback = UIController.Instance!.guideUI.StartCrownGuide;
        else if (!Game.isNeedGuide) suspendTween = Tweens.DelayedCall(sceneRest, others.UnSuspend, this);
        else if (level == 1)
        {
            var guide = UIController.Instance!.guideUI;
            guide.isInBigFishGuide = true;
            Tweens.DelayedCall(2, guide.StartBIgFishGuide, this);
        }
        others.UpdateBiggerAIFishes(level);
        TrailAdaption();
    }

    /// <summary>The light of its new level has reached it.</summary>
    public void StopEvolutionTurn()
    {
        if (Game.HasFinishCrownGuide) Tweens.DelayedCall(0.8f, () => couldInterruptShowTurn = true, this);
        fishAni?.PlayShow();
    }

    // ---- eaten, and back ----

    public override void EatFish()
    {
        base.EatFish();
        GetInChildren<PlayerFishDoSize>()?.ShowEatFishChangeSize();
    }

    public override void BeEaten(FishBase eater)
    {
        base.BeEaten(eater);
        if (eater is AIFish hunter) hunter.isRushing = hunter.canLookPlayer = false;
        moveEffect?.HideNow();
        var ghost = UIController.Instance!.playUI.ghost;
        ghost.Show(Transform.Position);
        GameAudio.Sfx.Play(Sounds.Eaten);
        float voice = GameAudio.Say(Voices.Gobbled).Length;
        isBeEaten = true;
        body.Enabled = false;
        changeSizeTween?.Kill();
        changeSizeTween = Transform.ScaleTo(0.01f, eatenFlyDuration).OnEnd(() => Suspend(suspendAnimator: true, suspendImmediately: true));
        Tweens.DelayedCall(EatFishGameManager.isPush ? voice : ghost.flyDuration + 0.3f, Game.BeEaten, this);
    }

    public void Revive()
    {
        var others = AIFishCreator.Instance!;
        others.Suspend(suspendAnimator: false);
        Tweens.DelayedCall(sceneRest, others.UnSuspend, this);
        ChangeZAxis(FishTools.PlayerPlane);
        body.Enabled = true;
        hasClick = false;
        InitEatenParameter();
        invulnerableTimer = 0;
        Show(size, Voices.ImBack, hide: true, playAni: true, turn: true, speed: 1, duration: 3, needEffect: true, playShowVoice: false, maxInvulnerableTime: 8);
        couldInterruptShowTurn = true;
    }

    // ---- pauses ----

    /// <param name="suspendAnimator">It holds its pose.</param>
    /// <param name="suspendImmediately">It stops here and now; otherwise it ends its way and only no longer heeds the finger.</param>
    public void Suspend(bool suspendAnimator, bool suspendImmediately)
    {
        if (suspendImmediately) Suspend(suspendAnimator);
        else isAutoMove = true;
    }

    public override void UnSuspend()
    {
        base.UnSuspend();
        isAutoMove = false;
    }

    // ---- while the child doesn't touch it ----

    /// <summary>Looks to both sides for a second, rests for half of one, and so on.</summary>
    void SwayIdly()
    {
        if (startIdleShowTime < 0) startIdleShowTime = Time.Now;
        float time = (Time.Now - startIdleShowTime) / idleShowSpeed, share = time % 1;
        float yaw = ((int)time % 6) switch { 0 => share, 1 => 1 - share, 2 => -share, 3 => share - 1, _ => 0 };
        Transform[0].LocalEuler = new(0, yaw * maxIdleShowAngle, 0);
    }

    void EndSway()
    {
        if (startIdleShowTime < 0) return;
        Transform[0].LocalEuler = default;
        startIdleShowTime = -1;
    }
}
