/*
 * Works in two beats. A few times a second OnFrame averages the forces that the active steerings
 * have left in their fields and turns the mean into an acceleration. Each physics step then adds
 * that acceleration to the velocity and hands the result to the fish as its moveVelocity, so the
 * last acceleration goes on working between two thoughts.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Sums up what a fish's steering behaviours want, and turns it into speed. Heavy ones take long to turn.</summary>
public sealed class Vehicle : Component
{
    /// <summary>How often a second it asks its behaviours.</summary>
    public float calculateSpeed = 10;
    public float mass = 1, maxForce = 6;

    [NotAuthored] public float maxSpeed;

    Steering[] steerings = [];
    float timer;

    public AIFish holderFish { get; private set; } = null!;
    public Vector3 steeringForce { get; private set; }
    public Vector3 velocity { get; private set; }
    public Vector3 acceleration { get; private set; }

    /// <summary>Stands still.</summary>
    public void Init() => velocity = acceleration = holderFish.moveVelocity = default;

    /// <summary>Lets one behaviour steer alone, and gives it.</summary>
    public T Only<T>() where T : Steering
    {
        // If the fish has no T, all its behaviours end up inactive and null comes back.
        T? chosen = null;
        foreach (var steering in steerings)
        {
            steering.isActive = steering is T;
            chosen ??= steering as T;
        }
        return chosen!;
    }

    public T Find<T>() where T : Steering => (T)Array.Find(steerings, static steering => steering is T)!;

    protected override void OnCreated()
    {
        holderFish = Get<AIFish>()!;
        steerings = [.. Object.GetAll<Steering>()];
    }

    protected override void OnStarted()
    {
        // A speed set before the start is kept.
        if (maxSpeed == 0) maxSpeed = holderFish.idleMaxSpeed;
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null || holderFish.isSuspend || holderFish.isEatCall) return;
        timer -= Time.Delta;
        if (timer >= 0) return;
        timer = 1 / calculateSpeed;
        Vector3 sum = default;
        int weights = 0;
        foreach (var steering in steerings)
        {
            if (!steering.isActive) continue;
            sum += steering.force * steering.weight;
            weights += steering.weight;
        }
        // Pulls of 4 and 1 with weights 1 and 2 give (4 + 2) / 3 = 2. With none active the sum
        // stays zero.
        if (weights > 0) sum /= weights;
        steeringForce = Limited(sum, maxForce);
        acceleration = steeringForce / mass;
    }

    protected override void OnPhysicsStep()
    {
        // Without a Z part the fish keeps its depth.
        velocity = Limited(velocity + acceleration * Time.Delta, maxSpeed) with { Z = 0 };
        holderFish.moveVelocity = velocity;
    }

    static Vector3 Limited(Vector3 vector, float length) =>
        vector.LengthSquared() > length * length ? Vector3.Normalize(vector) * length : vector;
}
