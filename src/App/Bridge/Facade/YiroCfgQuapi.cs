namespace Lumetto.Yiro;

/// <summary>The configuration as scripts reach it, by name.</summary>
public static class YiroCfgQuapi
{
    public static bool Has(YiroCfg.ConfClass cls, string key) => cls.Has(key);
    public static bool GetBool(YiroCfg.ConfClass cls, string key) => cls.GetBool(key);
    public static float GetFloat(YiroCfg.ConfClass cls, string key) => cls.GetFloat(key);
    public static int GetInt(YiroCfg.ConfClass cls, string key) => cls.GetInt(key);
    public static string? GetString(YiroCfg.ConfClass cls, string key) => cls.GetString(key);

    /// <summary>All keys in one map, those before the first section first. A name that occurs twice is an error.</summary>
    public static Dictionary<string, string> RawContent() => YiroCfg.RawFile.Global
        .Concat(YiroCfg.RawFile.Sections.SelectMany(section => section.Keys))
        .ToDictionary(key => key.KeyName, key => key.Value);

    public static void Reload() => YiroCfg.Reload();
}
