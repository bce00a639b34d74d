/*
 * Puts the fish back to calm wandering along its path, resetting the mass, top speed and pursue
 * timer that a hunt has changed.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Wanders about at its ease.</summary>
[Serializable]
public sealed class HangOut : FishTask
{
    protected override void OnStarted()
    {
        if (Game == null) return;
        Fish.fishAni?.PlayHangout();
        Vehicle.mass = 0.75f;
        Vehicle.maxSpeed = Fish.idleMaxSpeed;
        Fish.currentState = State.Hangout;
        Fish.EndPursueTimer();
        Vehicle.Only<MoveWithPath>();
    }
}
