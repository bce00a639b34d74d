/*
 * Forwards trigger contacts to the fish in holder, which decides what they mean; without a holder
 * they are dropped. SetHolder has to come first, since CreatAIFish places the fish's shadow
 * through shadowTriggerGo.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A computer fish as others touch it, on the plane of the child's fish.</summary>
public sealed class ShadowTrigger : Component
{
    /// <summary>The layer of the child's fish.</summary>
    public const int PlayerLayer = 10;

    [NotAuthored] public AIFish? holder;

    public void SetHolder(AIFish fish)
    {
        holder = fish;
        fish.shadowTriggerGo = Object;
        // Inactive children count too, so both sensors are found even while switched off.
        GetInChildren<AISense>(includeInactive: true)!.holder = fish;
        GetInChildren<DangerTrigger>(includeInactive: true)!.holder = fish;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer == SubObstacle.Layer && other.Get<SubObstacle>() is { } part) holder?.DoWhileEnterSubObstacle(part);
    }

    /// <summary>
    /// Repeats while the two overlap, so the holder can still react to what changes during one
    /// contact.
    /// </summary>
    protected override void OnTriggerStay(Collider other)
    {
        if (other.Object.Layer == PlayerLayer) holder?.DoWhilePlayerEnter(other);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Layer == SubObstacle.Layer && other.Get<SubObstacle>() is { } part) holder?.DoWhileExitSubObstacle(part);
    }
}
