namespace Fernhold.UiProxies;

/// <summary>Receives one kind of event and hands it to the object's manager.</summary>
public abstract class UiProxyBase : Component
{
    UiEventHandleManager? _manager;

    public abstract UiEventName EventName { get; }

    public void Init(UiEventHandleManager mgr) => _manager = mgr;

    public void Trigger(object[] args)
    {
        if (_manager != null) _manager!.Trigger(EventName, args);
    }
}
