using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Writes and reads one stored map as a file. Errors reach the caller.</summary>
public class BinDataDispose
{
    public void Write<T>(string path, T value) => SafeFile.Write(path, StoredMapWriter.Write((Dictionary<string, object?>)(object)value!));

    public T Read<T>(string path) => (T)(object)StoredMapReader.Read(File.ReadAllBytes(path));
}
