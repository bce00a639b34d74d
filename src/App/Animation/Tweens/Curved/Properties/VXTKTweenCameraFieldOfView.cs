/*
 * Drives the field of view of the camera on its own object, as the x of a three-axis tween.
 */
using Lumetto;

namespace VXTK.Tween;

/// <summary>Widens or narrows what a camera sees.</summary>
public class VXTKTweenCameraFieldOfView : VXTKTweenOf<Camera>
{
    /// <summary>
    /// A field of view of 60 is read as (60, 0, 0); writing uses x alone.
    /// </summary>
    static readonly ObjectValue<Camera, Vector3> view = new(static camera => new(camera.FieldOfView, 0, 0), static (camera, value) => camera.FieldOfView = value.X);

    Camera? targetCamera;

    private protected override Camera? Subject => targetCamera;
    private protected override ObjectValue<Camera, Vector3> Value => view;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Null without a camera, and then UpdateTweener writes nothing.
        targetCamera = Get<Camera>();
    }
}
