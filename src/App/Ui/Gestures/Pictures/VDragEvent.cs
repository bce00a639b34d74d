namespace Lumetto.CodingTools;

/// <summary>Drags its object along a plane through a picture of its scene.</summary>
public class VDragEvent : VBaseEvent
{
    bool _isUpdatePosition = true, _isOffset, _alwaysRefresh;
    Action<VDragEvent>? _offsetAction, _downAction, _dragAction, _dragEndAction;
    DragPlane _plane;
    Vector2 _offset, _screenPosition;
    Vector3 _initOffset;
    LimitShaft _limitShaft;

    BoxCollider? _areaLimitBoxCollider;
    Vector2 _currentScreenSize;  // the size for which the box's place was computed
    Vector2 areaLow, areaHigh;   // as the rendering camera sees it

    /// <summary>Whether the object follows the finger; otherwise only the callbacks run.</summary>
    public bool UpdatePositionState => _isUpdatePosition;

    // ---- settings ----

    public VDragEvent OnDown(Action<VDragEvent>? callback) { _downAction = callback; return this; }
    public VDragEvent OnDrag(Action<VDragEvent>? callback) { _dragAction = callback; return this; }
    public VDragEvent OnDragEnd(Action<VDragEvent>? callback) { _dragEndAction = callback; return this; }

    /// <summary>Called first at each press, to choose the offset for this drag.</summary>
    public VDragEvent OnOffset(Action<VDragEvent>? callback) { _offsetAction = callback; return this; }
    public VDragEvent SetUpdatePositionState(bool isUpdatePosition) { _isUpdatePosition = isUpdatePosition; return this; }

    /// <summary>From the finger to the object in screen units. Without it, the object keeps the distance it had at the press.</summary>
    public VDragEvent SetOffset(Vector2 offset = default) { (_offset, _isOffset) = (offset, true); return this; }

    /// <inheritdoc cref="DragEvent3D.SetAxisLimit"/>
    public VDragEvent SetAxisLimit(LimitShaft limitShaft, Vector3 planeAngle = default)
    {
        (_limitShaft, _plane) = (limitShaft, new(Transform.Position, planeAngle, RenderTexutreCamera));
        return this;
    }

    /// <summary>Keeps the object within a box, as the rendering camera sees it.</summary>
    public VDragEvent SetAreaLimit(BoxCollider boxCollider) { _areaLimitBoxCollider = boxCollider; return this; }

    public VDragEvent SetAreaLimit(SceneObject obj)
    {
        if (obj.Get<BoxCollider>() is { } box) return SetAreaLimit(box);
        Log.Error("物体未挂“BoxCollider”组件！！！");
        return this;
    }

    public VDragEvent SetAreaLimit(Transform transform) => SetAreaLimit(transform.Object);

    /// <summary>For a box that moves or changes. Otherwise its place is computed once for each size of the screen.</summary>
    public VDragEvent SetAreaRefresh(bool alwaysRefresh) { _alwaysRefresh = alwaysRefresh; return this; }

    /// <inheritdoc cref="DragEventBase{T}.GetBoxPoints"/>
    public static Vector3[] GetBoxPoints(BoxCollider boxCollider) => DragEvent3D.GetBoxPoints(boxCollider);

    public override void Init(Camera? screenCamera, RectTransform screen, Camera renderCamera)
    {
        base.Init(screenCamera, screen, renderCamera);
        SetAxisLimit(LimitShaft.Plane);
    }

    public override void Init(Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera)
    {
        base.Init(screenCamera, point0, point1, renderCamera);
        SetAxisLimit(LimitShaft.Plane);
    }

    // ---- what the finger does ----

    protected override void Began(Vector2 position)
    {
        _offsetAction?.Invoke(this);
        if (!_isOffset) _initOffset = Transform.Position - GetPosition(position);
        Follow(position);
        _downAction?.Invoke(this);
    }

    protected override void Moved(Vector2 position)
    {
        Follow(position);
        _dragAction?.Invoke(this);
    }

    protected override void Ended(Vector2 position) => _dragEndAction?.Invoke(this);

    /// <summary>The finger may have been lifted while the app was away.</summary>
    protected override void OnPaused(bool paused)
    {
        if (!paused) End(_screenPosition);
    }

    void Follow(Vector2 position)
    {
        _screenPosition = position;
        if (!_isUpdatePosition) return;
        var wanted = _isOffset ? GetPosition(position + _offset) : GetPosition(position) + _initOffset;
        Transform.Position = _limitShaft.Keep(Transform.Position, wanted);
        if (_areaLimitBoxCollider != null) KeepInside(_areaLimitBoxCollider, RenderTexutreCamera!);
    }

    Vector3 GetPosition(Vector2 position) => _plane.Meet(GetRay(position));

    void KeepInside(BoxCollider box, Camera camera)
    {
        var size = new Vector2(Screen.Width, Screen.Height);
        if (_currentScreenSize != size || _alwaysRefresh) (areaLow, areaHigh) = DragEvent3D.SeenBox(box, camera);
        _currentScreenSize = size;
        var seen = camera.WorldToScreen(Transform.Position);
        Transform.Position = camera.ScreenToWorld(new(Vector2.Clamp(seen.AsVector2(), areaLow, areaHigh), seen.Z));
    }
}
