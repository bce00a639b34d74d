namespace Lumetto.LittleGame.FishEatFish;

/// <summary>One way to steer a computer fish. While active, it says some times a second which way it pulls, and turns the fish there.</summary>
[ExecutionOrder(-1)] // before the vehicle that sums them up
public abstract class Steering : Component
{
    protected const float turnSeconds = 1.5f;

    public int weight = 1;

    /// <summary>How often a second it thinks anew.</summary>
    public float calculateSpeed = 10;
    public bool isActive = true;

    float timer;

    public Vehicle holder { get; private set; } = null!;
    public Vector3 force { get; private set; }
    protected AIFish aiFish { get; private set; } = null!;

    protected static EatFishGameManager Game => EatFishGameManager.Instance!;
    protected static PlayerFish? Child => Game.playerFish;

    /// <summary>The child's fish as seen from this one's depth.</summary>
    protected Vector3 ChildHere => FishTools.PositionChangeZInCamera(Child!.Transform.Position, Transform.Position.Z);

    public abstract new string Name { get; }

    protected abstract Vector3 CalculateForce();

    /// <summary>Called in each frame while it steers.</summary>
    protected abstract void Turn();

    /// <summary>The change that brings the fish on its way at full speed.</summary>
    protected Vector3 Seek(Vector3 way) => (way == default ? default : Vector3.Normalize(way) * holder.maxSpeed) - holder.velocity;

    /// <summary>Stands still at once.</summary>
    protected Vector3 Halt()
    {
        holder.Init();
        return default;
    }

    protected void LookAt(Vector3 point) => aiFish.StartLookAt(point, turnSeconds);

    protected override void OnCreated() => (holder, aiFish) = (Get<Vehicle>()!, Get<AIFish>()!);

    protected override void OnFrame()
    {
        if (!isActive || EatFishGameManager.Instance == null || Child == null) return;
        timer -= Time.Delta;
        if (timer < 0)
        {
            timer = 1 / calculateSpeed;
            force = CalculateForce();
        }
        if (isActive) Turn(); // what it has just thought may have ended its turn
    }
}
