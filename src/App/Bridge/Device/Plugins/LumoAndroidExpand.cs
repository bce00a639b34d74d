using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>Other apps on the device, its markets and its short notices.</summary>
public static class LumoAndroidExpand
{
    /// <summary>Screens from this shape on are long ones.</summary>
    const float LongShape = 1.9f;

    public static bool IsFullScreenSize => BasicEntry.Ins.ScreenShape >= LongShape;

    public static bool IsAppInstalled(string packageName) =>
        packageName == BasicEntry.Ins.Identifier || PluginSystem.Call<bool>("isAppInstalled", packageName);

    public static void UnInstallApp(string appKey) => PluginSystem.Call<object>("uninstallApp", appKey);

    /// <summary>Shows a text for a moment. The length is the host's to understand: 2 is usual.</summary>
    public static void MakeText(string text, int duration)
    {
        if (Yiro.Device.HasHost) Activity.RunOnUiThread(() => PluginSystem.Call<object>("makeText", text, duration));
    }

    public static void LaunchApp(string packageName) => PluginSystem.Call<object>("launchApp", packageName);

    public static void LaunchMarket(string id)
    {
        Log.Info("LaunchMarket " + id);
        PluginSystem.Call<object>("launchMarket", id);
    }

    public static void LaunchSamsungMarket(string packageName) => PluginSystem.Call<object>("launchSamsungMarket", packageName);
    public static void InstallApp(string path) { }

    public static bool HasRecordPermissionAuthorization() =>
        !Yiro.Device.HasHost || PluginSystem.Call<bool>("HasRecordPermission");

    /// <summary>0 granted, -1 denied.</summary>
    public static int CheckExternalStoragePermission() => Activity.CheckSelfPermission(PermissionStrings.EXTERNAL_STORAGE);
}
