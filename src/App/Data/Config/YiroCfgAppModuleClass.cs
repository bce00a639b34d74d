namespace Lumetto.Yiro;

/// <summary>The app's own switches as scripts reach them, by name.</summary>
public static class YiroCfgAppModuleClass
{
    public static bool Has(string key) => YiroCfg.App.Has(key);
    public static bool GetBool(string key) => YiroCfg.App.GetBool(key);
    public static float GetFloat(string key) => YiroCfg.App.GetFloat(key);
    public static int GetInt(string key) => YiroCfg.App.GetInt(key);
    public static string? GetString(string key) => YiroCfg.App.GetString(key);
}
