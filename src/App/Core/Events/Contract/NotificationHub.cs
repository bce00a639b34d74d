namespace Lumetto.CodingTools;

/// <summary>What the typed event hubs share. Each combination of key and payload types is a hub of its own.</summary>
public abstract class NotificationHub<THub, TKey, TListener>
    where THub : NotificationHub<THub, TKey, TListener>, new()
    where TKey : notnull
    where TListener : Delegate
{
    static THub? _ins;

    private protected readonly ListenerMap<TKey, TListener> Listeners = new();

    public static THub Ins => _ins ??= new();

    public void AddEventListener(TKey key, TListener? listener) => Listeners.Add(key, listener);

    /// <summary>Under every member of an enumeration; other kinds of keys can't be listed.</summary>
    public void AddEventListenerAll(TListener? listener)
    {
        if (!typeof(TKey).IsEnum) return;
        foreach (string name in Enum.GetNames(typeof(TKey))) AddEventListener((TKey)Enum.Parse(typeof(TKey), name), listener);
    }

    public void RemoveEventListener(TKey key, TListener? listener) => Listeners.Remove(key, listener);
    public void RemoveEvent(TKey key) => Listeners.Drop(key);

    /// <summary>For listeners that every scene needs: added again in each, they are there once, also after a script has called <see cref="RemoveAllEvent"/>.</summary>
    internal void ListenAnew(TKey key, TListener listener)
    {
        if (!Listeners.Contains(key, listener)) Listeners.Add(key, listener);
    }

    /// <summary>Ends this hub; the next access makes a new one.</summary>
    public void RemoveAllEvent()
    {
        Listeners.Clear();
        _ins = null;
    }

    public bool HasEvent(TKey key) => Listeners.Has(key);
}
