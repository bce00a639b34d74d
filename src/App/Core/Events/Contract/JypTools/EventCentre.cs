namespace Lumetto.JypTools;

/// <summary>
/// What this kit's typed events share. Listeners are called in the order in which they were added, and an error of one
/// reaches the caller.
/// </summary>
public abstract class EventCentre<TCentre, TKey, TListener> : IHub
    where TCentre : EventCentre<TCentre, TKey, TListener>, new()
    where TKey : notnull
    where TListener : Delegate
{
    static TCentre? _instance;

    readonly Dictionary<TKey, TListener?> _eventDictionary = [];

    protected EventCentre() => ScriptLeavings.Watch(this);

    public static TCentre Instance => _instance ??= new();

    public void AddEventListener(TKey eventKey, TListener action) =>
        _eventDictionary[eventKey] = (TListener?)Delegate.Combine(Of(eventKey), action);

    /// <summary>Under every member of an enumeration; other kinds of keys can't be listed.</summary>
    public void AddEventListenerAll(TListener action)
    {
        if (!typeof(TKey).IsEnum) return;
        foreach (string name in Enum.GetNames(typeof(TKey))) AddEventListener((TKey)Enum.Parse(typeof(TKey), name), action);
    }

    /// <summary>Removes it however often it was added.</summary>
    public void RemoveEventListener(TKey eventKey, TListener action)
    {
        if (_eventDictionary.ContainsKey(eventKey)) _eventDictionary[eventKey] = (TListener?)Delegate.RemoveAll(Of(eventKey), action);
    }

    public void RemoveEvent(TKey eventKey) => _eventDictionary.Remove(eventKey);

    /// <summary>Ends this centre; the next access makes a new one.</summary>
    public void RemoveAllEvent()
    {
        _eventDictionary.Clear();
        _instance = null;
    }

    void IHub.RemoveAll(Predicate<object> fits)
    {
        foreach (var (key, listeners) in _eventDictionary)
            foreach (var listener in listeners?.GetInvocationList() ?? [])
                if (fits(listener)) RemoveEventListener(key, (TListener)listener);
    }

    private protected TListener? Of(TKey eventKey) => _eventDictionary.GetValueOrDefault(eventKey);
}
