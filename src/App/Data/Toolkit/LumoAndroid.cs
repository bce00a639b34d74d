using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>The private files that the device's host keeps for the app, by name.</summary>
public static class LumoAndroid
{
    public static bool IsExistInFilesDir(string path) => Call<bool>("checkFileInFilesDir", path);

    public static byte[]? ReadFromFilesDir(string path) => Call<byte[]>("readFromFilesDir", path);

    public static void WriteToFilesDir(string path, byte[] bytes) => Call<object>("writeToFilesDir", path, bytes);

    static T? Call<T>(string method, params object?[] args) =>
        Device.HasHost ? AndroidHost.Call<T>(AndroidHost.PlatformSystem, method, args) : default;
}
