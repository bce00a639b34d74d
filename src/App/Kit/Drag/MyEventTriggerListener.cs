/// <summary>Hands all events of one object to code, one callback for each kind. Authored answers don't run.</summary>
public class MyEventTriggerListener : EventTrigger
{
    /// <summary>
    /// The three delegates differ only in the type of event data, which the overrides below pass on
    /// unchanged.
    /// </summary>
    public delegate void VoidDelegate(PointerEvent eventData);
    public delegate void VoidDelegate2(UiEvent eventData);
    public delegate void VoidDelegate3(AxisEvent eventData);

    /// <summary>
    /// These are plain fields, not events: = replaces what was set before, while += adds to it, and
    /// the handlers then run in the order in which they were added. A kind of event whose field is
    /// null is ignored.
    /// </summary>
    [NotAuthored]
    public VoidDelegate? onClick, onDrag, onDown, onEnter, onExit, onUp, onBeginDrag, onDrop, onEndDrag, onInitializePotentialDrag, onScroll;
    [NotAuthored]
    public VoidDelegate2? onSelect, onUpdateSelect, onSubmit, onCancel, onDeselect;
    [NotAuthored]
    public VoidDelegate3? onMove;

    /// <summary>
    /// Repeated calls for one object reach the same listener, so if two callers both assign onClick
    /// with =, only the second one's handler remains.
    /// </summary>
    public static MyEventTriggerListener Get(SceneObject thing) => thing.GetOrAdd<MyEventTriggerListener>();

    /// <summary>
    /// The null test and the call share one read of the field, so a handler may set its own field
    /// to null while it runs.
    /// </summary>
    public override void OnPointerClick(PointerEvent pointer) => onClick?.Invoke(pointer);
    public override void OnDrag(PointerEvent pointer) => onDrag?.Invoke(pointer);
    public override void OnPointerDown(PointerEvent pointer) => onDown?.Invoke(pointer);
    public override void OnPointerEnter(PointerEvent pointer) => onEnter?.Invoke(pointer);
    public override void OnPointerExit(PointerEvent pointer) => onExit?.Invoke(pointer);
    public override void OnPointerUp(PointerEvent pointer) => onUp?.Invoke(pointer);
    public override void OnBeginDrag(PointerEvent pointer) => onBeginDrag?.Invoke(pointer);
    public override void OnDrop(PointerEvent pointer) => onDrop?.Invoke(pointer);
    public override void OnEndDrag(PointerEvent pointer) => onEndDrag?.Invoke(pointer);
    public override void OnPotentialDrag(PointerEvent pointer) => onInitializePotentialDrag?.Invoke(pointer);
    public override void OnScroll(PointerEvent pointer) => onScroll?.Invoke(pointer);
    public override void OnSelect(UiEvent data) => onSelect?.Invoke(data);
    public override void OnUpdateSelected(UiEvent data) => onUpdateSelect?.Invoke(data);
    public override void OnSubmit(UiEvent data) => onSubmit?.Invoke(data);
    public override void OnCancel(UiEvent data) => onCancel?.Invoke(data);
    public override void OnDeselect(UiEvent data) => onDeselect?.Invoke(data);
    public override void OnMove(AxisEvent move) => onMove?.Invoke(move);
}
