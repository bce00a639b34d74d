using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Hunts the child's fish, in turns quickly and slowly, so that a child gets away.</summary>
[Serializable]
public sealed class Pursue : FishTask
{
    const float burst = 3; // seconds

    float pursueStartTime;

    protected override void OnStarted()
    {
        Fish.fishAni?.PlayPursue();
        Fish.currentState = State.Pursue;
        Fish.StartPursueTimer();
        Vehicle.Only<Escape>().isPursuing = true;
        pursueStartTime = Time.Now;
    }

    protected override TreeStatus OnUpdate()
    {
        Vehicle.maxSpeed = (Time.Now - pursueStartTime) % (2 * burst) < burst ? Fish.maxSpeed : Fish.idleMaxSpeed;
        return TreeStatus.Running;
    }
}
