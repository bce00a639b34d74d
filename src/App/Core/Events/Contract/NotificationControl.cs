using Lumetto;

namespace zorbly.Common;

/// <summary>The app layer's hub for events without data: one for each type of key.</summary>
public class NotificationControl<TKey> where TKey : notnull
{
    static NotificationControl<TKey>? _instance;
    readonly ListenerMap<TKey, Action> _eventListeners = new();

    public static NotificationControl<TKey> Instance => _instance ??= new();

    public void AddEventListener(TKey eventKey, Action? listener)
    {
        if (_eventListeners.Contains(eventKey, listener)) Log.Error("重复添加该委托函数");
        else _eventListeners.Add(eventKey, listener);
    }

    public void RemoveEventListener(TKey eventKey, Action? listener) => _eventListeners.Remove(eventKey, listener);
    public void RemoveEvent(TKey eventKey) => _eventListeners.Drop(eventKey);
    public bool HasEvent(TKey eventKey) => _eventListeners.Has(eventKey);

    /// <summary>Ends this hub; the next who asks gets a new one.</summary>
    public void RemoveAllEvent()
    {
        _eventListeners.Clear();
        _instance = null;
    }

    public void DispatchEvent(TKey eventKey) => _eventListeners.Dispatch(eventKey, 0, static (listener, _, _) => listener());
}
