using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Writes and reads one serializable object as a file. Errors reach the caller.</summary>
public class BinDataDispose
{
    public void Write<T>(string path, T value) => SafeFile.Write(path, StoredMapWriter.Write(StoredObject.Write(value)));

    public T? Read<T>(string path) => StoredObject.Read<T>(StoredMapReader.Read(File.ReadAllBytes(path)));
}
