namespace Fernhold.UiProxies;

/// <summary>Kinds of events that scripts can handle on a scene object.</summary>
public enum UiEventName
{
    BeginDrag,
    Cancel,
    Desecelct,
    Drag,
    Drop,
    EndDrag,
    InitiailizePotentialDrag,
    Move,
    PointerClick,
    PointerDown,
    PointerEnter,
    PointerExit,
    PointerUp,
    Scroll,
    Select,
    Submit,
    UpdateSelected,
}
