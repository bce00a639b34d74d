using Framework = Lumetto.Yiro.Internal.ApplicationMetaData;

/// <summary>What the app's package declares about itself, for scripts of the app layer.</summary>
public static class ApplicationMetaData
{
    public static bool GetBoolean(string key, bool defaultValue) => Framework.GetBoolean(key, defaultValue);
    public static int GetInt(string key, int defaultValue) => Framework.GetInt(key, defaultValue);
    public static float GetFloat(string key, float defaultValue) => Framework.GetFloat(key, defaultValue);
    public static string GetString(string key, string defaultValue) => Framework.GetString(key, defaultValue);
}
