/*
 * Brings the dancer in along a curve and tells the caller when it has arrived. Init notes the time
 * and the place, then StartMove stores the callback and lets OnFrame swim. In each frame Swim sets
 * the position and a new facing, and Turn eases the rotation towards it. Once arrived, it only
 * turns.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The child's fish on the result: it swims in along a curve, nose first, and dances.</summary>
public sealed class GameOverFish : Component
{
    const float turnSeconds = 0.1f;

    static readonly NameId starCountKey = new("StarCount"), arriveKey = new("Arrive"), showKey = new("ModleShow");

    /// <summary>How far it turns from looking at the child, in degrees.</summary>
    public float VerticalMaxAngle = 40, HorizontalMaxAngle = 80;

    /// <summary>Seconds of its way.</summary>
    public float moveDuration = 1.3f;

    /// <summary>
    /// X is how far it looks sideways and Y how far up or down; Turn multiplies both by 90 degrees
    /// and clamps them.
    /// </summary>
    Vector2 forward, lastForward, targetForward;
    float createdTime, turnTimer;
    Action? callBack;

    /// <summary>It neither swims nor turns.</summary>
    public bool isModle { get; private set; }
    public bool isArrive { get; private set; } = true;

    static GameOverUIController gameOverUI => UIController.Instance!.gameoverUI;
    Animator Dancer => GetInChildren<Animator>(includeInactive: true)!;

    public void Init(Vector3 startPos)
    {
        createdTime = Time.Now;
        forward = new(1, 0);
        Transform.Rotation = Quaternion.FromEuler(0, -HorizontalMaxAngle, 0);
        Transform.Position = startPos;
    }

    public void StartMove(Action callBack)
    {
        isArrive = false;
        this.callBack = callBack;
    }

    public void PlayOverAni(int starCount)
    {
        Dancer.SetInt(starCountKey, starCount);
        Dancer.SetTrigger(arriveKey);
    }

    public void PlayModleAni() => Dancer.SetTrigger(showKey);
    public void SetModle() => isModle = true;

    protected override void OnFrame()
    {
        if (isModle || EatFishGameManager.Instance == null) return;
        if (!isArrive) Swim();
        Turn();
    }

    void Swim()
    {
        // Counted from Init, not from StartMove. It may pass 1, which ends the way, while the
        // curve gets at most 1.
        float share = (Time.Now - createdTime) / moveDuration;
        Vector3 from = gameOverUI.swimStartPoint.Position, to = gameOverUI.swimTargetPoint.Position;
        var side = (from + to) / 2 + new Vector3(gameOverUI.bezierMulX, gameOverUI.bezierMulY, 0);
        var next = FishTools.DoubleBezier(from, side, to, MathF.Min(share, 1));
        // Needs the old position, so it comes before the move.
        Face(new(next.X - Transform.Position.X, next.Y - Transform.Position.Y));
        Transform.Position = next;
        if (share < 1) return;
        // Set before the callback, so that one StartMove calls it once, and it gives the last turn
        // 0.4 s instead of 0.1.
        isArrive = true;
        FaceTo(new(0.5f, 0)); // half to the child
        callBack?.Invoke();
    }

    void Face(Vector2 way) => FaceTo(FishBase.ChangeForward2Rotate(way));

    void FaceTo(Vector2 facing)
    {
        (lastForward, targetForward) = (forward, facing);
        // Swimming restarts this in each frame: a frame of 0.02 s covers a fifth of the turn that
        // is left.
        turnTimer = 0;
    }

    void Turn()
    {
        turnTimer += Time.Delta;
        forward = Vector2.Lerp(lastForward, targetForward, MathF.Min(1, turnTimer / (isArrive ? 4 * turnSeconds : turnSeconds)));
        Transform.LocalRotation = Quaternion.FromEuler(
            Math.Clamp(90 * forward.Y, -VerticalMaxAngle, VerticalMaxAngle), Math.Clamp(-90 * forward.X, -HorizontalMaxAngle, HorizontalMaxAngle), 0);
    }
}
