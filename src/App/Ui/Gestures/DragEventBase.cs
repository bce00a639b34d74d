namespace Lumetto.CodingTools;

/// <summary>
/// Lets a finger drag its object. It follows the finger that pressed first and ignores all others until that one is
/// lifted; callbacks and limits stay from one drag to the next.
/// </summary>
/// <typeparam name="T">The component itself, which callbacks receive.</typeparam>
public abstract partial class DragEventBase<T> : Component, IPointerDown, IPointerUp, IDrag, IBeginDrag where T : DragEventBase<T>
{
    /// <summary>What <see cref="CurrentPointerId"/> is while no finger holds the object.</summary>
    protected const int DefaultId = 100;

    protected bool IsDowned;
    protected int CurrentPointerId = DefaultId;
    protected bool IsUpdatePosition = true;
    protected Action<T>? DownAction, BeginDragAction, DragAction, DragEndAction, OffsetAction;

    /// <summary>From the finger to the object in screen units; only counts with <see cref="IsOffset"/>.</summary>
    protected Vector2 Offset;

    /// <summary>From the finger to the object in the world, as it was at the press.</summary>
    protected Vector3 InitOffset;
    protected bool IsOffset;
    protected LimitShaft LimitShaft;

    /// <summary>The last event of the finger that is followed.</summary>
    public PointerEvent? PointerEventData { get; set; }

    /// <summary>Whether the object follows the finger; otherwise only the callbacks run.</summary>
    public bool UpdatePositionState => IsUpdatePosition;

    // ---- settings ----

    public DragEventBase<T> OnDown(Action<T>? callback) { DownAction = callback; return this; }
    public DragEventBase<T> OnBeginDrag(Action<T>? callback) { BeginDragAction = callback; return this; }
    public DragEventBase<T> OnDrag(Action<T>? callback) { DragAction = callback; return this; }
    public DragEventBase<T> OnDragEnd(Action<T>? callback) { DragEndAction = callback; return this; }

    /// <summary>Called first at each press, to choose the offset for this drag.</summary>
    public DragEventBase<T> OnOffset(Action<T>? callback) { OffsetAction = callback; return this; }
    public DragEventBase<T> SetUpdatePositionState(bool isUpdatePosition) { IsUpdatePosition = isUpdatePosition; return this; }
    public DragEventBase<T> SetLimitShaft(LimitShaft limitShaft) { LimitShaft = limitShaft; return this; }

    public DragEventBase<T> SetOffset(Vector2 offset)
    {
        (Offset, IsOffset) = (offset, true);
        return this;
    }

    // ---- what the finger does ----

    public virtual void OnPointerDown(PointerEvent eventData)
    {
        if (CurrentPointerId == DefaultId) CurrentPointerId = eventData.Pointer;
        if (eventData.Pointer != CurrentPointerId) return;
        PointerEventData = eventData;
        ChooseOffset(eventData);
        IsDowned = true;
        Follow(eventData);
        DownAction?.Invoke((T)this);
    }

    public virtual void OnBeginDrag(PointerEvent eventData)
    {
        if (eventData.Pointer != CurrentPointerId) return;
        Follow(eventData);
        BeginDragAction?.Invoke((T)this);
    }

    public virtual void OnDrag(PointerEvent eventData)
    {
        if (eventData.Pointer != CurrentPointerId) return;
        Follow(eventData);
        DragAction?.Invoke((T)this);
    }

    public virtual void OnPointerUp(PointerEvent eventData)
    {
        if (eventData.Pointer != CurrentPointerId) return;
        LetGo();
        DragEndAction?.Invoke((T)this);
    }

    protected virtual void ChooseOffset(PointerEvent eventData)
    {
        OffsetAction?.Invoke((T)this);
        if (!IsOffset) InitOffset = Transform.Position - PointerToWorld(eventData.Position);
    }

    void LetGo() => (IsDowned, CurrentPointerId) = (false, DefaultId);

    protected void Follow(PointerEvent eventData)
    {
        PointerEventData = eventData;
        if (!IsUpdatePosition) return;
        var wanted = IsOffset ? PointerToWorld(eventData.Position + Offset) : PointerToWorld(eventData.Position) + InitOffset;
        Transform.Position = Lock(Transform.Position, wanted);
        LimitPosition();
    }

    // ---- what its kind knows ----

    /// <summary>
    /// The place in the object's surroundings at which a finger points: at the object's own distance, since all points of the
    /// screen meet at distance 0 of a camera with perspective.
    /// </summary>
    protected virtual Vector3 PointerToWorld(Vector2 point) => ScreenPointToWorld(new(point, WorldPointToScreen(Transform.Position).Z));

    /// <summary>The wanted position with the locked axes left as they are now.</summary>
    protected virtual Vector3 Lock(Vector3 now, Vector3 wanted) => LimitShaft.Keep(now, wanted);
    protected virtual Vector3 WorldPointToScreen(Vector3 point) => default;

    /// <param name="point">Its z is the distance from the camera.</param>
    protected virtual Vector3 ScreenPointToWorld(Vector3 point) => default;

    // ---- its life ----

    /// <summary>While it is off it isn't told that the finger was lifted, so it would wait for that finger forever.</summary>
    protected override void OnDisabled() => LetGo();

    /// <summary>The finger may have been lifted while the app was away.</summary>
    protected override void OnPaused(bool paused)
    {
        if (!paused && IsDowned) OnPointerUp(PointerEventData!);
    }
}
