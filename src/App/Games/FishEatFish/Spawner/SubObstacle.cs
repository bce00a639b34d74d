namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Marks each collider of an obstacle, which is its parent.</summary>
public sealed class SubObstacle : Component
{
    public const int Layer = 24;

    public Obstacle? Obstacle => Transform.Parent?.Get<Obstacle>();
}
