using Lumetto.Yiro;
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The child's fish. It swims to the held finger, eats who is smaller and grows.</summary>
public partial class PlayerFish : FishBase
{
    /// <summary>The fish stays in view: it swims to the upper left of the finger that would hide it. In screen units.</summary>
    static readonly Vector2 besideFinger = new(-85, 85);

    const float slowest = 0.35f; // units a second; below that it has arrived

    public ParticleSystem? evolutionEffect, eatFishEffect;
    public DelayHideMoveEffect? moveEffect;
    public SceneObject? goldenMoveEffeft;

    /// <summary>Seen while it shows itself. The bubble around it hangs beside this.</summary>
    public SceneObject? showEffect;
    public TrailRenderer? trailRenderer;

    /// <summary>From here on it swims more slowly, so as to stop at its target.</summary>
    public float slowDownDistance = 0.5f;

    /// <summary>Seconds of a turn towards the finger.</summary>
    public float turnToDuration = 0.4f;

    /// <summary>More while it swallows.</summary>
    [NotAuthored] public float eatSpeedUpScale = 1;

    /// <summary>False while a won round comes to its end.</summary>
    [NotAuthored] public bool canEatFish = true;

    readonly List<AIFish> hunters = [];
    CapsuleCollider body = null!;
    Vector3 moveTarget, lookTarget;
    float originStartWidth, originEndWidth;
    bool isAutoMove, hasClick;
    AudioData? swimAudioData, eatFishAudioData;

    static EatFishGameManager Game => EatFishGameManager.Instance!;

    protected override float[] SpeedTable => Game.playerSpeed;
    protected override List<float> SizeTable => Game.playerFishSizeTable[Game.currentFishIndex].sizeTable;
    protected override int FishTrueIndex => FishTools.GetTruePlayerIndex(Game.currentFishIndex);
    public override float maxSpeed => Game.playerSpeed[0] * (Game.goldenTimeController.isInGoldenTime ? 2 : 1);

    /// <summary>How fast it slows down before its target, in units a second, each second.</summary>
    public float slowAcceleration => MathF.Pow(maxSpeed * eatSpeedUpScale, 2) / (2 * slowDownDistance);

    /// <summary>The computer fish that hunt it.</summary>
    public IReadOnlyList<AIFish> hunterList => hunters;
    public bool isBeEaten { get; private set; }

    /// <summary>Where it will be in the next frame.</summary>
    public Vector3 GetNextFramePosition() => Transform.Position + moveVelocity * Time.Delta;

    /// <summary>False if that one was hunting it already.</summary>
    public bool AddHunter(AIFish hunter)
    {
        if (hunters.Contains(hunter)) return false;
        hunters.Add(hunter);
        return true;
    }

    public bool RemoveHunter(AIFish hunter) => hunters.Remove(hunter);
    public void ForgetHunters() => hunters.Clear();

    // ---- its life ----

    protected override void OnCreated()
    {
        base.OnCreated();
        body = Get<CapsuleCollider>()!;
        moveTarget = Transform.Position;
        if (trailRenderer != null) (originStartWidth, originEndWidth) = (trailRenderer.StartWidth, trailRenderer.EndWidth);
    }

    protected override void OnStarted()
    {
        FaceRight();
        TrailAdaption();
    }

    protected override void OnDestroyed() => swimAudioData?.Stop();

    protected override void OnFrame()
    {
        base.OnFrame();
        if (EatFishGameManager.Instance == null || isSuspend) return;
        bool isSwimming = moveVelocity.Length() > 0.05f;
        if (isSwimming) fishAni?.PlaySwim();
        else
        {
            fishAni?.PlayIdle();
            if (!isShowTurning && hasClick) StartLookAt(Vector2.Zero, 2, autoToCentre: true);
        }
        ReadFinger();
        Swim();
        Move();
        ShowTurn();
        CountInvulnerability();
        ShowMoveEffects();
        if (Game.idleDuration > 5) SwayIdly();
    }

    // ---- steering ----

    /// <summary>Swims somewhere by itself; the finger has to wait.</summary>
    public void AutoMove(Vector3 target)
    {
        isAutoMove = true;
        moveTarget = FishTools.PositionChangeZInCamera(target, Transform.Position.Z);
        StartLookAt(moveTarget, turnToDuration);
    }

    /// <summary>Gives it back to the finger.</summary>
    public void EndAutoMove() => isAutoMove = false;

    /// <summary>Stays where it is.</summary>
    public void Stop(bool needInitRotation)
    {
        if (needInitRotation) FaceRight();
        moveTarget = lookTarget = Transform.Position;
        needTurn = false;
    }

    void FaceRight()
    {
        forward = new(1, 0);
        Transform.LocalRotation = Quaternion.FromEuler(0, -HorizontalMaxAngle, 0);
    }

    void ReadFinger()
    {
        if (Input.WentDown())
        {
            Game.UpdateFollowBubblePosition(Input.MousePosition);
            Game.ShowClickBubble(Input.MousePosition);
        }
        if (isAutoMove || isBeEaten || !Input.IsDown()) return;
        if (Pointers.Cast(Input.MousePosition).Object is { Layer: Layers.Ui }) return; // a button's press
        EndSway();
        if (isShowTurning && !InterruptShowTurn()) return;
        var finger = FishTools.FixedScreenPos(new(Input.MousePosition, 0));
        if (Game.isInGuide) FollowGuide(finger);
        else FollowFinger(finger);
    }

    void FollowFinger(Vector3 finger)
    {
        Game.BubbleFollow();
        hasClick = true;
        lookTarget = FishTools.ScreenToSea(new Vector2(finger.X, finger.Y) + besideFinger, Transform.Position.Z);
        moveTarget = InReach(lookTarget);
        StartLookAt(lookTarget, turnToDuration);
    }

    /// <summary>The nearest place at which it doesn't leave the map.</summary>
    static Vector3 InReach(Vector3 place)
    {
        Vector3 low = Game.cameraController.boundaryLeftDownPoint, high = Game.cameraController.boundaryRightUpPoint;
        return new(Math.Clamp(place.X, low.X, high.X), Math.Clamp(place.Y, low.Y, high.Y), place.Z);
    }

    /// <summary>In a lesson it only does what that is about.</summary>
    void FollowGuide(Vector3 finger)
    {
        var guide = UIController.Instance!.guideUI;
        if (!guide.IsFinishHitGuide()) return;
        hasClick = true;
        AutoMove(guide.isInBigFishGuide ? FishTools.ScreenToSea(new(finger.X, finger.Y)) : guide.finishGuideHitPoint);
        if (guide.isInBigFishGuide) guide.ResetBigFishArriveTime();
    }

    void Swim()
    {
        var way = moveTarget - Transform.Position;
        float distance = way.Length();
        if (distance < 1e-4f)
        {
            if (moveVelocity != default) Rest();
            return;
        }
        float speed = maxSpeed * eatSpeedUpScale;
        if (distance <= slowDownDistance) speed = MathF.Sqrt(2 * slowAcceleration * distance);
        if (speed < slowest)
        {
            Rest();
            return;
        }
        moveVelocity = way / distance * speed;
        if (swimAudioData is not { IsLoaded: true }) swimAudioData = GameAudio.Sfx.Play(Sounds.Swim, loop: true);
        else if (!swimAudioData.IsPlaying) swimAudioData.Play();
    }

    void Rest()
    {
        moveVelocity = default;
        if (swimAudioData is { IsPlaying: true }) swimAudioData.Stop();
    }

    // ---- effects ----

    public void PlayEatEffect() => eatFishEffect?.Play();
    public void ShowEvolutionEffect() => evolutionEffect?.Play();

    /// <summary>Grows or shrinks to the size of its level.</summary>
    public void UpdateSize() => Transform.ScaleTo(size, 0.5f);

    /// <summary>The larger the fish, the wider its trail.</summary>
    public void TrailAdaption()
    {
        if (trailRenderer == null) return;
        trailRenderer.StartWidth = originStartWidth * size * 0.85f;
        trailRenderer.EndWidth = originEndWidth * size * 0.85f;
    }

    void ShowMoveEffects()
    {
        bool isGolden = AIFishCreator.Instance is { isInGoldenTime: true };
        goldenMoveEffeft?.Active = isGolden;
        if (!isGolden && moveVelocity.Length() > 0.1f) moveEffect?.InterruptHide();
        else moveEffect?.Hide();
    }

    // ---- sounds ----

    protected override void PlayEatVoice()
    {
        if (eatFishAudioData is { IsPlaying: true }) return;
        eatFishAudioData = GameAudio.Sfx.Play(Sounds.Fish(Game.currentFishIndex, FishMood.Yum));
    }

    public void PlayShowVoice() => GameAudio.Sfx.Play(Sounds.Fish(Game.currentFishIndex, FishMood.Hey));
}
