namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Has seen the child's fish: stands still and turns to it.</summary>
public sealed class AlarmMove : Steering
{
    public override string Name => "Alarm";

    protected override Vector3 CalculateForce() => Halt();

    protected override void Turn() => LookAt(ChildHere);
}
