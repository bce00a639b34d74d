using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Sits on the camera of the runner and ties it to the one that follows the car. A shake is noted, and leaves the picture still.</summary>
public class ShakeCamera : Singleton<ShakeCamera>
{
    public Transform camTransform = null!;
    [NotAuthored] public float shake;
    public float shakeAmount = 0.7f, decreaseFactor = 1;
    [NotAuthored] public Vector3 originalPos;
    [NotAuthored] public FollowCamera? cinema;
    [NotAuthored] public CameraBrain cinema2 = null!;

    public void BeginShake(float shakeValue)
    {
        originalPos = camTransform.LocalPosition;
        shake = shakeValue;
    }

    /// <summary>It never registers itself: others find it by looking.</summary>
    protected override void OnCreated()
    {
        if (camTransform == null) camTransform = Transform;
        cinema2 = Add<CameraBrain>();
    }

    protected override void OnEnabled() => originalPos = camTransform.LocalPosition;
}
