namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Reads a record from JSON in the app's own way, whatever reader was added for manifests. Errors are logged.</summary>
public static class BasicJsonReader
{
    public static bool ReadFromFile<T>(out T? data, string? file_name)
    {
        data = default;
        if (string.IsNullOrEmpty(file_name)) return false;
        try { return ReadFromString(out data, LmFileUtil.LoadTextFile(file_name)); }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    public static bool ReadFromString<T>(out T? data, string? str)
    {
        data = default;
        if (string.IsNullOrEmpty(str)) return false;
        try
        {
            data = LmJson.Deserialize(str) is { } tree ? tree.To<T>() : default;
            return data is not null;
        }
        catch (Exception error)
        {
            Log.Error(str);
            Log.Exception(error);
            return false;
        }
    }
}
