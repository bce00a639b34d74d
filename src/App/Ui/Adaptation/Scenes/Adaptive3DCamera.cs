using Zorbly.Ui;

namespace Lumetto.Carvelo;

/// <summary>Closes a camera a little on the widest screens: they see no more from side to side than one of 2.2 : 1.</summary>
public class Adaptive3DCamera : Component
{
    [Authored] FittedValue? fitted;

    public static float GetCameraFOV(float currentFOV) => currentFOV * 2.2f / Screen.Shape;

    protected override void OnStarted()
    {
        if (Get<Camera>() is not { } camera) return;
        ShapeFollower.Fit(Object, Fit, () => new(camera.FieldOfView), angle => camera.FieldOfView = angle.X, fitted ??= new());

        void Fit()
        {
            if (Screen.Shape > 2.2f) camera.FieldOfView = GetCameraFOV(camera.FieldOfView);
        }
    }
}
