namespace Lumetto.CodingTools;

/// <summary>Drags an element of a canvas.</summary>
public class DragEvent2D : DragEventBase<DragEvent2D>
{
    Canvas? _canvas;

    /// <summary>Null for a canvas that lies on the screen itself, where screen units are the world's.</summary>
    Camera? Viewer => _canvas == null ? null : _canvas.Viewer;

    public DragEvent2D SetCanvas(Canvas canvas)
    {
        _canvas = canvas;
        if (Viewer is { } camera) AreaLimitCamera = camera;
        return this;
    }

    protected override Vector3 WorldPointToScreen(Vector3 point) => Viewer is { } camera ? camera.WorldToScreen(point) : point;
    protected override Vector3 ScreenPointToWorld(Vector3 point) => Viewer is { } camera ? camera.ScreenToWorld(point) : point with { Z = 0 };

    protected override Vector3 Lock(Vector3 now, Vector3 wanted) =>
        new(LimitShaft == LimitShaft.X ? now.X : wanted.X, LimitShaft == LimitShaft.Y ? now.Y : wanted.Y, now.Z);
}
