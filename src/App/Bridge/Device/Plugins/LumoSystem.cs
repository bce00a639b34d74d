/*
 * Puts checks in front of LumoAndroid's keychain calls and opens settings pages outside an editor.
 * Reading and writing need the storage permission, where 0 means granted, while deleting asks only
 * for a host. A refused read gives null, but a permitted one that finds nothing gives "".
 */
using Lumetto.Framework.Android;
using Lumetto.Product;
using Lumetto.Yiro;

/// <summary>The keychain where the shared storage is open, and the device's settings.</summary>
public static class LumoSystem
{
    public static string? GetKeychainValue(string key) => Device.HasHost && CheckExternalStoragePermission() == 0 ? LumoAndroid.GetKeyChain(key) : null;

    public static void SetKeychainValue(string key, string value)
    {
        if (CheckExternalStoragePermission() == 0) LumoAndroid.SetKeyChain(key, value);
    }

    public static void DeleteKeychain(string key)
    {
        if (Device.HasHost) LumoAndroid.DeleteKeyChain(key);
    }

    public static int CheckExternalStoragePermission() => Activity.CheckSelfPermission(Permission.EXTERNAL_STORAGE);
    public static string GetSDCardLumettoPath() => LumoAndroid.GetSDCardLumettoPath();

    public static void OpenSettings() => OpenSettings(Settings.ACTION_SETTINGS);

    public static void OpenSettings(string settings)
    {
        if (!Device.IsEditor) Activity.StartActivity(settings);
    }
}
