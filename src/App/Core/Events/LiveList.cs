namespace Lumetto;

/// <summary>
/// Things that are visited newest first, while any of them may come and go: what is added meanwhile waits for the next
/// visit, what is removed isn't visited any more, and nothing is visited twice.
/// </summary>
sealed class LiveList<T> : IHub where T : class?
{
    // Removed during a visit, an entry leaves a gap until the visit is over, so that the others keep their places.
    readonly record struct Entry(T Item, bool IsGap = false);

    readonly List<Entry> items = [];
    int visits;
    bool hasGaps;

    public LiveList() => ScriptLeavings.Watch(this);

    public int Count { get; private set; }

    void IHub.RemoveAll(Predicate<object> fits) => RemoveAll(item => item is not null && fits(item));

    public void Add(T item)
    {
        items.Add(new(item));
        Count++;
    }

    /// <summary>The oldest that fits.</summary>
    public T? Find(Predicate<T> fits) => items.Find(entry => !entry.IsGap && fits(entry.Item)).Item;

    /// <summary>Removes the oldest that fits.</summary>
    public bool Remove(Predicate<T> fits)
    {
        int at = items.FindIndex(entry => !entry.IsGap && fits(entry.Item));
        if (at >= 0) RemoveAt(at);
        return at >= 0;
    }

    public void RemoveAll(Predicate<T> fits)
    {
        for (int i = items.Count - 1; i >= 0; i--)
            if (!items[i].IsGap && fits(items[i].Item)) RemoveAt(i);
    }

    public void Clear() => RemoveAll(static _ => true);

    public Visit GetEnumerator() => new(this);

    void RemoveAt(int at)
    {
        if (items[at].IsGap) return;
        Count--;
        if (visits == 0) items.RemoveAt(at);
        else
        {
            items[at] = new(null!, IsGap: true);
            hasGaps = true;
        }
    }

    void EndVisit()
    {
        if (--visits > 0 || !hasGaps) return;
        items.RemoveAll(static entry => entry.IsGap);
        hasGaps = false;
    }

    public struct Visit : IDisposable
    {
        readonly LiveList<T> list;
        int at;

        internal Visit(LiveList<T> list)
        {
            this.list = list;
            at = list.items.Count;
            list.visits++;
        }

        public T Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (--at >= 0)
            {
                Current = list.items[at].Item;
                if (!list.items[at].IsGap) return true;
            }
            return false;
        }

        /// <summary>Takes the one being visited from the list, if it is still there.</summary>
        public void Remove() => list.RemoveAt(at);

        public void Dispose() => list.EndVisit();
    }
}
