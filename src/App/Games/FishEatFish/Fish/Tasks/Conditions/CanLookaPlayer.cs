/*
 * Holds while the fish is rushing or can look at a child's fish that isn't eaten. Outside a rush,
 * each such check lowers the mass to 0.3 and restarts the wait, so 0.75 returns 0.4 seconds after
 * the last one.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>It sees the child's fish, and turns quickly as long as it does.</summary>
[Serializable]
public sealed class CanLookaPlayer : FishCondition
{
    const float quick = 0.3f, usual = 0.75f; // mass
    const float afterwards = 0.4f;           // seconds

    Vehicle vehicle = null!;
    Routine? toNormalMass;

    protected override void OnLoaded()
    {
        base.OnLoaded();
        vehicle = Get<Vehicle>()!;
    }

    protected override bool IsMet()
    {
        if (Fish.isRushing) return true;
        // A child at level 0 is ignored by fish above level 0, but not by one that is at level 0
        // too.
        if (Child is not { isBeEaten: false } child || child.level == 0 && Fish.level > 0 || !Fish.canLookPlayer) return false;
        vehicle.mass = quick;
        toNormalMass?.Stop();
        toNormalMass = vehicle.StartRoutine(ToNormalMass());
        return true;
    }

    IEnumerator ToNormalMass()
    {
        yield return Wait.Seconds(afterwards);
        vehicle.mass = usual;
    }
}
