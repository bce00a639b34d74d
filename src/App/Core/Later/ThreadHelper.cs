namespace Lumetto.Yiro;

/// <summary>Brings work that other threads finish to the main thread. The start-up makes the one component of this type.</summary>
public class ThreadHelper : Component
{
    static readonly List<Action> actions = [];
    static Thread? mainThread;

    /// <summary>True on every thread until the component has recorded the main one.</summary>
    public static bool IsMainThread => mainThread is null || mainThread == Thread.CurrentThread;

    /// <summary>Runs at once on the main thread, else in its next frame.</summary>
    public static void QueueOnMainThread(Action? action)
    {
        if (action is null) return;
        if (IsMainThread)
        {
            action();
            return;
        }
        lock (actions) actions.Add(action);
    }

    public static void QueueOnThreadPool(WaitCallback? callBack, object? state)
    {
        if (callBack is null) return;
        ThreadPool.QueueUserWorkItem(state =>
        {
            // On such a thread nobody else could catch it, and the program would end.
            try { callBack(state); }
            catch (Exception error) { Log.Exception(error); }
        }, state);
    }

    protected override void OnCreated()
    {
        if (mainThread is not null)
        {
            Destroy();
            return;
        }
        mainThread = Thread.CurrentThread;
        Object.Keep();
    }

    protected override void OnFrame()
    {
        Action[] batch;
        lock (actions)
        {
            if (actions.Count == 0) return;
            batch = [.. actions];
            actions.Clear();
        }
        foreach (var action in batch)
        {
            try { action(); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
