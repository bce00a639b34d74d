namespace Lumetto.CodingTools;

/// <summary>Lets a camera see more above and below where the screen is narrower than the scene's design, so that nothing is cut off at the sides.</summary>
public class CameraScreenAdapter : BaseScreenAdapter
{
    public ScreenAdapterType ScreenAdapterType;

    Camera? _camera;
    float _defaultFieldOfView, _defaultSize;

    public override void Init()
    {
        if (_camera == null) ReInit();
    }

    /// <summary>Takes what the camera sees now as its usual view.</summary>
    public void ReInit()
    {
        _camera = Get<Camera>();
        if (_camera != null) (_defaultFieldOfView, _defaultSize) = (_camera.FieldOfView, _camera.OrthographicSize);
    }

    public override void CheckScale(float width, float height)
    {
        if (_camera == null) return;
        float more = MathF.Max(1, ShapeOf(ScreenAdapterType) * height / width);
        if (_camera.IsOrthographic) _camera.OrthographicSize = more * _defaultSize;
        else _camera.FieldOfView = more * _defaultFieldOfView;
    }
}
