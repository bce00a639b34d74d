using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Turns away from the child's fish, as if it hadn't wanted anything.</summary>
[Serializable]
public sealed class Backoff : FishTask
{
    protected override void OnStarted()
    {
        if (Game == null) return;
        Vehicle.mass = 0.75f;
        Fish.currentState = State.Hangout;
        Fish.fishAni?.PlayHangout();
        Fish.EndPursueTimer();
        Vehicle.Only<MoveWithPath>().ChangeBackoffPathPoint(80);
    }
}
