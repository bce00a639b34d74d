namespace Fernhold;

/// <summary>Something that can own timers and routines of scripts. They end as soon as it is disposed.</summary>
public class SObjectInternal : IDisposable
{
    public bool Destroyed { get; private set; }

    public virtual void Dispose()
    {
        Destroyed = true;
        OnDispose();
    }

    protected virtual void OnDispose() { }
}
