/*
 * Gives static access to the app-wide settings and passes each read and write to the current
 * store. QPA.AppSettings finds these methods by name and declared parameter types, so renaming one
 * or changing its signature still compiles but breaks the link. Reads without a default supply
 * null, false or 0 themselves. The last two methods change what lies behind the settings.
 */
namespace Lumetto.Yiro;

/// <summary>The app-wide settings as scripts and other assemblies reach them, by name.</summary>
public static class AppSettingsQuapi
{
    /// <summary>
    /// Asked for on each call and not kept, so this class never holds on to an earlier store.
    /// </summary>
    static IAppSettingsProvider Store => AppSettings.Current;

    public static bool HasKey(string key) => Store.HasKey(key);
    public static string? GetString(string key) => Store.GetString(key, null);
    public static string? GetString(string key, string? defaultValue) => Store.GetString(key, defaultValue);
    public static bool GetBool(string key) => Store.GetBool(key, false);
    public static bool GetBool(string key, bool defaultValue) => Store.GetBool(key, defaultValue);
    public static int GetInt(string key) => Store.GetInt(key, 0);
    public static int GetInt(string key, int defaultValue) => Store.GetInt(key, defaultValue);
    public static float GetFloat(string key) => Store.GetFloat(key, 0);
    public static float GetFloat(string key, float defaultValue) => Store.GetFloat(key, defaultValue);
    public static object? Get(string key) => Store.GetObject<object>(key, null);
    public static object? Get(string key, object? defaultValue) => Store.GetObject(key, defaultValue);
    public static T? Get<T>(string key) => Store.GetObject<T>(key, default);
    public static T? Get<T>(string key, T? defaultValue) => Store.GetObject(key, defaultValue);
    public static void Set(string key, object? value) => Store.SetValue(key, value);
    public static void Set<T>(string key, T? value) => Store.SetValue(key, value);
    public static void DeleteKey(string key) => Store.DeleteKey(key);

    /// <summary>
    /// Hands the type over as it is; nothing is checked or created here.
    /// </summary>
    public static void ChangeProvider(Type type) => AppSettings.DefaultAppSettingsProviderType = type;

    public static void ChangePersistantProvider(Type providerType)
    {
        // A null type fails this test too, and is logged like a type of the wrong kind.
        if (!typeof(AppSettingsPersistantProvider).IsAssignableFrom(providerType))
        {
            Log.Error("providerType不是有效的AppSettingsPersistantProvider");
            return;
        }
        try
        {
            // Needs a class that isn't abstract and has a public constructor without parameters.
            // If creating it throws, the assignment isn't reached and the earlier provider stays.
            AppSettings.PersistProvider = (AppSettingsPersistantProvider)Activator.CreateInstance(providerType)!;
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }
}
