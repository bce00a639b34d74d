/*
 * Starts a dash whose direction is taken once, marks the fish as rushing, and after two seconds
 * clears the mark and ends with Failure.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Dashes at the child's fish, once, and shoots past it.</summary>
[Serializable]
public sealed class RushPurse : FishTask
{
    const float seconds = 2;

    float startTime;

    protected override void OnStarted()
    {
        // A start during a dash leaves startTime alone, so the two seconds aren't drawn out.
        if (Fish.isRushing) return;
        startTime = Time.Now;
        Fish.StartPursueTimer();
        Fish.fishAni?.PlayPursue();
        Fish.currentState = State.Pursue;
        Vehicle.mass = 0.2f;
        Vehicle.maxSpeed = Fish.maxSpeed;
        Vehicle.Only<RushPursueMove>().GetMoveDirection();
        Fish.isRushing = true;
    }

    protected override TreeStatus OnUpdate()
    {
        if (Time.Now - startTime <= seconds) return TreeStatus.Running;
        Fish.isRushing = false;
        return TreeStatus.Failure;
    }
}
