/*
 * Keeps one private callback for each kind of event it overrides. The setters store a callback and
 * return the listener, so calls can be chained; the overrides of the same names run it when the
 * event arrives. Callbacks receive only the event, so one that needs the object or the listener
 * has to capture it.
 */
namespace Lumetto.CodingTools;

/// <summary>Hands the events of one object to code, one callback for each kind. Other kinds keep their authored answers.</summary>
public class EventTriggerListener : EventTrigger
{
    Action<PointerEvent>? _onPointerClick, _onPointerDown, _onPointerEnter, _onPointerExit, _onPointerUp, _onBeginDrag, _onDrag, _onEndDrag;
    Action<AxisEvent>? _onMove;

    /// <summary>
    /// Replaces the earlier callback instead of joining it, and null clears it. The argument's type
    /// tells this setter from the override of the same name: a callback is stored, an event is
    /// passed on.
    /// </summary>
    public EventTriggerListener OnPointerClick(Action<PointerEvent>? callback) { _onPointerClick = callback; return this; }
    public EventTriggerListener OnPointerDown(Action<PointerEvent>? callback) { _onPointerDown = callback; return this; }
    public EventTriggerListener OnPointerEnter(Action<PointerEvent>? callback) { _onPointerEnter = callback; return this; }
    public EventTriggerListener OnPointerExit(Action<PointerEvent>? callback) { _onPointerExit = callback; return this; }
    public EventTriggerListener OnPointerUp(Action<PointerEvent>? callback) { _onPointerUp = callback; return this; }
    public EventTriggerListener OnBeginDrag(Action<PointerEvent>? callback) { _onBeginDrag = callback; return this; }
    public EventTriggerListener OnDrag(Action<PointerEvent>? callback) { _onDrag = callback; return this; }
    public EventTriggerListener OnEndDrag(Action<PointerEvent>? callback) { _onEndDrag = callback; return this; }
    public EventTriggerListener OnMove(Action<AxisEvent>? callback) { _onMove = callback; return this; }

    /// <summary>
    /// The base method isn't called here or in the overrides below, so what it would do stays out
    /// even while no callback is set.
    /// </summary>
    public override void OnPointerClick(PointerEvent eventData) => _onPointerClick?.Invoke(eventData);
    public override void OnPointerDown(PointerEvent eventData) => _onPointerDown?.Invoke(eventData);
    public override void OnPointerEnter(PointerEvent eventData) => _onPointerEnter?.Invoke(eventData);
    public override void OnPointerExit(PointerEvent eventData) => _onPointerExit?.Invoke(eventData);
    public override void OnPointerUp(PointerEvent eventData) => _onPointerUp?.Invoke(eventData);
    public override void OnBeginDrag(PointerEvent eventData) => _onBeginDrag?.Invoke(eventData);
    public override void OnDrag(PointerEvent eventData) => _onDrag?.Invoke(eventData);
    public override void OnEndDrag(PointerEvent eventData) => _onEndDrag?.Invoke(eventData);
    /// <summary>
    /// Moves carry an AxisEvent instead of a PointerEvent, hence the separate field type.
    /// </summary>
    public override void OnMove(AxisEvent eventData) => _onMove?.Invoke(eventData);
}
