using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Swims to its place in a lesson.</summary>
[Serializable]
public sealed class InGuide : FishTask
{
    const float arrival = 2; // seconds of a big fish's way

    protected override void OnStarted()
    {
        Fish.currentState = State.Guide;
        var way = Vehicle.Only<GuideMove>();
        way.Aim();
        Vehicle.maxSpeed = Fish.level == 0 ? 1.5f * Fish.idleMaxSpeed : way.Distance / arrival;
    }
}
