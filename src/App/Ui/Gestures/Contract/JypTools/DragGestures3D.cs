namespace Lumetto.JypTools;

/// <inheritdoc/>
public class DragGestures3D : CodingTools.DragEvent3D
{
    public delegate void VoidDelegate(PointerEvent pointer, SceneObject go, DragGestures3D component);

    /// <summary>The axes on which it stays where it is.</summary>
    public new enum LimitShaft { Null, X, Y, Z, XY, XZ, YZ, Plane }

    public DragGestures3D SetAction(VoidDelegate? onDown, VoidDelegate? onDrag, VoidDelegate? onEndDrag, VoidDelegate? onBeginDrag, VoidDelegate? onDownBefore)
    {
        OnOffset(_ => onDownBefore?.Invoke(PointerEventData!, Object, this));
        OnDown(_ => onDown?.Invoke(PointerEventData!, Object, this));
        OnBeginDrag(_ => onBeginDrag?.Invoke(PointerEventData!, Object, this));
        OnDrag(_ => onDrag?.Invoke(PointerEventData!, Object, this));
        OnDragEnd(_ => onEndDrag?.Invoke(PointerEventData!, Object, this));
        return this;
    }

    /// <summary>Also frees all axes.</summary>
    public DragGestures3D SetCamera(Camera camera, Vector3 planeAngle, Vector3 position)
    {
        SetCamera(camera);
        return SetLimitAxis(LimitShaft.Plane, planeAngle, position);
    }

    /// <param name="planeAngle">What the plane faces along which it is dragged; the camera if it is zero.</param>
    /// <param name="position">A point of that plane; where the object is now if it is zero.</param>
    public DragGestures3D SetLimitAxis(LimitShaft limitShaft, Vector3 planeAngle, Vector3 position)
    {
        SetAxisLimit((CodingTools.LimitShaft)limitShaft, planeAngle, position == default ? null : position);
        return this;
    }

    /// <summary>Margins of the screen, in units of a screen of 1024 by 768.</summary>
    public DragGestures3D SetLimitPosition(int n)
    {
        SetPositionLimit(n, n, n, n, CodingTools.ScreenAdapterType.Adapter4x3);
        return this;
    }

    public new DragGestures3D SetUpdatePositionState(bool state)
    {
        base.SetUpdatePositionState(state);
        return this;
    }

    /// <param name="offset">From the finger, in screen units.</param>
    /// <param name="isOffset">Puts the object there; otherwise it stays where it was touched.</param>
    public DragGestures3D SetOffset(Vector2 offset, bool isOffset)
    {
        Offset = offset;
        IsOffset = isOffset;
        return this;
    }

    public Vector3 GetPosition(Vector2 point)
    {
        FindCamera();
        return PointerToWorld(point + Offset);
    }

    public void UpdatePosition(PointerEvent pointer)
    {
        FindCamera();
        Follow(pointer);
    }

    public override void OnPointerDown(PointerEvent eventData)
    {
        FindCamera();
        base.OnPointerDown(eventData);
    }

    /// <summary>The main camera's unless one was set.</summary>
    void FindCamera()
    {
        if (AreaLimitCamera == null && Camera.Main is { } main) SetCamera(main);
    }
}
