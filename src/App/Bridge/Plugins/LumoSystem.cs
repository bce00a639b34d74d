/*
 * Reads, writes and deletes keychain values through LumoAndroid and opens settings screens through
 * Activity. Reading and writing first check the storage permission, where 0 means granted;
 * deleting checks only that the device is Android.
 */
using Lumetto.Framework.Android;
using Lumetto.Product;
using Lumetto.Yiro;

/// <summary>The keychain where the shared storage is open, and the device's settings.</summary>
public static class LumoSystem
{
    static bool HasHost => Device.Kind == DeviceKind.Android;

    /// <summary>The long side by the short one, as the app is held.</summary>
    internal static float ScreenShape => BasicEntry.Ins.IsPortrait ? Screen.Height / Screen.Width : Screen.Width / Screen.Height;

    /// <summary>
    /// HasHost is tested first, so that off Android the permission isn't even queried and the
    /// result is null.
    /// </summary>
    public static string? GetKeychainValue(string key) => HasHost && CheckExternalStoragePermission() == 0 ? LumoAndroid.GetKeyChain(key) : null;

    public static void SetKeychainValue(string key, string value)
    {
        if (CheckExternalStoragePermission() == 0) LumoAndroid.SetKeyChain(key, value);
    }

    public static void DeleteKeychain(string key)
    {
        if (HasHost) LumoAndroid.DeleteKeyChain(key);
    }

    public static int CheckExternalStoragePermission() => Activity.CheckSelfPermission(Permission.EXTERNAL_STORAGE);
    public static string GetSDCardLumettoPath() => LumoAndroid.GetSDCardLumettoPath();

    public static void OpenSettings() => OpenSettings(Settings.ACTION_SETTINGS);

    /// <summary>
    /// Takes the action that names the screen to open; in the editor the call does nothing.
    /// </summary>
    public static void OpenSettings(string settings)
    {
        if (Device.Kind != DeviceKind.Editor) Activity.StartActivity(settings);
    }
}
