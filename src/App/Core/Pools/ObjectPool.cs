namespace Lumetto.Yiro;

/// <summary>Gives the object that has waited longest, or a new one. What it can't keep it disposes of.</summary>
public class ObjectPool<T>(int capacity = 20, int maxCapacity = 500) : IObjectPool<T>
{
    readonly Queue<T> pool = new();
    bool disposed;

    protected Func<T>? instantiateFn;
    protected Action<T>? disposeFn;

    /// <summary>Called with what goes into the pool.</summary>
    public Action<T>? inPoolFn { get; set; }

    /// <summary>Called with what leaves the pool, but not with new objects.</summary>
    public Action<T>? outPoolFn { get; set; }

    /// <summary>Keeps up to <see cref="MaxCapacity"/> objects; if false, objects beyond <see cref="Capacity"/> are disposed of without a log line.</summary>
    public bool AutoExpand { get; set; } = true;
    public int Capacity { get; set; } = capacity;
    public int MaxCapacity { get; set; } = maxCapacity;

    public virtual bool Set(T poolable)
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        if (AutoExpand || pool.Count < Capacity)
        {
            if (pool.Count < MaxCapacity)
            {
                inPoolFn?.Invoke(poolable);
                pool.Enqueue(poolable);
                return true;
            }
            Log.Error("缓存池溢出!请检查缓存操作是否正确!");
        }
        DisposeObject(poolable);
        return false;
    }

    public virtual T Get()
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        T? idle;
        do // what waited in a scene has ended with it
        {
            if (!pool.TryDequeue(out idle)) return instantiateFn is null ? default! : instantiateFn();
        }
        while (idle is EngineObject { IsDestroyed: true });
        outPoolFn?.Invoke(idle);
        return idle;
    }

    /// <summary>Disposes of all that wait here.</summary>
    public virtual void Purge()
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        DisposeIdle();
    }

    public void DisposeObject(T t) => disposeFn?.Invoke(t);

    public void Dispose()
    {
        if (disposed) return;
        disposed = true;
        DisposeIdle();
        GC.SuppressFinalize(this);
    }

    void DisposeIdle()
    {
        while (pool.TryDequeue(out var idle)) DisposeObject(idle);
    }
}
