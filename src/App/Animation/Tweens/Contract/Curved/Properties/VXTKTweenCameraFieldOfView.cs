/*
 * Drives a camera's field of view through the three-axis tween by packing it into x; y and z read
 * as 0 and are ignored on writing.
 */
using Lumetto;

namespace VXTK.Tween;

/// <summary>Widens or narrows what a camera sees.</summary>
public class VXTKTweenCameraFieldOfView : VXTKCameraTween
{
    static readonly ObjectValue<Camera, Vector3> view = new(static camera => new(camera.FieldOfView, 0, 0), static (camera, value) => camera.FieldOfView = value.X);

    private protected override ObjectValue<Camera, Vector3> Value => view;
}
