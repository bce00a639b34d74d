namespace Engine;

/// <summary>The components that want one callback, in execution order. Newcomers join before the next pass.</summary>
sealed class CallbackList
{
    readonly List<Component> items = [];
    readonly List<Component> newcomers = [];
    bool hasGone;

    public void Add(Component component) => newcomers.Add(component);
    public void Remove() => hasGone = true;

    public void Run<TCall>() where TCall : struct, ICall
    {
        Settle();
        var all = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(items);
        for (int i = 0; i < all.Length;)
        {
            // One try around the loop, not one for each call: an error costs only the component that made it.
            try
            {
                while (i < all.Length)
                {
                    var component = all[i++];
                    if (component.IsRunning && component.HasStarted) TCall.On(component);
                }
            }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    void Settle()
    {
        if (hasGone)
        {
            items.RemoveAll(static component => component.IsDestroyed);
            newcomers.RemoveAll(static component => component.IsDestroyed);
            hasGone = false;
        }
        if (newcomers.Count == 0) return;
        if (newcomers.Count > 1) newcomers.Sort(Callbacks.InOrder);
        bool fits = items.Count == 0 || Callbacks.InOrder(items[^1], newcomers[0]) < 0;
        items.AddRange(newcomers);
        if (!fits) items.Sort(Callbacks.InOrder);
        newcomers.Clear();
    }
}
