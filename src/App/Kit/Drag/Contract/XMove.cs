/// <summary>Lets a thing with a collider be dragged, or follow the mouse all the time, and has room for what games add.</summary>
public class XMove : DraggedThing, IBeginDrag, IDrag, IEndDrag, IPointerDown, IPointerUp, IPointerClick
{
    /// <summary>
    /// While false, drag events are ignored, but following the mouse and the timer go on. Init
    /// turns it on.
    /// </summary>
    public bool ifCanMove;

    /// <summary>It isn't dragged, but always where the mouse is.</summary>
    public bool SetAlwaysFollowMouse;
    public Camera? SceneCamera;
    public bool isDrag;
    [NotAuthored] public Action? MouseMoveAction;

    /// <summary>Runs <see cref="action"/> once, after <see cref="TimeTarget"/> seconds.</summary>
    public bool OnTimer;
    public float TimeTarget;
    [NotAuthored] public Action? action;

    float timer;

    public virtual void Init()
    {
        ifCanMove = true;
        OnTimer = false;
        TimeTarget = 0;
        action = null;
        SceneCamera = Camera.Main;
        MouseMoveAction = null;
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        // A drag doesn't begin while two or more fingers touch the screen.
        if (HasMoreFingersThan(1) || !ifCanMove || !MyOnBeginDragPremise()) return;
        Follow(pointer);
        isDrag = true;
        MyOnBeginDragSuccss(pointer);
    }

    /// <summary>
    /// Override to refuse a drag; it is asked before the thing has moved.
    /// </summary>
    public virtual bool MyOnBeginDragPremise() => true;
    /// <summary>
    /// Called once the thing is at the finger and isDrag is set.
    /// </summary>
    public virtual void MyOnBeginDragSuccss(PointerEvent pointer) { }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!ifCanMove || SetAlwaysFollowMouse) return;
        isDrag = true;
        Follow(pointer);
        MyOnDrag(pointer);
    }

    public virtual void MyOnDrag(PointerEvent pointer) { }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        // Without a drag under way there is nothing to end, so MyOnEndDrag isn't called.
        if (!ifCanMove || !isDrag) return;
        isDrag = false;
        MyOnEndDrag(pointer);
    }

    public virtual void MyOnEndDrag(PointerEvent pointer) { }
    public virtual void OnPointerDown(PointerEvent pointer) { }
    public virtual void OnPointerUp(PointerEvent pointer) { }
    public virtual void OnPointerClick(PointerEvent pointer) { }

    protected override void OnFrame()
    {
        if (!SetAlwaysFollowMouse) return;
        // Keeps the depth it has now, not the one it was made in; without a SceneCamera, Follow
        // takes the main camera.
        Follow(Input.MousePosition, SceneCamera, Transform.Position.Z);
        MouseMoveAction?.Invoke();
    }

    protected override void OnPhysicsStep()
    {
        if (!OnTimer) return;
        // Counts in whole physics steps: with steps of 0.02 and a target of 0.05, the action runs
        // on the third, at 0.06.
        timer += Time.PhysicsStep;
        if (timer < TimeTarget) return;
        // Cleared before the call, so that the action can set OnTimer again for another round.
        OnTimer = false;
        timer = 0;
        action?.Invoke();
    }
}
