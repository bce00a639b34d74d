namespace Lumetto.Zorbly.X_2;

/// <summary>
/// A thing that can be dragged, pressed, and moved by the mouse itself. Each of the three ways has a state of its own, a
/// premise that can refuse it, and events for what a game makes of it.
/// </summary>
public partial class XMove_2 : DraggedThing, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>With more fingers on the screen, nothing acts.</summary>
    public int FingerLimitNumber = 1;
    public EnumDragState DragState;
    public EnumPointState PointState;
    public bool IfUseDrag, IfPointDown;

    [Authored] protected bool isDrag;
    [NotAuthored] protected Vector3 OriEuler;

    PointerEvent? curPointData;
    Press? press, drag;  // that hold it
    int movedUntil = -1; // the frame in which it was switched off under the mouse

    // ---- its life ----

    /// <summary>Stops all ways of moving it, until they are switched on again.</summary>
    public void StopAll()
    {
        StopDrag();
        IfUseMouseDown = if_mouse_can_move = false;
        movedUntil = -1;
        PointState = EnumPointState.Free;
        UpdateMoveState = EnumUpdateMoveState.Free;
    }

    public void StopDrag()
    {
        isDrag = IfUseDrag = false;
        drag = null;
        DragState = EnumDragState.Free;
    }

    /// <summary>Puts it back to where it was made.</summary>
    protected void InitSelfTrans()
    {
        Transform.SetParent(OriParent?.Transform);
        Transform.LocalPosition = OriLocalPos;
        Transform.LocalScale = OriLocalScale;
        Transform.LocalEuler = OriLocalEuler;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (OriParent == null) Log.Error("没有父对象");
        OriEuler = Transform.Euler;
        DragState = EnumDragState.Free;
        PointState = EnumPointState.Free;
        UpdateMoveState = EnumUpdateMoveState.Free;
        if (MouseDownCamera == null) MouseDownCamera = Camera.Main;
    }

    /// <summary>A finger that was lifted during the pause is never heard of.</summary>
    protected override void OnPaused(bool paused)
    {
        if (!paused) Release();
    }

    /// <summary>A finger that holds it then lets go of nothing.</summary>
    protected override void OnDisabled()
    {
        if (!isDrag) drag = null;
        if (!IfPointDown) press = null;
        movedUntil = if_mouse_can_move ? Time.Frame : -1;
        isDrag = IfPointDown = if_mouse_can_move = false;
        PointState = EnumPointState.Free;
    }

    /// <summary>The finger may hold it still: games switch it off and on to bring it to the front.</summary>
    protected override void OnEnabled()
    {
        isDrag |= IfUseDrag && drag is { HasLetGo: false };
        if (press is { IsLifted: false }) (IfPointDown, PointState) = (true, EnumPointState.OnPointerDownSuccess);
        if_mouse_can_move |= movedUntil == Time.Frame;
    }

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.G) && CommonUtility.IsCanShowTestBtn) Release();
        if (IfUseMouseDown) FollowMouse();
    }

    void Release()
    {
        DebugBuild.Log("-========not focus");
        if (curPointData is not { } finger) return;
        curPointData = null;
        press = null;
        OnPointerUp(finger);
    }

    // ---- dragged ----

    protected virtual bool OnBeginDragPremise() => true;
    protected virtual void OnBeginDragEvent(PointerEvent pointer) { }
    protected virtual void OnDragEvent(PointerEvent pointer) => Follow(pointer);
    protected virtual void OnEndDragEvent(PointerEvent pointer) { }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (HasMoreFingersThan(FingerLimitNumber) || !IfUseDrag) DragState = EnumDragState.OnBeginDragError;
        else if (!isDrag && OnBeginDragPremise())
        {
            DragState = EnumDragState.OnBeginDragSuccess;
            isDrag = true;
            drag = pointer.Press;
            Follow(pointer);
            OnBeginDragEvent(pointer);
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IfUseDrag || !isDrag) DragState = EnumDragState.OnDragError;
        else if (HasMoreFingersThan(FingerLimitNumber)) DragState = EnumDragState.OnDragFingerError;
        else
        {
            DragState = EnumDragState.OnDragSuccess;
            OnDragEvent(pointer);
        }
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!IfUseDrag || !isDrag)
        {
            DragState = EnumDragState.OnEndDragError;
            Log.Info("OnEndDrag return ================");
            return;
        }
        DragState = EnumDragState.OnEndDragSuccess;
        isDrag = false;
        OnEndDragEvent(pointer);
    }

    // ---- pressed ----

    protected virtual bool OnPointDownPremise() => true;
    protected virtual void OnPointDownEvent(PointerEvent pointer) { }
    protected virtual void OnPointUpEvent(PointerEvent pointer) { }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (HasMoreFingersThan(FingerLimitNumber) || PointState == EnumPointState.OnPointerDownSuccess || IfPointDown || !OnPointDownPremise()) return;
        PointState = EnumPointState.OnPointerDownSuccess;
        curPointData = pointer;
        press = pointer.Press;
        IfPointDown = true;
        OnPointDownEvent(pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        PointState = IfPointDown ? EnumPointState.OnPointerUpSuccess : EnumPointState.OnPointerUpError;
        DebugBuild.Log($"{Name}---{PointState}----{IfPointDown}{OnPointDownPremise()}");
        if (!IfPointDown) return;
        IfPointDown = false;
        OnPointUpEvent(pointer);
    }
}
