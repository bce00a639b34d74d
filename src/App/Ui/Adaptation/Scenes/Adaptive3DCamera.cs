namespace Lumetto.Carvelo;

/// <summary>Closes a camera a little on the widest screens: they see no more from side to side than one of 2.2 : 1.</summary>
public class Adaptive3DCamera : Component
{
    public static float GetCameraFOV(float currentFOV) => currentFOV * 2.2f / Screen.Shape;

    protected override void OnStarted()
    {
        if (Screen.Shape > 2.2f && Get<Camera>() is { } camera) camera.FieldOfView = GetCameraFOV(camera.FieldOfView);
    }
}
