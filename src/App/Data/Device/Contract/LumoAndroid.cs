using Host = Lumetto.Product.LumoAndroid;

namespace Lumetto.CodingTools;

/// <summary>The private files that the device's host keeps for the app, by name.</summary>
public static class LumoAndroid
{
    public static bool IsExistInFilesDir(string path) => Host.IsExistInFilesDir(path);

    public static byte[]? ReadFromFilesDir(string path) => Host.ReadFromFilesDir(path);

    public static void WriteToFilesDir(string path, byte[] bytes) => Host.WriteToFilesDir(path, bytes);
}
