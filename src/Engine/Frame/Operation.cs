using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Work that goes on over several frames. Routines can yield it, other code awaits it or listens.</summary>
public class Operation : IWaitable
{
    Action<Operation>? completed;

    public float Progress { get; protected internal set; }
    public bool IsDone { get; private set; }
    bool IWaitable.IsOver => IsDone;

    /// <summary>Raised once on the main thread. Who comes late is called at once.</summary>
    public event Action<Operation> Completed
    {
        add
        {
            if (IsDone) value(this);
            else completed += value;
        }
        remove => completed -= value;
    }

    protected internal void Complete()
    {
        if (IsDone) return;
        Progress = 1;
        IsDone = true;
        var listeners = completed;
        completed = null;
        listeners.Tell(this);
    }

    public TaskAwaiter GetAwaiter()
    {
        var done = new TaskCompletionSource();
        Completed += _ => done.SetResult();
        return done.Task.GetAwaiter();
    }
}
