using Lumetto;

namespace VXTK.Tween;

/// <summary>Widens or narrows what a camera without perspective sees.</summary>
public class VXTKTweenCameraSize : VXTKCameraTween
{
    static readonly ObjectValue<Camera, Vector3> view = new(static camera => new(camera.OrthographicSize, 0, 0), static (camera, value) => camera.OrthographicSize = value.X);

    private protected override ObjectValue<Camera, Vector3> Value => view;
}
