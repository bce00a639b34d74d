/// <summary>Events of one object as lists of handlers that code adds to. Other kinds keep their authored answers.</summary>
public class EventTriggerListener : EventTrigger
{
    public delegate void VoidDelegate(SceneObject go);

    /// <param name="go">The listener's own object.</param>
    /// <param name="delta">The finger's way since the last event, in screen units.</param>
    public delegate void VectorDelegate(SceneObject go, Vector2 delta);

    public VoidDelegate? onClick, onDown, onEnter, onExit, onUp, onSelect, onUpdateSelect;
    public VectorDelegate? onDrag;
    public VoidDelegate? onEndDrag, onBeginDrag;

    /// <summary>The object's listener, added if it has none.</summary>
    public static EventTriggerListener Get(SceneObject go) => go.GetOrAdd<EventTriggerListener>();

    public override void OnPointerClick(PointerEvent eventData) => onClick?.Invoke(Object);
    public override void OnPointerDown(PointerEvent eventData) => onDown?.Invoke(Object);
    public override void OnPointerEnter(PointerEvent eventData) => onEnter?.Invoke(Object);
    public override void OnPointerExit(PointerEvent eventData) => onExit?.Invoke(Object);
    public override void OnPointerUp(PointerEvent eventData) => onUp?.Invoke(Object);
    public override void OnSelect(UiEvent eventData) => onSelect?.Invoke(Object);
    public override void OnUpdateSelected(UiEvent eventData) => onUpdateSelect?.Invoke(Object);
    public override void OnDrag(PointerEvent eventData) => onDrag?.Invoke(Object, eventData.Delta);
    public override void OnEndDrag(PointerEvent eventData) => onEndDrag?.Invoke(Object);
    public override void OnBeginDrag(PointerEvent eventData) => onBeginDrag?.Invoke(Object);
}
