namespace Lumetto.Yiro;

/// <summary>A loader that keeps what it opened until told otherwise.</summary>
public interface IAudioUnload
{
    void Unload(string name);
    void Unload(IEnumerable<string> names);
    void UnloadAll();
}
