namespace Lumetto.JypTools;

/// <inheritdoc/>
public class DragGestures3D : CodingTools.DragEvent3D, IBeginDrag
{
    public delegate void VoidDelegate(PointerEvent pointer, SceneObject go, DragGestures3D component);

    /// <summary>The axes on which it stays where it is.</summary>
    public new enum LimitShaft { Null, X, Y, Z, XY, XZ, YZ, Plane }

    int _lr, _ud; // margins in screen units: beside it, and below and above
    bool _isLimitInScreen;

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

    /// <summary>Margins of the screen, in units of a screen of 1024 by 768. Beyond them the object stays where it is on that axis.</summary>
    public DragGestures3D SetLimitPosition(int n)
    {
        _lr = n * (int)Screen.Width / 1024;
        _ud = n * (int)Screen.Height / 768;
        _isLimitInScreen = true;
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

    /// <summary>Only callers begin a drag, never the finger itself.</summary>
    void IBeginDrag.OnBeginDrag(PointerEvent pointer) { }

    protected override Vector3 Lock(Vector3 now, Vector3 wanted)
    {
        var next = base.Lock(now, wanted);
        if (!_isLimitInScreen) return next;
        Vector3 point = WorldPointToScreen(next), last = WorldPointToScreen(now);
        if (point.X > Screen.Width - _lr || point.X < _lr) point.X = last.X;
        if (point.Y > Screen.Height - _ud || point.Y < _ud) point.Y = last.Y;
        return ScreenPointToWorld(point);
    }

    /// <summary>The main camera's unless one was set.</summary>
    void FindCamera()
    {
        if (AreaLimitCamera == null && Camera.Main is { } main) SetCamera(main);
    }
}
