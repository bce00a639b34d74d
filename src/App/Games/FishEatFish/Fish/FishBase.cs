namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// What all fish have in common: they swim, turn towards where they look, eat and are eaten. A facing is a point in the
/// diamond |x| + |y| ≤ 1: its corners are right, up, left and down, and 0 looks at the child before the screen.
/// </summary>
public abstract class FishBase : Component
{
    /// <summary>The point that eaten fish fly into.</summary>
    public Transform? mouth;

    /// <summary>How far it turns from looking at the child, in degrees. Less than the smallest turn isn't worth one.</summary>
    public float VerticalMaxAngle = 40, HorizontalMaxAngle = 80, HorizontalMinAngle = 30, VerticalMinAngle = 10;

    /// <summary>Seconds in which it flies into the mouth of who eats it.</summary>
    public float eatenFlyDuration = 0.3f;

    [NotAuthored] public float moveSpeedScale = 1;
    [NotAuthored] public Vector3 moveVelocity;
    [NotAuthored] public bool isSuspend;

    /// <summary>What touches others, on the plane of the child's fish. That fish itself needs none.</summary>
    [NotAuthored] public SceneObject? shadowTriggerGo;

    protected Vector2 forward;
    protected bool needTurn;
    Vector2 lastForward, targetForward;
    float lookAtDuration, turnTimer, eatenFlyTimer;
    bool isAutoToCentre;

    /// <summary>From 0, the smallest.</summary>
    public int level { get; set; }
    public FishAni? fishAni { get; private set; }
    public FishBase? eater { get; private set; }

    /// <summary>Where it was caught; zero when it wasn't.</summary>
    public Vector3 eatenPosition { get; private set; }

    /// <summary>It is on its way into another fish's mouth.</summary>
    public bool isNeedFlyToMouth { get; private set; }

    public float size => SizeTable[level];

    protected abstract float[] SpeedTable { get; }
    protected abstract List<float> SizeTable { get; }
    public virtual float maxSpeed => SpeedTable[level];

    /// <summary>Its number in the names of sounds.</summary>
    protected abstract int FishTrueIndex { get; }

    // ---- turning ----

    /// <summary>Begins to turn towards a point.</summary>
    /// <param name="autoToCentre">It comes back to look at the child, and may stop when it nearly does.</param>
    public void StartLookAt(Vector3 targetPosition, float duration, bool autoToCentre = false)
    {
        var way = targetPosition - Transform.Position;
        StartLookAt(ChangeForward2Rotate(new(way.X, way.Y)), duration, autoToCentre);
    }

    public void StartLookAt(Vector2 targetForward, float duration, bool autoToCentre = false)
    {
        lastForward = forward;
        this.targetForward = targetForward;
        (turnTimer, lookAtDuration) = (0, duration);
        (needTurn, isAutoToCentre) = (true, autoToCentre);
    }

    /// <summary>The facing of who swims this way.</summary>
    public static Vector2 ChangeForward2Rotate(Vector2 forward)
    {
        if (forward == default) return default;
        float angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Normalize(forward).X, -1, 1)));
        var facing = angle <= 90 ? new Vector2(1 - angle / 90, angle / 90) : new Vector2((180 - angle) / 90 - 1, (180 - angle) / 90);
        return forward.Y < 0 ? facing with { Y = -facing.Y } : facing;
    }

    /// <summary>Goes on with the turn that runs.</summary>
    public void LookAt()
    {
        if (needTurn)
        {
            turnTimer += Time.Delta;
            float share = EatFishGameManager.Instance!.lookAtEase.At(turnTimer / lookAtDuration);
            var now = lastForward + (targetForward - lastForward) * share;
            LookAtForward(now.X, now.Y);
        }
        if (turnTimer <= lookAtDuration) return;
        turnTimer = 0;
        needTurn = false;
    }

    public void LookAtForward(float x, float y)
    {
        forward = new(x, y);
        float yaw = Math.Clamp(-90 * x, -HorizontalMaxAngle, HorizontalMaxAngle), pitch = Math.Clamp(90 * y, -VerticalMaxAngle, VerticalMaxAngle);
        float across = yaw / HorizontalMinAngle, up = pitch / VerticalMinAngle;
        if (isAutoToCentre && across * across + up * up < 1) return;
        var turn = Quaternion.FromEuler(pitch, yaw, 0);
        Transform.LocalRotation = turn;
        if (shadowTriggerGo != null) shadowTriggerGo.Transform.LocalRotation = turn;
    }

    // ---- moving ----

    public void ChangeZAxis(float newZAxis) => Transform.Position = FishTools.PositionChangeZInCamera(Transform.Position, newZAxis);

    public void Move()
    {
        if (moveVelocity == default) return;
        var way = moveVelocity * moveSpeedScale * Time.Delta;
        Transform.Position += way;
        if (shadowTriggerGo != null) shadowTriggerGo.Transform.Position += way;
    }

    // ---- eating ----

    /// <summary>It snaps.</summary>
    public virtual void EatFish()
    {
        fishAni?.PlayEat();
        PlayEatVoice();
    }

    protected abstract void PlayEatVoice();

    /// <summary>It is caught and flies into the other one's mouth.</summary>
    public virtual void BeEaten(FishBase eater)
    {
        this.eater = eater;
        eatenPosition = Transform.Position;
        ChangeZAxis(FishTools.PlayerPlane);
        isNeedFlyToMouth = true;
        eater.EatFish();
    }

    public void InitEatenParameter()
    {
        eatenFlyTimer = 0;
        isNeedFlyToMouth = false;
        eatenPosition = default;
    }

    // ---- pauses ----

    public virtual void Suspend(bool suspendAnimator)
    {
        isSuspend = true;
        if (suspendAnimator) fishAni?.playerAnimator.Speed = 0;
    }

    public virtual void UnSuspend()
    {
        isSuspend = false;
        fishAni?.playerAnimator.Speed = 1;
    }

    // ---- its life ----

    protected override void OnCreated()
    {
        ChangeZAxis(FishTools.PlayerPlane);
        fishAni = GetInChildren<FishAni>(includeInactive: true);
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null) return;
        if (isNeedFlyToMouth)
        {
            eatenFlyTimer += Time.Delta;
            if (eatenFlyTimer >= eatenFlyDuration || eater == null || eater.mouth == null) return;
            Transform.Position += (eater.mouth.Position - Transform.Position) * (eatenFlyTimer / eatenFlyDuration);
        }
        if (!isSuspend) LookAt();
    }
}
