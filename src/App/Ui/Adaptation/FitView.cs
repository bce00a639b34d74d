namespace Zorbly.Home;

/// <summary>Lets the camera see more on narrow screens, so that no character leaves the picture.</summary>
public sealed class FitView : Component
{
    /// <summary>The narrowest shape at which the camera's own angle shows enough.</summary>
    public float Aspect = 1.5f;

    Camera? view;
    float slope;

    protected override void OnStarted()
    {
        view = Get<Camera>()!;
        slope = MathF.Tan(float.DegreesToRadians(view.FieldOfView / 2));
        Screen.Changed += Fit;
        Fit();
    }

    protected override void OnDestroyed() => Screen.Changed -= Fit;

    void Fit() => view!.FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(slope * MathF.Max(1, Aspect * Screen.Height / Screen.Width)));
}
