/*
 * Binds each kind of UI event to a class that implements the engine's interface for it. The
 * engine's call goes to Trigger of UiProxyBase, which adds the EventName and passes both to the
 * manager that Init set. The manager finds these classes by reflection, so a new kind needs a
 * class in this assembly, a value in UiEventName and, unless its handlers take a PointerEvent, a
 * place in one of the manager's two lists of names.
 */
namespace Fernhold.UiProxies;

// One component for each kind of event, added when the first handler of that kind comes: a component that could receive
// all of them would keep them from the objects above it.

public class UiProxyBeginDrag : UiProxyBase, IBeginDrag
{
    /// <summary>
    /// Read from an instance without a manager when the types are collected, so it must not depend
    /// on Init.
    /// </summary>
    public override UiEventName EventName => UiEventName.BeginDrag;
    public void OnBeginDrag(PointerEvent data) => Trigger([data]);
}

public class UiProxyCancel : UiProxyBase, ICancel
{
    public override UiEventName EventName => UiEventName.Cancel;
    public void OnCancel(UiEvent data) => Trigger([data]);
}

public class UiProxyDeselect : UiProxyBase, IDeselect
{
    /// <summary>
    /// Spelled as in the enum, by which the manager looks the handlers up.
    /// </summary>
    public override UiEventName EventName => UiEventName.Desecelct;
    public void OnDeselect(UiEvent data) => Trigger([data]);
}

public class UiProxyDrag : UiProxyBase, IDrag
{
    public override UiEventName EventName => UiEventName.Drag;
    public void OnDrag(PointerEvent data) => Trigger([data]);
}

public class UiProxyDrop : UiProxyBase, IDrop
{
    public override UiEventName EventName => UiEventName.Drop;
    public void OnDrop(PointerEvent data) => Trigger([data]);
}

public class UiProxyEndDrag : UiProxyBase, IEndDrag
{
    public override UiEventName EventName => UiEventName.EndDrag;
    public void OnEndDrag(PointerEvent data) => Trigger([data]);
}

public class UiProxyInitializePotentialDrag : UiProxyBase, IPotentialDrag
{
    public override UiEventName EventName => UiEventName.InitiailizePotentialDrag;
    public void OnPotentialDrag(PointerEvent data) => Trigger([data]);
}

public class UiProxyMove : UiProxyBase, IMove
{
    public override UiEventName EventName => UiEventName.Move;
    /// <summary>
    /// The manager calls handlers of Move through DynamicInvoke, so they may take an AxisEvent or
    /// any type that it fits, where the other kinds are cast to a fixed delegate type.
    /// </summary>
    public void OnMove(AxisEvent data) => Trigger([data]);
}

public class UiProxyPointerClick : UiProxyBase, IPointerClick
{
    public override UiEventName EventName => UiEventName.PointerClick;
    public void OnPointerClick(PointerEvent data) => Trigger([data]);
}

public class UiProxyPointerDown : UiProxyBase, IPointerDown
{
    public override UiEventName EventName => UiEventName.PointerDown;
    public void OnPointerDown(PointerEvent data) => Trigger([data]);
}

public class UiProxyPointerEnter : UiProxyBase, IPointerEnter
{
    public override UiEventName EventName => UiEventName.PointerEnter;
    public void OnPointerEnter(PointerEvent data) => Trigger([data]);
}

public class UiProxyPointerExit : UiProxyBase, IPointerExit
{
    public override UiEventName EventName => UiEventName.PointerExit;
    public void OnPointerExit(PointerEvent data) => Trigger([data]);
}

public class UiProxyPointerUp : UiProxyBase, IPointerUp
{
    public override UiEventName EventName => UiEventName.PointerUp;
    public void OnPointerUp(PointerEvent data) => Trigger([data]);
}

public class UiProxyScroll : UiProxyBase, IScroll
{
    public override UiEventName EventName => UiEventName.Scroll;
    /// <summary>
    /// Scroll is in neither of the manager's lists of names, so its handlers are cast to an Action
    /// of PointerEvent.
    /// </summary>
    public void OnScroll(PointerEvent data) => Trigger([data]);
}

public class UiProxySelect : UiProxyBase, ISelect
{
    /// <summary>
    /// Select, Submit and UpdateSelected are base events to the manager, like Cancel and Desecelct,
    /// so their handlers are cast to an Action of UiEvent.
    /// </summary>
    public override UiEventName EventName => UiEventName.Select;
    public void OnSelect(UiEvent data) => Trigger([data]);
}

public class UiProxySubmit : UiProxyBase, ISubmit
{
    public override UiEventName EventName => UiEventName.Submit;
    public void OnSubmit(UiEvent data) => Trigger([data]);
}

public class UiProxyUpdateSelected : UiProxyBase, IUpdateSelected
{
    public override UiEventName EventName => UiEventName.UpdateSelected;
    public void OnUpdateSelected(UiEvent data) => Trigger([data]);
}
