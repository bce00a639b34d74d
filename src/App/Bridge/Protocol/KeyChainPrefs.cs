using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Texts that the device's host keeps beyond a reinstall. An editor has the app's settings instead.</summary>
public static class KeyChainPrefs
{
    public static void SetKeyChain(string key, string value)
    {
        if (Yiro.Device.IsEditor) AppSettings.Current.SetValue(key, value);
        else if (Yiro.Device.HasHost) LumoAndroid.SetKeyChain(key, value);
    }

    public static string? GetKeyChain(string key) => Yiro.Device.Kind switch
    {
        DeviceKind.Editor => AppSettings.Current.GetString(key, null),
        DeviceKind.Android => LumoAndroid.GetKeyChain(key),
        _ => null,
    };

    /// <summary>For what is read, changed and written back: false when the host can't say what is there. Null for nothing.</summary>
    public static bool TryGetKeyChain(string key, out string? value)
    {
        value = null;
        if (!Yiro.Device.HasHost)
        {
            value = GetKeyChain(key);
            return true;
        }
        if (!OpenProtocol.Invoke("base/getKeyChain", new { key }, out var data)) return false;
        value = data?.AsString();
        return true;
    }

    public static void DeleteKeyChain(string key)
    {
        if (Yiro.Device.IsEditor) AppSettings.Current.DeleteKey(key);
        else if (Yiro.Device.HasHost) LumoAndroid.DeleteKeyChain(key);
    }
}
