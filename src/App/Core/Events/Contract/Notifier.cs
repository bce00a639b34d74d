namespace Lumetto.Yiro;

/// <summary>An event hub with text keys. Listeners are called newest first and may be there for one event only.</summary>
public class Notifier
{
    /// <summary>What a listener may be told: the key, who sent it and with what.</summary>
    public sealed record Args(string key, object? sender, object? data);

    sealed class Item(Delegate handler)
    {
        public readonly Delegate Handler = handler;
        public bool AutoRemove;
    }

    readonly Dictionary<string, LiveList<Item>> itemsDict = [];

    public void Watch(string key, Action handler, bool autoRemove = false) => Add(key, handler, autoRemove);
    public void Watch(string key, Action<Args> handler, bool autoRemove = false) => Add(key, handler, autoRemove);

    /// <summary>Removes every equal listener, also one that was watched through another delegate of the same method.</summary>
    public void Unwatch(string key, Action handler) => Remove(key, handler);
    public void Unwatch(string key, Action<Args> handler) => Remove(key, handler);

    public void Send(string key, object? sender, object? data = null)
    {
        Check(key);
        if (!itemsDict.TryGetValue(key, out var items)) return;
        var args = new Args(key, sender, data);
        using var visit = items.GetEnumerator();
        while (visit.MoveNext())
        {
            var item = visit.Current;
            bool isLast = item.AutoRemove;
            if (isLast) visit.Remove(); // first: it may send the same key
            try
            {
                if (item.Handler is Action plain) plain();
                else ((Action<Args>)item.Handler)(args);
            }
            finally
            {
                if (item.AutoRemove && !isLast) visit.Remove(); // it has made this its last call
            }
        }
    }

    public void Purge()
    {
        foreach (var items in itemsDict.Values) items.Clear();
        itemsDict.Clear();
    }

    void Add(string key, Delegate handler, bool autoRemove)
    {
        Check(key, handler);
        if (!itemsDict.TryGetValue(key, out var items)) itemsDict[key] = items = new();
        // The very same delegate again only changes how long it stays.
        var item = items.Find(known => ReferenceEquals(known.Handler, handler));
        if (item is null) items.Add(item = new(handler));
        item.AutoRemove = autoRemove;
    }

    void Remove(string key, Delegate handler)
    {
        Check(key, handler);
        if (itemsDict.TryGetValue(key, out var items)) items.RemoveAll(item => item.Handler.Equals(handler));
    }

    static void Check(string key, Delegate handler)
    {
        Check(key);
        ArgumentNullException.ThrowIfNull(handler);
    }

    static void Check(string key)
    {
        if (string.IsNullOrEmpty(key)) throw new ArgumentNullException(nameof(key));
    }
}
