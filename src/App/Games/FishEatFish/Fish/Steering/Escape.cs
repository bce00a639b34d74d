/*
 * Pulls along the line between this fish and where the child's fish will be in the next frame,
 * that point first being brought to this fish's depth.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Flees from the child's fish, or chases it.</summary>
public sealed class Escape : Steering
{
    /// <summary>Chases instead of fleeing.</summary>
    [NotAuthored] public bool isPursuing;

    Vector3 lookAtPosition;

    public override string Name => "Escape";

    protected override Vector3 CalculateForce()
    {
        var child = FishTools.PositionChangeZInCamera(Child!.GetNextFramePosition(), Transform.Position.Z);
        var way = isPursuing ? child - Transform.Position : Transform.Position - child;
        // Facing follows the pull, so in flight this point lies opposite the child's fish.
        lookAtPosition = Transform.Position + way;
        return Seek(way);
    }

    protected override void Turn() => LookAt(lookAtPosition);
}
