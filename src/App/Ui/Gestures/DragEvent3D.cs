namespace Lumetto.CodingTools;

/// <summary>Drags a thing of the scene along a plane, by default the one through it that faces the camera.</summary>
public class DragEvent3D : DragEventBase<DragEvent3D>
{
    Camera? _camera;
    Plane _plane;

    /// <summary>Also makes the plane anew.</summary>
    public DragEvent3D SetCamera(Camera camera)
    {
        _camera = AreaLimitCamera = camera;
        return SetAxisLimit(LimitShaft.Plane);
    }

    /// <summary>The plane stays where the object is now, wherever that is moved later.</summary>
    /// <param name="limitShaft">The axes that stay as they are.</param>
    /// <param name="planeAngle">What the plane faces; the camera if it is left out.</param>
    public DragEvent3D SetAxisLimit(LimitShaft limitShaft, Vector3 planeAngle = default)
    {
        LimitShaft = limitShaft;
        var normal = planeAngle != default ? Vector3.Normalize(planeAngle) : _camera == null ? Vector3.UnitZ : _camera.Transform.Forward;
        _plane = new(normal, -Vector3.Dot(normal, Transform.Position));
        return this;
    }

    /// <summary>Without a camera there is nothing to tell where a finger points: it can't be picked up.</summary>
    public override void OnPointerDown(PointerEvent eventData)
    {
        if (_camera != null) base.OnPointerDown(eventData);
    }

    protected override Vector3 PointerToWorld(Vector2 point)
    {
        var (origin, direction) = _camera!.ScreenRay(point);
        float slope = Vector3.Dot(_plane.Normal, direction);
        bool isParallel = MathF.Abs(slope) < 1e-6f;
        return isParallel ? origin : origin - direction * (Plane.DotCoordinate(_plane, origin) / slope);
    }

    protected override Vector3 WorldPointToScreen(Vector3 point) => _camera!.WorldToScreen(point);
    protected override Vector3 ScreenPointToWorld(Vector3 point) => _camera!.ScreenToWorld(point);

    protected override Vector3 Lock(Vector3 now, Vector3 wanted) => new(
        LimitShaft is LimitShaft.X or LimitShaft.XY or LimitShaft.XZ ? now.X : wanted.X,
        LimitShaft is LimitShaft.Y or LimitShaft.XY or LimitShaft.YZ ? now.Y : wanted.Y,
        LimitShaft is LimitShaft.Z or LimitShaft.XZ or LimitShaft.YZ ? now.Z : wanted.Z);
}
