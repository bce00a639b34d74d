namespace Lumetto.CodingTools;

/// <summary>Lends objects and takes them back.</summary>
public interface IPool<T>
{
    T Get();
    void Return(T t);
    void Clear();
}
