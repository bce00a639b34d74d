namespace Fernhold.UiProxies;

/// <summary>A script's handler and the kind of event that it is for.</summary>
public class UiEventHandleData(UiEventName name, Delegate handler)
{
    public UiEventHandleData(UiEventName name, Action<PointerEvent> handler) : this(name, (Delegate)handler) { }
    public UiEventHandleData(UiEventName name, Action<UiEvent> handler) : this(name, (Delegate)handler) { }

    public UiEventName Name => name;
    public Delegate Handler => handler;
}
