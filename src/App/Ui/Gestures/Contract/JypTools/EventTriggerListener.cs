/*
 * Passes the events of its base class on to public delegate fields, one field for each overridden
 * method, adding the object and the listener itself. A caller fetches the listener through Get and
 * fills the fields it needs. Get returns the listener the object already has, so callers share
 * these fields and a plain assignment drops what another one put there.
 */
namespace Lumetto.JypTools;

/// <summary>Hands every event of one object to code.</summary>
public class EventTriggerListener : EventTrigger
{
    /// <summary>
    /// The object and the listener come along so that one method can serve many objects and still
    /// tell which was meant.
    /// </summary>
    public delegate void VoidDelegate(PointerEvent pointer, SceneObject go, EventTriggerListener listener);
    public delegate void VoidDelegate2(UiEvent data, SceneObject go, EventTriggerListener listener);
    public delegate void VoidDelegate3(AxisEvent move, SceneObject go, EventTriggerListener listener);

    /// <summary>
    /// Read anew at each event, so a change counts from the next event on. Handlers joined with +=
    /// run in the order they were added, and one that throws keeps the later ones from running.
    /// </summary>
    public VoidDelegate? _onClick, _onDown, _onEnter, _onExit, _onUp, _onBeginDrag, _onDrop, _onDrag, _onEndDrag, _onInitializePotentialDrag, _onScroll;
    public VoidDelegate2? _onSelect, _onUpdateSelect, _onSubmit, _onCancel, _onDeselect;
    public VoidDelegate3? _onMove;

    /// <summary>The object's listener, added if it has none.</summary>
    public static EventTriggerListener Get(SceneObject go) => go.GetOrAdd<EventTriggerListener>();

    /// <summary>
    /// As in the overrides below, the base method isn't called: while the field is null, the event
    /// ends here without effect.
    /// </summary>
    public override void OnPointerClick(PointerEvent pointer) => _onClick?.Invoke(pointer, Object, this);
    public override void OnPointerDown(PointerEvent pointer) => _onDown?.Invoke(pointer, Object, this);
    public override void OnPointerEnter(PointerEvent pointer) => _onEnter?.Invoke(pointer, Object, this);
    public override void OnPointerExit(PointerEvent pointer) => _onExit?.Invoke(pointer, Object, this);
    public override void OnPointerUp(PointerEvent pointer) => _onUp?.Invoke(pointer, Object, this);
    public override void OnBeginDrag(PointerEvent pointer) => _onBeginDrag?.Invoke(pointer, Object, this);
    public override void OnDrop(PointerEvent pointer) => _onDrop?.Invoke(pointer, Object, this);
    public override void OnDrag(PointerEvent pointer) => _onDrag?.Invoke(pointer, Object, this);
    public override void OnEndDrag(PointerEvent pointer) => _onEndDrag?.Invoke(pointer, Object, this);
    public override void OnPotentialDrag(PointerEvent pointer) => _onInitializePotentialDrag?.Invoke(pointer, Object, this);
    public override void OnScroll(PointerEvent pointer) => _onScroll?.Invoke(pointer, Object, this);
    public override void OnSelect(UiEvent data) => _onSelect?.Invoke(data, Object, this);
    public override void OnUpdateSelected(UiEvent data) => _onUpdateSelect?.Invoke(data, Object, this);
    public override void OnSubmit(UiEvent data) => _onSubmit?.Invoke(data, Object, this);
    public override void OnCancel(UiEvent data) => _onCancel?.Invoke(data, Object, this);
    public override void OnDeselect(UiEvent data) => _onDeselect?.Invoke(data, Object, this);
    public override void OnMove(AxisEvent move) => _onMove?.Invoke(move, Object, this);
}
