using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>The private files that the device's host keeps for the app, by name.</summary>
public static class LumoAndroid
{
    static bool IsEditor => Device.Kind == DeviceKind.Editor;

    public static bool IsExistInFilesDir(string path) => !IsEditor && Call<bool>("checkFileInFilesDir", path);

    public static byte[]? ReadFromFilesDir(string path) => IsEditor ? null : Call<byte[]>("readFromFilesDir", path);

    public static void WriteToFilesDir(string path, byte[] bytes)
    {
        if (!IsEditor) Call<object>("writeToFilesDir", path, bytes);
    }

    static T? Call<T>(string method, params object?[] args) => AndroidHost.Call<T>(AndroidHost.PlatformSystem, method, args);
}
