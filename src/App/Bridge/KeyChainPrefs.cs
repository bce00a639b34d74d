/*
 * Stores, reads and deletes texts by key, choosing the store by Device.Kind at each call:
 * AppSettings in the editor, an OpenProtocol request on Android. On any other kind, writing and
 * deleting do nothing and reading gives null.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Texts that the device's host keeps beyond a reinstall. An editor has the app's settings instead.</summary>
public static class KeyChainPrefs
{
    public static void SetKeyChain(string key, string value)
    {
        if (Device.Kind == DeviceKind.Editor) AppSettings.Current.SetValue(key, value);
        else if (Device.Kind == DeviceKind.Android) OpenProtocol.Invoke("base/setKeyChain", new { key, value });
    }

    /// <summary>
    /// On Android a failed request and a missing result both become an empty string, not null.
    /// </summary>
    public static string? GetKeyChain(string key) => Device.Kind switch
    {
        DeviceKind.Editor => AppSettings.Current.GetString(key, null),
        DeviceKind.Android => OpenProtocol.InvokeDirectly("base/getKeyChain", new { key })?.AsString() ?? "",
        _ => null,
    };

    public static void DeleteKeyChain(string key)
    {
        if (Device.Kind == DeviceKind.Editor) AppSettings.Current.DeleteKey(key);
        else if (Device.Kind == DeviceKind.Android) OpenProtocol.Invoke("base/deleteKeyChain", new { key });
    }
}
