using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Flees from the child's fish.</summary>
[Serializable]
public sealed class RunAway : FishTask
{
    protected override void OnStarted()
    {
        Fish.fishAni?.PlayHangout();
        Fish.currentState = State.Escape;
        Fish.EndPursueTimer();
        Vehicle.Find<MoveWithPath>().ChangeBackoffPathPoint(30); // for when it wanders on
        Vehicle.Only<Escape>().isPursuing = false;
    }
}
