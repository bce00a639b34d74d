using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>
/// A fish of the pond. It swims through two areas and away, unless the bait calls it: then it bites, fights while the
/// child turns the wheel, and is landed or gets away.
/// </summary>
public sealed partial class FishMoving : Component
{
    const float calm = 0.7f;      // speed away from the bait
    const float hungry = 1.5f;    // to the bait
    const float hooked = 0.55f;   // on the hook

    /// <summary>Where along z the point lies to which the wheel pulls a fish, and one that has friends with it: that comes easily.</summary>
    const float pull = 20, easyPull = 12;

    /// <summary>So far the others keep away from one that fights, or nobody would see it.</summary>
    const float room = 1.1f;

    /// <summary>So near to the finch, in depth, a fish can be lifted out.</summary>
    const float reach = 0.9f;

    public FishType fishtype;
    [NotAuthored] public Movingtype movingtype;
    public SceneObject? swimmingEffect, struggleEffect, feedbackEffect;

    /// <summary>The bar over it; its second child shows the time that is left.</summary>
    public SceneObject? reactionObj;
    public List<SceneObject> jumpEffect = [];

    /// <summary>It swims small and deep. Biting, it grows to its full size, and rises by so much to the surface.</summary>
    public float Rise;

    /// <summary>The height at which its body clears the planks of the jetty.</summary>
    public float OverWood;

    /// <summary>It takes line, since the wheel isn't turned.</summary>
    [NotAuthored] public bool backmove;

    /// <summary>Seconds to land it.</summary>
    [NotAuthored] public float reactionTime;

    /// <summary>Seconds that have passed.</summary>
    [NotAuthored] public float reactionCurrent;

    /// <summary>For models that bring one; the fight goes by the time alone.</summary>
    public float reactionValue;

    /// <summary>How strongly a turn of the wheel pulls it.</summary>
    [NotAuthored] public float HoldSpeed;

    /// <summary>Its row in the level's list.</summary>
    [NotAuthored] public int SelffishOrder;

    /// <summary>Areas of the pond that it has entered.</summary>
    [NotAuthored] public int arrivalNum;

    /// <summary>Where the line is tied.</summary>
    public Transform? fishMouth;

    readonly Hashtable arrivalHashtable = [];
    GroundAgent Agent = null!;
    Camera _camera = null!;
    Vector3 aboveDestination;
    float agentRadius, farthest = float.MaxValue, turnedBack;
    bool isRedImage, IsBack, _fishDisable;

    /// <summary>It is on the hook and fights.</summary>
    public bool isReaction { get; set; }
    public Animator? selfAnimator { get; set; }

    /// <summary>It glitters, and brings more time.</summary>
    public bool Awardtime { get; set; }

    /// <summary>It is there to be caught first.</summary>
    [NotAuthored] public bool Waits;

    /// <summary>The finch can lift it out.</summary>
    internal bool IsInReach => MathF.Abs(Transform.Position.Z - Pond.fenfen!.Position.Z) < reach;

    static GofishingControl Pond => GofishingControl.Instance;
    static Drawfishline Line => Drawfishline.Instance;
    bool IsTarget => GofishingControl.targetFish == Object;

    /// <summary>Goes for the bait, and none that plays around there keeps it away.</summary>
    public void Changedestination(Vector3 destination)
    {
        Agent.Destination = destination;
        Hurry();
        farthest = float.MaxValue;
        MayLeave(false);
    }

    /// <summary>Lets the bait be, or with false has the line taken in without it.</summary>
    public void originaldestination(bool isOrigin)
    {
        if (isOrigin)
        {
            Agent.Enabled = true;
            Agent.Destination = aboveDestination;
            Agent.Speed = calm;
            Agent.GoesFirst = false;
            Agent.IsStopped = false;
            MayLeave(true);
            Pond.ShowMark(false);
            return;
        }
        if (struggleEffect != null) struggleEffect.Active = false;
        Line.FishingRod(static () =>
        {
            Line.Init();
            FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.钓鱼前待机);
            Pond.ChangCameraPos(false);
        });
    }

    /// <summary>The others make way for it.</summary>
    internal void Hurry()
    {
        Agent.Speed = hungry;
        Agent.GoesFirst = true;
    }

    /// <summary>It has bitten, and turns to the finch to fight.</summary>
    public void ChangeBackmove()
    {
        Agent.IsStopped = true;
        Agent.Speed = hooked;
        AudioManager.PlaySound(Sounds.LineTightens);
        Line.ChangeFishLine();
        Pond.ShowMark(false);
        if (Line.target_z >= -1) IsBack = true;
        else FollowMouth();
        selfAnimator?.Play("spzhengzha", normalizedTime: 0);
        Pond.ShowEndline(true);
        if (struggleEffect != null) struggleEffect.Active = true;
        if (swimmingEffect != null) swimmingEffect.Active = false;
        FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.拉线);
        FishingTurntable.Instance.Contrarotate(fishtype);
        Transform.FaceTo(Pond.fenfen!.Position with { Y = Transform.Position.Y }, 1).OnEnd(BeginFight);
    }

    /// <summary>Swings to both sides of the line.</summary>
    public void ShowSwing(bool swing)
    {
        if (swing) StartRoutine(SwingMoving(true));
        else StopAllRoutines();
    }

    public IEnumerator SwingMoving(bool _start)
    {
        // Degrees in a twentieth of a second.
        const float change = 0.04f, fastest = 0.28f;
        float speed = 0, way = -change;
        while (_start)
        {
            yield return Wait.Seconds(0.05f);
            if (!IsInScreen()) continue;
            speed += way;
            if (MathF.Abs(speed) >= fastest - change / 2) way = -MathF.Sign(speed) * change;
            var middle = Pond.fenfen!.Position;
            var turn = Quaternion.About(Vector3.UnitY, speed);
            Transform.Position = middle + Vector3.Transform(Transform.Position - middle, turn);
            Transform.Rotation = Quaternion.Concatenate(Transform.Rotation, turn);
        }
    }

    /// <summary>The wheel turns.</summary>
    /// <param name="pass">By this part of a full turn.</param>
    public void HoldbaitMove(float pass)
    {
        ResistWhirlpool();
        if (isReaction) Line.PullToFinch(Transform.Position, Pond.obstacletype == ObstacleType.鱼群 ? easyPull : pull);
        var place = Vector3.Lerp(Transform.Position, Line.origin!.Position, Math.Clamp(HoldSpeed * pass, 0, 1));
        Transform.Position = isReaction ? place with { Y = 0 } : place;
        Pond.ChangCameraPos(true, HoldSpeed, pass);
        FollowMouth();
        if (!FishingTurntable.Instance.isAudo || !IsInReach) return;
        FishingTurntable.Instance.isAudo = false;
        Pond.CompleteLunch();
    }

    /// <summary>It wasn't landed in time.</summary>
    public void Releasefish()
    {
        if (!isReaction) return;
        isReaction = false;
        Fishresult(false);
        Pond.ShowEndline(false);
        FishingTurntable.Instance.backrotate = backmove = false;
        if (reactionObj != null) reactionObj.Active = false;
        Pond.LoseFriends();
    }

    public void Fishresult(bool fishingresult)
    {
        FishingTurntable.Instance.StopTurnSound();
        if (GetInChildren<FishOutside>() is { } watcher) watcher.isOutbound = false;
        if (fishingresult)
        {
            selfAnimator?.Play("zhengzha", normalizedTime: 0);
            if (Pond.obstacletype == ObstacleType.鱼群) BringFriends();
            return;
        }
        Pond.PlayFeedback(fishtype);
        if (!FishingUI.Instance.isGameOver)
        {
            Line.FishingRod(Line.Init);
            if (struggleEffect != null) struggleEffect.Active = false;
        }
        FishingTurntable.Instance.CanDrag = false;
    }

    /// <summary>Well inside of the picture.</summary>
    public bool IsInScreen()
    {
        var place = _camera.WorldToScreen(Transform.Position);
        float x = Screen.Width / 10, y = Screen.Height / 10;
        return place.X > x && place.X < Screen.Width - x && place.Y > y && place.Y < Screen.Height - y;
    }

    /// <summary>One of the two areas, then the other.</summary>
    public int RangeNumber(Hashtable ht)
    {
        if (ht.Count > 1) ht.Clear();
        return Lots.Draw(1, 3, ht);
    }

    protected override void OnCreated()
    {
        Agent = Get<GroundAgent>()!;
        selfAnimator = GetInChildren<Animator>();
        _camera = Pond._mainCamera!.Get<Camera>()!;
    }

    protected override void OnStarted()
    {
        agentRadius = Agent.Radius;
        aboveDestination = ProduceFishs.Instance.targetPosition(RangeNumber(arrivalHashtable));
        if (Pond.currentSection == FishSection.钓鱼中) Agent.Destination = aboveDestination;
        SelffishOrder = Pond.Returnreteation(fishtype);
        var row = Pond.fishcustomtarget!.Current.AllkindsFish[SelffishOrder];
        reactionTime = row.reactionTime;
        HoldSpeed = row.hoockedMove;
        reactionCurrent = 0;
    }

    protected override void OnDisabled() => _fishDisable = true;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == "GameController" && !IsTarget && !Waits) GoOn();
    }

    protected override void OnFrame()
    {
        if (_fishDisable || FishingUI.Instance.isGameOver) return;
        if (!Pond.isArrival && IsTarget && Agent.Enabled) Approach();
        // It may have entered its area before it chose it.
        else if (!IsTarget && !Waits && Agent.Enabled && Agent.RemainingDistance < 0.1f) GoOn();
        if (IsBack && IsInScreen())
        {
            Drift(0.9f);
            FollowMouth();
        }
        if (backmove)
        {
            if (Transform.Position.Z < -1) return;
            if (IsInScreen())
            {
                Drift(1.6f);
                // After it, but never past where the child still sees the finch.
                Pond.ApproachWith(1.3f * PerFrame);
                FollowMouth();
            }
        }
        if (!isReaction) return;
        if (Transform.Position.Z >= Pond.endPoint[0].Position.Z)
        {
            Land();
            return;
        }
        Agent.Radius = MathF.Min(room, Agent.Radius + Time.Delta);
        // The first one can't get away.
        if (!FirstGame.IsOn) reactionCurrent += Time.Delta;
        ShowTimeLeft();
        if (reactionCurrent >= reactionTime) Releasefish();
        else MeetObstacle();
    }

    protected override void OnLateFrame()
    {
        if (!IsTarget) StayInWater();
        else if (Pond.isArrival) HangOnLine();
    }

    /// <summary>Before the jetty the line lifts it out of the water, over the planks.</summary>
    void HangOnLine()
    {
        const float before = 0.6f, speed = 4;
        var body = Transform[0];
        float above = Transform.Position.Y, step = speed * Time.Delta;
        bool isLifted = Transform.Position.Z >= Pond.endPoint[0].Position.Z - (isReaction && !Pond.IsEnding ? before : 0);
        float height = isLifted ? MathF.Max(Rise, OverWood - above) : Rise - above;
        body.LocalPosition += new Vector3(0, Math.Clamp(height - body.LocalPosition.Y, -step, step), 0);
    }

    /// <summary>Others push it, and it swims around obstacles: neither may take it ashore. Only the bait calls a fish up to the shore; from there it comes back by itself.</summary>
    void StayInWater()
    {
        float far = ProduceFishs.Instance.FarOut(Transform.Position);
        if (far > farthest)
        {
            Transform.Position = ProduceFishs.Instance.Inwards(Transform.Position, farthest / far);
            // Time to get away: each other place costs a search for the way there.
            if (Time.Now - turnedBack > 1)
            {
                turnedBack = Time.Now;
                GoOn();
            }
        }
        farthest = MathF.Max(1, MathF.Min(far, farthest));
    }

    /// <summary>One that the bait calls at the edge of the picture would else be gone there, and the bait would wait for it.</summary>
    void MayLeave(bool may)
    {
        if (GetInChildren<FishOutside>() is { } watcher) watcher.isCancel = !may;
    }

    /// <summary>To its other area, then away.</summary>
    void GoOn() => Agent.Destination = arrivalNum++ > 0 ? ProduceFishs.Instance.ExitPosition() : ProduceFishs.Instance.targetPosition(RangeNumber(arrivalHashtable));

    /// <summary>Speeds of a fight are told for one physics step in each sixtieth of a second.</summary>
    static float PerFrame => Time.PhysicsStep * 60 * Time.Delta;

    void Drift(float speed) => Transform.Position -= new Vector3(0, 0, speed * PerFrame);

    void FollowMouth() { if (fishMouth != null) Line.ChangeLunchPosition(fishMouth.Position); }

    void Approach()
    {
        Pond.ShowMark(true);
        Agent.Radius = 0.1f;
        if (Agent.RemainingDistance > 0.05f) return;
        Agent.Radius = agentRadius;
        Line.canLunchbait = false;
        selfAnimator?.Play("yaogou", normalizedTime: 0);
        Surface();
        Pond.isArrival = true;
        reactionTime = Pond.fishcustomtarget!.Current.AllkindsFish[SelffishOrder].reactionTime;
        Pond.RangeEffect!.Active = false;
    }

    /// <summary>Among all the others, the eye finds the one on the hook.</summary>
    void Surface()
    {
        Transform[0].LocalMoveYTo(Rise, 0.4f);
        Transform[0].ScaleTo(1, 0.4f);
    }

    void BeginFight()
    {
        if (!IsTarget || FishingUI.Instance.isGameOver) return;
        Line.isBack = true;
        IsBack = false;
        isReaction = true;
        ShowSwing(true);
        if (FirstGame.IsOn) return;
        if (reactionObj != null) reactionObj.Active = true;
        if (fishtype != FishType.鲂鱼 && Pond.HappenObstacle()) Obstaclemoving();
    }

    /// <summary>Over the line: now the wheel goes on by itself.</summary>
    void Land()
    {
        if (reactionObj != null) reactionObj.Active = false;
        isReaction = false;
        Line.PullToRod();
        Fishresult(true);
        Agent.Enabled = false;
        if (Get<CapsuleCollider>() is { } body) body.Enabled = false;
        if (struggleEffect != null) struggleEffect.Active = false;
        Pond.ShowEndline(false);
        FishingTurntable.Instance.isAudo = true;
        AudioManager.PlaySound(Sounds.PullAshore, loop: true);
        if (Awardtime) fishMouth?.Object.GetInChildren<ParticleSystem>()?.Stop();
    }

    void ShowTimeLeft()
    {
        if (reactionObj == null) return;
        reactionObj.Transform.Euler = new(0, Transform.Rotation.Y, 0);
        if (reactionObj.Transform[1].Object.GetInChildren<Image>(includeInactive: true) is not { } bar) return;
        bar.FillAmount = 1 - reactionCurrent / reactionTime;
        if (isRedImage || bar.FillAmount > 0.4f) return;
        isRedImage = true;
        bar.Sprite = FishingUI.Instance.timeRedImage;
    }
}
