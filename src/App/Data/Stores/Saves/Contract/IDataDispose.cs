namespace Lumetto.JypTools;

/// <summary>Writes and reads one object as a file. Errors reach the caller.</summary>
public interface IDataDispose
{
    void Write<T>(string path, T t);
    T? Read<T>(string path);
}
