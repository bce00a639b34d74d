namespace Lumetto.Product;

/// <summary>The keychain as scripts reach it, by name.</summary>
public static class GlobalQuapi
{
    public static void KeyChainSet(string key, string value) => KeyChainPrefs.SetKeyChain(key, value);
    public static string? KeyChainGet(string key) => KeyChainPrefs.GetKeyChain(key);
    public static void KeyChainDel(string key) => KeyChainPrefs.DeleteKeyChain(key);
}
