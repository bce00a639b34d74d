namespace Vornadel;

/// <summary>Lets a child drag a thing over the surfaces of one layer, and swells now and then while it isn't touched.</summary>
public class Drag3DS : Component, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>The layer of the ground, which scenes call 冰淇淋.</summary>
    public int DragLayer = 8;

    /// <summary>It takes fingers. On from its creation, whatever was stored.</summary>
    public bool IsRunThisScript;
    public bool NeedReurnToStart, IsDragRotate;
    [NotAuthored] public bool IsDragTheObj;

    /// <summary>It swells now and then. On from its creation, too.</summary>
    public bool NeedTip;

    /// <summary>What moves; itself unless set.</summary>
    [Authored] SceneObject? _draggedObj;
    public Camera? MyCamera;
    [NotAuthored] public Vector3 _startPos;

    /// <summary>From the ground to the thing.</summary>
    public Vector3 _offest;

    /// <summary>Angles at rest.</summary>
    public Vector3 _startRoateValue;

    /// <summary>Angles while it is dragged.</summary>
    public Vector3 RotateValue;
    public Vector3 BiggerScale = Vector3.One;
    [NotAuthored] public Vector3 SmallScale;

    /// <summary>Seconds without a touch before it swells.</summary>
    public float TipMaxTime;

    /// <summary>How near it may come to the edges of the screen, in screen units.</summary>
    public float AirWall;

    float _tipTimer;
    Tween? scaling;

    Transform Dragged => (_draggedObj == null ? Object : _draggedObj).Transform;

    /// <summary>Where the ray through a point of the screen meets the plane with this x.</summary>
    public static Vector3 GetWorldPositionOnPlane(Vector2 screenPosition, float x)
    {
        var (origin, direction) = Camera.Main!.ScreenRay(screenPosition);
        return origin + direction * ((x - origin.X) / direction.X);
    }

    protected override void OnCreated()
    {
        IsRunThisScript = NeedTip = true;
        SmallScale = Transform.LocalScale;
        if (TipMaxTime < 0.02f) TipMaxTime = 2;
    }

    protected override void OnStarted()
    {
        if (MyCamera == null) MyCamera = Camera.Main;
        _startPos = Dragged.Position;
    }

    protected override void OnFrame()
    {
        if (NeedTip)
        {
            _tipTimer += Time.Delta;
            if (_tipTimer > TipMaxTime)
            {
                TipBigger();
                CallLater(nameof(TipSmaller), 0.2f);
                CallLater(nameof(TipBigger), 0.5f);
                CallLater(nameof(TipSmaller), 0.7f);
                _tipTimer = 0;
            }
        }
        if (IsDragTheObj) _tipTimer = 0;
    }

    // ---- the finger ----

    public void OnPointerDown(PointerEvent eventData)
    {
        if (!IsRunThisScript) return;
        CancelCalls();
        Bigger();
        IsDragTheObj = true;
    }

    public void OnBeginDrag(PointerEvent eventData)
    {
        if (!IsRunThisScript) return;
        SetDraggedPosition(eventData);
        IsDragTheObj = true;
        if (IsDragRotate) DraggedObjectRotate();
    }

    public void OnDrag(PointerEvent eventData)
    {
        if (!IsRunThisScript) return;
        IsDragTheObj = true;
        SetDraggedPosition(eventData);
    }

    public void OnEndDrag(PointerEvent eventData)
    {
        if (!IsRunThisScript) return;
        if (NeedReurnToStart) DraggedObjectReturnToTheStartPos();
        LetGo();
        if (IsDragRotate) Dragged.LocalRotateTo(_startRoateValue, 0.03f);
    }

    public void OnPointerUp(PointerEvent eventData)
    {
        if (IsRunThisScript) LetGo();
    }

    void LetGo()
    {
        Smaller();
        IsDragTheObj = false;
    }

    public void SetDraggedPosition(PointerEvent eventData)
    {
        if (MyCamera == null || !Physics.Raycast(MyCamera.ScreenRay(eventData.Position), out var hit, float.MaxValue, 1 << DragLayer)) return;
        var seen = MyCamera.WorldToScreen(hit.Point);
        if (seen.X > AirWall && seen.X < Screen.Width - AirWall && seen.Y > AirWall && seen.Y < Screen.Height - AirWall) Dragged.Position = hit.Point + _offest;
    }

    public void DraggedObjectRotate() => Dragged.LocalRotateTo(RotateValue, 0.02f);
    public void DraggedObjectReturnToTheStartPos() => Dragged.MoveTo(_startPos, 0.5f);
    public void Bigger() => Scale(BiggerScale, 0.02f);
    public void Smaller() => Scale(SmallScale, 0.03f);

    void Scale(Vector3 size, float seconds)
    {
        scaling?.Kill();
        scaling = Transform.ScaleTo(size, seconds);
    }

    // ---- the reminder ----

    public void TipBigger() => Swell(1.2f, 0.2f);
    public void TipSmaller() => Swell(1 / 1.2f, 0.3f);

    /// <summary>Counts from the size at which the last change ends: what was missing to that would add up.</summary>
    void Swell(float factor, float seconds)
    {
        scaling?.Complete();
        Scale(Dragged.LocalScale * factor, seconds);
    }
}
