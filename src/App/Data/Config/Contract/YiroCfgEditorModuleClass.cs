namespace Lumetto.Yiro;

/// <summary>The editor section of the configuration, which never reaches the app.</summary>
public static class YiroCfgEditorModuleClass
{
    public static bool Has(string key) => false;
    public static string GetString(string key) => "";
}
