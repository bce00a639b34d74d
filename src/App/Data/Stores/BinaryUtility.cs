namespace Lumetto.Yiro;

/// <summary>Turns text-keyed maps into the binary form of every store file and back. Errors are logged and give nothing.</summary>
public static class BinaryUtility
{
    public static byte[]? SerializeBinary(object o)
    {
        try
        {
            return StoredMapWriter.Write((Dictionary<string, object?>)o);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }

    public static void SerializeBinary(string? path, object o)
    {
        if (!string.IsNullOrEmpty(path) && SerializeBinary(o) is { } bytes) LmFileUtil.WriteAllBytes(path, bytes);
    }

    public static T? DeserializeBinary<T>(byte[] bytes)
    {
        try
        {
            return (T)(object)StoredMapReader.Read(bytes);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return default;
        }
    }

    /// <summary>The map of a store file, or else that of its backup.</summary>
    internal static Dictionary<string, object?>? LoadMap(string path, ref bool isUnread) =>
        StoreFile.Load(path, DeserializeBinary<Dictionary<string, object?>>, ref isUnread);

    internal static bool SaveMap(string path, Dictionary<string, object?> map) => SerializeBinary(map) is { } bytes && SaveMap(path, bytes);

    internal static bool SaveMap(string path, byte[] bytes) =>
        StoreFile.Save(path, bytes, static old => DeserializeBinary<Dictionary<string, object?>>(old) is not null);

    public static T? DeserializeBinary<T>(string path) => StoreFile.Load(path, fromBackUp: false) is { } bytes ? DeserializeBinary<T>(bytes) : default;
}
