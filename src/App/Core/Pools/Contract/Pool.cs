namespace Lumetto.CodingTools;

/// <summary>Gives the object that came back last, or a new one from the factory.</summary>
public abstract class Pool<T>(IObjectFactory<T> factory) : IPool<T>
{
    protected readonly IObjectFactory<T> Factory = factory;
    protected readonly Stack<T> CacheStack = new();

    /// <summary>How many wait to be lent again.</summary>
    public int Count => CacheStack.Count;

    public virtual T Get()
    {
        while (CacheStack.TryPop(out var parked))
            if (parked is not EngineObject { IsDestroyed: true }) return parked; // or it has ended with its scene
        return Factory.Create();
    }

    public abstract void Return(T t);
    public abstract void Clear();
}
