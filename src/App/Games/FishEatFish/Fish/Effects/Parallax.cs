using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>What is far away moves less than what is near: it follows the camera a part of its way.</summary>
public sealed class Parallax : Component
{
    /// <summary>1 would stand still in the picture.</summary>
    public float Share = 0.3f;

    Transform? eye;
    Vector3 origin, place;

    protected override void OnLateFrame()
    {
        if (eye == null)
        {
            if (EatFishGameManager.Instance?.MainCamera is not { } camera) return;
            eye = camera.Transform;
            (origin, place) = (EatFishGameManager.Instance.cameraController.overviewPoint.Position, Transform.Position);
        }
        var way = eye.Position - origin;
        Transform.Position = place + new Vector3(way.X, way.Y, 0) * Share;
    }
}
