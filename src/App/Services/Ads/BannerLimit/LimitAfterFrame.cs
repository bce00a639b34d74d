namespace Lumetto.GoogleBannerLimit;

/// <summary>Keeps something that moves below the banner.</summary>
public class LimitAfterFrame : Component
{
    /// <summary>From its middle to its top, in world units. At zero its size is given on the screen.</summary>
    public Vector3 googleUpPos;

    /// <summary>Half its width: in screen units if <see cref="googleUpPos"/> is set, else in those of the layout, as the height.</summary>
    public float ScreenX;
    public float ScreenY;

    public Camera? LimitCamera;

    public void Init(Vector3 pos, Camera? camera = null)
    {
        googleUpPos = pos;
        LimitCamera = camera != null ? camera : Camera.Main;
    }

    protected override void OnLateFrame()
    {
        if (LimitCamera == null) LimitCamera = Camera.Main;
        else if (LimitAD.Ins is { } limit)
        {
            var now = Transform.Position;
            Transform.Position = googleUpPos == Vector3.Zero
                ? limit.CalculatPos(now, LimitCamera, ScreenX, ScreenY)
                : limit.CalculatPos(now, now + googleUpPos, LimitCamera, ScreenX);
        }
    }
}
