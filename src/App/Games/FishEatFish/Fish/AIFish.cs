namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// A fish that the computer steers. It swims at a depth of its own, so that no two run into each other; what touches the
/// child's fish is a second object on that one's plane, which moves and turns with it.
/// </summary>
public partial class AIFish : FishBase
{
    /// <summary>Seen while it is bigger than the child's fish. Its first child is the exclamation mark.</summary>
    public SceneObject? biggerEffect;
    public FishRedLight? fishRedLight;

    /// <summary>What it looks like: the skin that takes the ordinary and the golden look.</summary>
    public SkinnedMeshRenderer? skin;

    /// <summary>How often it hides when it flees into corals, from 0 to 1.</summary>
    public float jumpProbability = 1;

    /// <summary>Seconds that it stays hidden.</summary>
    public float hideDuration = 3;

    [NotAuthored] public State currentState;

    /// <summary>The child's fish is within its sight.</summary>
    [NotAuthored] public bool canLookPlayer;

    /// <summary>The child's fish is close.</summary>
    [NotAuthored] public bool isInDangerRange;
    [NotAuthored] public bool isRushing;

    /// <summary>Seconds of a hunt after which the child is praised for getting away.</summary>
    const float longHunt = 5;

    static readonly int lookTexture = Shader.PropertyNumber("_MainTex");

    Vehicle vehicle = null!;
    GoldenMove goldenMove = null!;
    BehaviourTree? mind;
    Tween? beEatenTween;
    float pursueTimer; // seconds of this hunt
    bool isStartPursue;

    static EatFishGameManager Game => EatFishGameManager.Instance!;

    protected override float[] SpeedTable => Game.aiFishSpeed;
    protected override List<float> SizeTable => Game.aiFishSizeTable[Game.currentFishIndex].sizeTable;
    protected override int FishTrueIndex => FishTools.GetTrueAIIndex(level);

    /// <summary>Its depth is one below minus ten for each track.</summary>
    public int zTrackIndex { get; private set; }
    public float TrackDepth => -zTrackIndex - 11;

    /// <summary>It is being eaten, and only once.</summary>
    public bool isEatCall { get; private set; }

    /// <summary>The mark at the edge of the screen that warns of it.</summary>
    public AlarmUI? alarmUI { get; set; }
    public void SetAlarmUI(AlarmUI alarmUI) => this.alarmUI = alarmUI;
    public void CleatAlarmUI() => alarmUI = null;

    public int[] pointTable => Game.aiPoint;
    public int point => pointTable[level] * Game.pointScale;

    public float idleMaxSpeed => maxSpeed * (IsBigger ? 0.6f : 0.7f);
    public float goldenMaxSpeed => 2 * maxSpeed;

    /// <summary>Bigger than the child's fish.</summary>
    public bool IsBigger => Game.playerFish != null && Game.playerFish.level < level;

    /// <summary>Takes up its life anew; pooled fish live many times.</summary>
    /// <param name="zIndex">Its depth track.</param>
    /// <param name="currentObstacle">Where it is born, if not in open water.</param>
    public void Init(int level, int zIndex, Obstacle? currentObstacle)
    {
        this.level = level;
        zTrackIndex = zIndex;
        isEatCall = canLookPlayer = isInDangerRange = isInvulnerable = false;
        obstacleTimer = 0;
        this.currentObstacle = currentObstacle;
        isJumping = currentObstacle != null;
        if (currentObstacle != null) obstaclePoint = currentObstacle.originPosition;
        currentState = State.Hangout;
        startHideTime = -5;
        EndPursueTimer();
        InitEatenParameter();
        UpdateBiggerEffect();
        UnSuspend();
        vehicle.Only<MoveWithPath>();
        mind?.Restart();
        float scale = size > 0 ? size : 1;
        Transform.LocalScale = new(scale);
        shadowTriggerGo!.Transform.LocalScale = new(scale);
    }

    /// <summary>It goes back to its pool.</summary>
    public void OnUnSpawn()
    {
        beEatenTween?.Kill();
        obstacleTimer = 0;
        EndPursueTimer();
        vehicle.Init();
    }

    // ---- eating ----

    /// <summary>Called in each physics step in which the two touch: the smaller one is eaten.</summary>
    public void DoWhilePlayerEnter(Collider other)
    {
        if (EatFishGameManager.Instance == null || Game.playerFish is not { } child || child == null) return;
        if (isEatCall || Game.isInGuide && child.level == 1) return;
        if (isJumping || child.isShowTurning || child.isBeEaten || child.isSuspend || !child.canEatFish) return;
        if (child.level >= level || AIFishCreator.Instance!.isInGoldenTime || !child.isInvulnerable && Game.cheat)
        {
            if (isInvulnerable) return;
            isEatCall = true;
            BeEaten(child);
        }
        else if (!child.isInvulnerable && !isSuspend) child.BeEaten(this);
    }

    public override void BeEaten(FishBase eater)
    {
        base.BeEaten(eater);
        DebugBuild.Log(Object.Name + "被吃了!");
        beEatenTween = Transform.ScaleTo(0.01f, eatenFlyDuration).OnEnd(LeaveBone);
    }

    public override void EatFish()
    {
        base.EatFish();
        GetInChildren<AIFishDoSize>()?.ShowEatFishChangeSize();
    }

    protected override void PlayEatVoice() => GameAudio.Sfx.Play(Sounds.Bite(level));

    /// <summary>Its bone flies to the score, and brings the points when it gets there.</summary>
    void LeaveBone()
    {
        var ui = UIController.Instance!;
        if (Game.isInGuide && !ui.guideUI.isInBigFishGuide) ui.guideUI.WhileEatSmallFish();
        var bone = MyPoolManager.Spawn(Game.fishBone, default, ui.canvas);
        bone.Transform.LocalPosition = FishTools.WorldToUIPoint(ui.canvas, Transform.Position, -200);
        Game.playerFish!.PlayEatEffect();
        float seconds = Game.isInGuide ? ui.guideUI.guideSmallFishBoneDuration : 0.8f;
        bone.Get<FishBone>()!.Init(ui.playUI.scoreSlider.GetSliderFishPos(Game.playerFish.level), level, point, seconds, 90);
        AIFishCreator.Instance!.UnspawnAIFish(Object);
    }

    // ---- hunting ----

    public void StartPursueTimer()
    {
        isStartPursue = true;
        pursueTimer = 0;
    }

    /// <summary>It hunts no longer, in whatever way.</summary>
    public void EndPursueTimer()
    {
        isStartPursue = isRushing = false;
        pursueTimer = 0;
    }

    void CountHunt()
    {
        if (!isStartPursue || Game.needPlayEscapeVoice) return;
        pursueTimer += Time.Delta;
        if (pursueTimer > longHunt) Game.needPlayEscapeVoice = true;
    }

    public void ShowRedLight() => fishRedLight?.StartLight();
    public void HideRedLight() => fishRedLight?.HideLight();

    // ---- looks ----

    public void BeGolden() => Wear(AIFishCreator.Instance!.goldenSprites[level]);

    public void StartGoldenTime(Texture2D goldenSprite)
    {
        Wear(goldenSprite);
        if (Game.playerFish != null) goldenMove.playerPosition = Game.playerFish.Transform.Position;
        vehicle.maxSpeed = goldenMaxSpeed;
    }

    public void EndGoldenTime(Texture2D normalSprite) => Wear(normalSprite);

    public void UpdateBiggerEffect() => biggerEffect?.Active = IsBigger && !AIFishCreator.Instance!.isInGoldenTime;

    void Wear(Texture2D look) => skin?.Material.SetTexture(lookTexture, look);

    // ---- its life ----

    protected override void OnCreated()
    {
        base.OnCreated();
        vehicle = Get<Vehicle>()!;
        goldenMove = Get<GoldenMove>()!;
        mind = Get<BehaviourTree>();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (EatFishGameManager.Instance == null || isSuspend || isEatCall) return;
        Move();
        CountHunt();
    }
}
