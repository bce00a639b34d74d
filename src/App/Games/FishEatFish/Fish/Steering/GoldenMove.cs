namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Crosses the picture in golden time, past the child's fish, and is gone behind the edge of the map.</summary>
public sealed class GoldenMove : Steering
{
    /// <summary>Beyond it nobody sees the fish any more.</summary>
    const float edge = 8;

    /// <summary>Where the child's fish was when everything turned to gold.</summary>
    [NotAuthored] public Vector3 playerPosition;

    Vector3 direction;

    public override string Name => "GoldenMove";

    public void GetMoveDirection() =>
        direction = Child != null && Child.Transform.Position.X > aiFish.shadowTriggerGo!.Transform.Position.X ? Vector3.Right : Vector3.Left;

    protected override Vector3 CalculateForce() => Seek(direction);

    protected override void Turn()
    {
        LookAt(Transform.Position + direction);
        if (MathF.Abs(Transform.Position.X) > edge && Transform.Position.X * direction.X > 0) AIFishCreator.Instance!.UnspawnAIFish(Object);
    }
}
