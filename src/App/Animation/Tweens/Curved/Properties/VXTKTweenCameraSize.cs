/*
 * Drives the orthographic size of the camera on its own object, as the x of a three-axis tween.
 */
using Lumetto;

namespace VXTK.Tween;

/// <summary>Widens or narrows what a camera without perspective sees.</summary>
public class VXTKTweenCameraSize : VXTKTweenOf<Camera>
{
    /// <summary>
    /// A size of 5 is read as (5, 0, 0); writing uses x alone.
    /// </summary>
    static readonly ObjectValue<Camera, Vector3> view = new(static camera => new(camera.OrthographicSize, 0, 0), static (camera, value) => camera.OrthographicSize = value.X);

    Camera? targetCamera;

    private protected override Camera? Subject => targetCamera;
    private protected override ObjectValue<Camera, Vector3> Value => view;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Looked up once; without a camera there is no start to read and nothing to write.
        targetCamera = Get<Camera>();
    }
}
