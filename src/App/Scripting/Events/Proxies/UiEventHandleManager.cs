/*
 * Collects the handlers of one scene object by kind of event, and adds a proxy component for a
 * kind when its first handler is registered. The proxy receives the engine's event and calls
 * Trigger, which calls the handlers of that kind in the order of registration. The static methods
 * get or add the object's manager, and the types of proxies are found once and shared by all
 * managers.
 */
namespace Fernhold.UiProxies;

/// <summary>Hands the events of one scene object to the handlers of scripts.</summary>
public class UiEventHandleManager : Component
{
    static readonly UiEventName[] namesOfBaseEvents =
        [UiEventName.Cancel, UiEventName.Desecelct, UiEventName.Select, UiEventName.Submit, UiEventName.UpdateSelected];
    static readonly UiEventName[] namesOfDynamicEvents = [UiEventName.Move];
    static readonly Dictionary<UiEventName, Type> _handlerTypeCache = [];

    readonly Dictionary<UiEventName, List<Delegate>> handlerDict = [];
    readonly List<UiProxyBase> proxies = [];

    public static void RegisterHandlers(SceneObject? go, IEnumerable<UiEventHandleData> dataList)
    {
        if (Of(go) is not { } manager) return;
        foreach (var data in dataList) manager.RegisterEvent(data.Name, data.Handler);
    }

    public static void UnRegisterHandlers(SceneObject? go, IEnumerable<UiEventHandleData> dataList)
    {
        if (Of(go) is not { } manager) return;
        foreach (var data in dataList) manager.UnRegisterEvent(data.Name, data.Handler);
    }

    public static void RegisterHandler(SceneObject? go, UiEventHandleData data) => RegisterHandlers(go, [data]);
    public static void UnRegisterHandler(SceneObject? go, UiEventHandleData data) => UnRegisterHandlers(go, [data]);

    public void RegisterEvent(UiEventName name, Delegate handler)
    {
        if (!handlerDict.TryGetValue(name, out var handlers))
        {
            // Made before the entry, so a kind without a proxy throws here and leaves no empty
            // list that would pass for a registered one.
            CreateProxy(name);
            handlerDict[name] = handlers = [];
        }
        handlers.Add(handler);
    }

    /// <summary>
    /// Takes out the first equal handler. An emptied list stays, so the next RegisterEvent adds no
    /// second proxy, which would call each handler twice.
    /// </summary>
    public void UnRegisterEvent(UiEventName name, Delegate handler) => handlerDict.GetValueOrDefault(name)?.Remove(handler);

    public UiProxyBase CreateProxy(UiEventName eventName)
    {
        if (_handlerTypeCache.Count == 0)
        {
            // Each proxy type is created once just to read its EventName, so it needs a
            // constructor without parameters.
            foreach (var type in typeof(UiProxyBase).Assembly.GetTypes())
                if (type.IsSubclassOf(typeof(UiProxyBase))) _handlerTypeCache[((UiProxyBase)Activator.CreateInstance(type)!).EventName] = type;
        }
        if (!_handlerTypeCache.TryGetValue(eventName, out var kind)) throw new NullReferenceException($"There is no event {eventName}");
        var proxy = (UiProxyBase)Object.Add(kind);
        proxy.Init(this);
        proxies.Add(proxy);
        return proxy;
    }

    public void Trigger(UiEventName name, object[] args)
    {
        if (!handlerDict.TryGetValue(name, out var handlers)) return;
        // A copy, since a handler may register or unregister others, which would break a loop over
        // the list itself.
        foreach (var handler in handlers.ToArray())
        {
            try
            {
                if (namesOfDynamicEvents.Contains(name)) handler.DynamicInvoke(args); // may take any type that fits
                else if (namesOfBaseEvents.Contains(name)) ((Action<UiEvent>)handler)((UiEvent)args[0]);
                else ((Action<PointerEvent>)handler)((PointerEvent)args[0]);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }

    /// <summary>Scripts that handle events expect to find it.</summary>
    protected override void OnCreated() => _ = EventSystem.Ins;

    static UiEventHandleManager? Of(SceneObject? go) => go == null ? null : go!.GetOrAdd<UiEventHandleManager>();
}
