namespace Fernhold.BehaviourEvents;

/// <summary>Listeners in the order in which they came, each as often as it was added. A listener that fails doesn't keep the others from being called.</summary>
sealed class EventListeners<T> where T : Delegate
{
    T?[] all = []; // never changed, only replaced, so that a call under way goes through the old ones

    public void Add(T? listener) => all = [.. all, listener];
    public void Clear() => all = [];

    public void Remove(T? listener)
    {
        int at = Array.IndexOf(all, listener);
        if (at >= 0) all = [.. all[..at], .. all[(at + 1)..]];
    }

    public void Call<TData>(TData data, Action<T, TData> call)
    {
        foreach (var listener in all)
        {
            if (listener is null) continue;
            try { call(listener, data); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
