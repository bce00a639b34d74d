namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Corals or weeds in which fish hide and from which new ones come. What others touch of it lies on the plane of the child's fish.</summary>
public sealed class Obstacle : Component
{
    /// <summary>When a fish last came from here.</summary>
    [NotAuthored] public float creatTime = float.NegativeInfinity;

    /// <summary>Its place among the things of the reef: fish hide there, behind what stands before it.</summary>
    public Vector3 originPosition { get; private set; }

    protected override void OnCreated() => originPosition = Transform.Position;
    protected override void OnStarted() => Transform.Position = FishTools.PositionChangeZInCamera(originPosition, FishTools.PlayerPlane);
}
