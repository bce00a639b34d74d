namespace VXTK.Tween;

/// <summary>A tween of what the camera on its object sees.</summary>
public abstract class VXTKCameraTween : VXTKTweenOf<Camera>
{
    Camera? targetCamera;

    private protected override Camera? Subject => targetCamera;

    protected override void OnCreated()
    {
        base.OnCreated();
        targetCamera = Get<Camera>();
    }

    /// <summary>Without a camera it never runs, nor ends.</summary>
    protected override void OnFrame()
    {
        if (targetCamera != null) base.OnFrame();
    }
}
