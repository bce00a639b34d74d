namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Dashes to where the child's fish was, and past it if it has moved on.</summary>
public sealed class RushPursueMove : Steering
{
    Vector3 moveDirection;

    public override string Name => "RushPursue";

    /// <summary>Aims, once for each dash.</summary>
    public void GetMoveDirection()
    {
        if (aiFish.isRushing || Child == null) return;
        var way = ChildHere - Transform.Position;
        moveDirection = way == default ? Vector3.Right : Vector3.Normalize(way);
    }

    protected override Vector3 CalculateForce() => Seek(moveDirection);

    protected override void Turn() => LookAt(Transform.Position + moveDirection);
}
