/*
 * Answers questions about files, storage, the device and the child's age, mostly by passing a
 * method name to the host through CallStatic or Ask. The sizes in MB are worked out here from the
 * host's replies, and the total falls back on the free space when its text can't be read. Several
 * members have fixed answers for the editor or for a run without a host.
 */
using System.Globalization;

namespace Lumetto.Product;

// Files, space and what the device is.
public static partial class LumoAndroid
{
    const long BytesInMB = 1_048_576;

    // ---- files, by names that lead no further than their folder ----

    public static bool IsExistInFilesDir(string path) => CallStatic<bool>("checkFileInFilesDir", path);
    public static byte[]? ReadFromFilesDir(string path) => CallStatic<byte[]>("readFromFilesDir", path);
    public static void WriteToFilesDir(string path, byte[] bytes) => CallStatic("writeToFilesDir", path, bytes);
    public static bool IsExistInSDCard(string path) => CallStatic<bool>("checkFileInSdcardDir", path);
    public static byte[]? ReadFromSdcardDir(string path) => CallStatic<byte[]>("readFromSdcardDir", path);
    public static byte[]? ReadFromAssets(string path) => CallStatic<byte[]>("readFromAssets", path);

    // ---- shared storage ----

    public static bool GetSDCardPermission() => Ask("getSDCardPermission", true);

    /// <summary>
    /// -1 is Android's value for a denied permission; the app's own folder then takes the place of
    /// the shared one.
    /// </summary>
    public static string? GetSDCardPath() =>
        LumoAndroidExpand.CheckExternalStoragePermission() == -1 ? Folders.Persistent : CallStatic<string>("getSDCardPath");

    /// <summary>The maker's folder in the shared storage, or the app's own where that one is closed.</summary>
    public static string GetSDCardLumettoPath() =>
        Yiro.Device.HasHost && LumoAndroidExpand.CheckExternalStoragePermission() != -1 && GetSDCardPermission()
            ? CallStatic<string>("getSDCardPath") + "/com.tavrin.lumetto/"
            : Folders.Persistent;

    public static string? GetSDAvailableSize() => Ask("getSDAvailableSize", "");

    /// <summary>-1 when the host doesn't say.</summary>
    public static int GetSDCardAvailableSizeInMB()
    {
        // Counted in megabytes, so this is 1 TB; it only shares its digits with BytesInMB.
        if (Yiro.Device.IsEditor) return 1_048_576;
        if (Product.OpenProtocol.InvokeDirectly("util/getSDAvailableSizeByte", null) is not { } reply) return -1;
        long bytes = reply.To<long>();
        Log.Info("obj.to<long>" + bytes);
        // Rounds down: 1,572,864 bytes give 1. Less than a megabyte gives 0, which differs from
        // the -1 for no reply.
        return (int)(bytes / BytesInMB);
    }

    public static string? GetSDTotalSize() => Ask("getSDTotalSize", "");

    public static int GetSDTotalSizeInMB()
    {
        if (Yiro.Device.IsEditor) return 51_200;
        string? reply = GetSDTotalSize(); // "29.5 GB"
        // A unit of 0 stands for a missing reply or an unknown ending and leads to the fallback
        // below.
        int unit = reply is null ? 0 : reply.EndsWith("GB", StringComparison.Ordinal) ? 1024 : reply.EndsWith("TB", StringComparison.Ordinal) ? 1000 * 1024 : 0;
        // Cuts off three characters, the space and the unit: "29.5 GB" becomes 29.5 * 1024 =
        // 30208. The invariant culture reads the point as decimal whatever the device's language.
        if (unit > 0 && reply!.Length > 3 && double.TryParse(reply.AsSpan(0, reply.Length - 3), CultureInfo.InvariantCulture, out double size))
            return (int)(size * unit);
        YLog.Error("无法解析SD卡总大小字符串：" + reply);
        // Free space is at most the total, so this is a low estimate, and it can be -1.
        return GetSDCardAvailableSizeInMB();
    }

    // ---- the device and the child ----

    public static string? GetDeviceModel() => Ask("getDeviceModel", "");
    public static float GetScreenSizeOfDevice() => CallStatic<float>("getScreenSizeOfDevice");
    public static string? GetAndroidID() => Yiro.Device.IsEditor ? "editor" : CallStatic<string>("getAndroidID");
    public static string? GetAge4Umeng() => Ask("getAge4Umeng", "");

    public static int GetAppAge()
    {
        if (!Yiro.Device.HasHost) return 5;
        string? reply = CallStatic<string>("getAppAge");
        // A reply that is no number leaves age at 0, so the result of the parse needs no check.
        _ = int.TryParse(reply, CultureInfo.InvariantCulture, out int age);
        Log.Info($"GetAppAge:{reply}, result: {age}");
        return age;
    }
}
