using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Draws a part of the child's fish before all others. It moves towards the camera and stays where it is in the picture.</summary>
public sealed class Foremost : Component
{
    /// <summary>Before every depth at which the others swim, and behind the camera's near plane.</summary>
    public float Depth = -90;

    protected override void OnLateFrame() => Transform.Position = FishTools.PositionChangeZInCamera(Transform.Parent!.Position, Depth);
}
