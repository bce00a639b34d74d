/*
 * Switches the fish to its hiding movement on start, then keeps running until the tree leaves it.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Slips into its hiding place.</summary>
[Serializable]
public sealed class Hide : FishTask
{
    protected override void OnStarted()
    {
        Fish.currentState = State.Hide;
        Fish.fishAni?.PlayHangout();
        Vehicle.Only<HideMove>();
    }
}
