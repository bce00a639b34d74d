namespace Lumetto.Yiro;

/// <summary>The build section of the configuration, which never reaches the app.</summary>
public static class YiroCfgBuildModuleClass
{
    public static bool Has(string key) => false;
    public static string GetString(string key) => "";
}
