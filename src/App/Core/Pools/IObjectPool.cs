namespace Lumetto.Yiro;

/// <summary>Lends objects and takes them back.</summary>
public interface IObjectPool<T> : IDisposable
{
    T Get();

    /// <summary>False when the pool didn't keep it.</summary>
    bool Set(T t);
    void DisposeObject(T t);
}
