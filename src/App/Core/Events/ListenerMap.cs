using System.Diagnostics.CodeAnalysis;

namespace Lumetto;

/// <summary>
/// Listeners by key, for the hubs of all layers. They are called newest first; one that fails is logged and dropped. A
/// null one does nothing, yet counts as a listener.
/// </summary>
sealed class ListenerMap<TKey, TListener> where TKey : notnull where TListener : Delegate
{
    readonly Dictionary<TKey, LiveList<TListener?>> lists = [];

    /// <summary>True from the first listener on until the key is dropped, even when it has no listeners left.</summary>
    public bool Has(TKey key) => lists.ContainsKey(key);

    public bool Contains(TKey key, TListener? listener) => TryGet(key, out var list) && list.Find(known => Equals(known, listener)) is not null;

    /// <summary>The same listener may be added several times.</summary>
    public void Add(TKey key, TListener? listener)
    {
        if (!TryGet(key, out var list)) lists[key] = list = new();
        list.Add(listener);
    }

    /// <summary>Removes the oldest that is equal.</summary>
    public void Remove(TKey key, TListener? listener)
    {
        if (TryGet(key, out var list)) list.Remove(known => Equals(known, listener));
    }

    public void Drop(TKey key)
    {
        // Emptied too, for a dispatch that may be under way.
        if (lists.Remove(key, out var list)) list.Clear();
    }

    public void Clear()
    {
        foreach (var list in lists.Values) list.Clear();
        lists.Clear();
    }

    /// <summary>True when at least one listener took it.</summary>
    public bool Dispatch<TData>(TKey key, TData data, Action<TListener, TKey, TData> call)
    {
        if (!TryGet(key, out var list)) return false;
        bool isTaken = false;
        using var visit = list.GetEnumerator();
        while (visit.MoveNext())
        {
            try
            {
                if (visit.Current is { } listener) call(listener, key, data);
                isTaken = true;
            }
            catch (Exception error)
            {
                Log.Exception(error);
                visit.Remove();
            }
        }
        return isTaken;
    }

    bool TryGet(TKey key, [NotNullWhen(true)] out LiveList<TListener?>? list) => lists.TryGetValue(key, out list);
}
