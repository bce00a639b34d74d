using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Crosses the picture, for the child to catch.</summary>
[Serializable]
public sealed class GoldenRush : FishTask
{
    protected override void OnStarted()
    {
        Fish.currentState = State.Golden;
        Vehicle.Only<GoldenMove>().GetMoveDirection();
    }
}
