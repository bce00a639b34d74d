namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Crosses the picture in golden time, past the child's fish, and is gone behind its edge.</summary>
public sealed class GoldenMove : Steering
{
    /// <summary>So far beyond the edge of the picture, in units, the fish is gone.</summary>
    const float edge = 1;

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
        float ahead = FishTools.ScreenToSea(new(direction.X > 0 ? Screen.Width : 0, 0)).X;
        if ((Transform.Position.X - ahead) * direction.X > edge) AIFishCreator.Instance!.UnspawnAIFish(Object);
    }
}
