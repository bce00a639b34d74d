/*
 * Gives scripts one flat set of host calls and keeps no state. Requests with an address go through
 * OpenProtocol, files, storage and toasts through LumoAndroid, and the video list and settings
 * through the NativeEntry instance. Only IsInstalled handles failures here; the other methods
 * return or throw whatever the layer below gives them.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The host as scripts reach it, by name.</summary>
public class NativeQuapi
{
    /// <summary>
    /// Null means either a failed request or a success without a result; OpenProtocolForSuccess
    /// tells the two apart but drops the data.
    /// </summary>
    public static LmJsonObject? OpenProtocolForData(string url, object? payload) => OpenProtocol.InvokeDirectly(url, payload);
    public static bool OpenProtocolForSuccess(string url, object? payload) => OpenProtocol.Invoke(url, payload);

    public static void ShowAppStore(string appKey) => OpenProtocol.Invoke("apk/openMarketOrTip", new { appKey, type = 5 });

    /// <summary>For stores that know apps by numbers. This host has none.</summary>
    public static void ShowAppStore(string id, string appkey) { }
    /// <summary>
    /// Asks about a single key in an array and takes the first entry of the reply without comparing
    /// its name: a map of one key to true gives true. False means not installed or that the host
    /// gave no usable answer, and only the log shows which.
    /// </summary>
    public static bool IsInstalled(string appkey)
    {
        // Declared outside the try so that the catch can log the reply that caused the failure.
        LmJsonObject? data = null;
        try
        {
            if (OpenProtocol.Invoke("apk/isAppInstalled", new { appKeys = new[] { appkey } }, out data) && data is not null)
                return data.AsDictionary<bool>().First().Value;
            // Reached when the request fails or brings no data. The catch below takes it, just as
            // it takes the exception that First throws on an empty map, so failures share one
            // path.
            throw new InvalidOperationException("The host doesn't say what is installed.");
        }
        catch (Exception error)
        {
            YLog.Error(data);
            YLog.Exception(error);
            return false;
        }
    }

    /// <summary>A value of the host's own configuration.</summary>
    public static string? GetBasicConfig(string key) => OpenProtocol.Invoke("base/getStringForKey", new { key }, out var data) ? data?.AsString() : null;

    public static void ShowToast(string message) => LumoAndroid.ShowToast(message);
    public static int GetFreeDiskSpaceInMB() => LumoAndroid.GetSDCardAvailableSizeInMB();
    public static int GetTotoalDiskSpaceInMB() => LumoAndroid.GetSDTotalSizeInMB();
    public static void JoinQQGroup() => LumoAndroid.JoinQQGroup();
    public static bool HasSDCardPermission() => LumoAndroid.GetSDCardPermission();
    public static string GetLumettoFolderPath() => LumoAndroid.GetSDCardLumettoPath();
    public static string? GetSDCardPath() => LumoAndroid.GetSDCardPath();
    public static byte[]? ReadFromAssets(string path) => LumoAndroid.ReadFromAssets(path);
    public static bool IsFileExistsInAppDir(string path) => LumoAndroid.IsExistInFilesDir(path);
    public static byte[]? ReadFileFromAppDir(string path) => LumoAndroid.ReadFromFilesDir(path);
    public static void WriteFileToAppDir(string path, byte[] bytes) => LumoAndroid.WriteToFilesDir(path, bytes);
    public static void PlayMv() => NativeEntry.Ins.PlayVideoList();
    public static void OpenSettings() => NativeEntry.Ins.OpenSettings();
}
