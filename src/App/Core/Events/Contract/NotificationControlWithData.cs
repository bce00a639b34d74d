using Lumetto;

namespace zorbly.Common;

/// <summary>The app layer's hub for events with data: one for each pair of types.</summary>
public class NotificationControl<TKey, TData> where TKey : notnull
{
    public delegate void ReceiveData(TData data);

    static NotificationControl<TKey, TData>? _instance;
    readonly ListenerMap<TKey, ReceiveData> _eventListeners = new();

    public static NotificationControl<TKey, TData> Instance => _instance ??= new();

    public void AddEventListener(TKey eventKey, ReceiveData? listener)
    {
        if (_eventListeners.Contains(eventKey, listener)) Log.Error("重复添加该委托函数");
        else _eventListeners.Add(eventKey, listener);
    }

    public void RemoveEventListener(TKey eventKey, ReceiveData? listener) => _eventListeners.Remove(eventKey, listener);
    public void RemoveEvent(TKey eventKey) => _eventListeners.Drop(eventKey);
    public bool HasEvent(TKey eventKey) => _eventListeners.Has(eventKey);

    /// <summary>Ends this hub; the next who asks gets a new one.</summary>
    public void RemoveAllEvent()
    {
        _eventListeners.Clear();
        _instance = null;
    }

    public void DispatchEvent(TKey eventKey, TData data) => _eventListeners.Dispatch(eventKey, data, static (listener, _, data) => listener(data));
}
