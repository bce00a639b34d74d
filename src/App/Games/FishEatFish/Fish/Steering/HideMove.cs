/*
 * Pulls towards the obstacle point until the fish is less than 0.25 units from it, then clears the
 * vehicle's speed at each new thought.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Slips into its hiding place and keeps still there.</summary>
public sealed class HideMove : Steering
{
    const float near = 0.25f;

    public override string Name => "HideMove";

    protected override Vector3 CalculateForce()
    {
        var way = aiFish.obstaclePoint - Transform.Position;
        return way.Length() < near ? Halt() : Seek(way);
    }

    protected override void Turn() => LookAt(FishTools.PositionChangeZInCamera(aiFish.obstaclePoint, Transform.Position.Z));
}
