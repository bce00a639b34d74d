namespace Lumetto.CodingTools;

/// <summary>Drags a thing of the scene along a plane, by default the one through it that faces the camera.</summary>
public class DragEvent3D : DragEventBase<DragEvent3D>
{
    Camera? _camera;
    DragPlane _plane;

    /// <summary>Also makes the plane anew.</summary>
    public DragEvent3D SetCamera(Camera camera)
    {
        _camera = AreaLimitCamera = camera;
        return SetAxisLimit(LimitShaft.Plane);
    }

    /// <summary>The plane stays where the object is now, wherever that is moved later.</summary>
    /// <param name="limitShaft">The axes that stay as they are.</param>
    /// <param name="planeAngle">What the plane faces; the camera if it is left out.</param>
    /// <param name="through">A point of the plane instead of where the object is.</param>
    public DragEvent3D SetAxisLimit(LimitShaft limitShaft, Vector3 planeAngle = default, Vector3? through = null)
    {
        LimitShaft = limitShaft;
        _plane = new(through ?? Transform.Position, planeAngle, _camera);
        return this;
    }

    /// <summary>Without a camera there is nothing to tell where a finger points: it can't be picked up.</summary>
    public override void OnPointerDown(PointerEvent eventData)
    {
        if (_camera != null) base.OnPointerDown(eventData);
    }

    protected override Vector3 PointerToWorld(Vector2 point) => _plane.Meet(_camera!.ScreenRay(point));
    protected override Vector3 WorldPointToScreen(Vector3 point) => _camera!.WorldToScreen(point);
    protected override Vector3 ScreenPointToWorld(Vector3 point) => _camera!.ScreenToWorld(point);
}
