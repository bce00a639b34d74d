/*
 * Reads typed values from the package through the host. Each getter gives Read the name of the
 * Bundle method, the caller's default and a separate value for failures; Read makes the call and
 * catches its errors, so no exception of the host reaches the caller.
 */
namespace Lumetto.Yiro.Internal;

/// <summary>What the app's package declares about itself. A read that fails is logged and gives an empty answer.</summary>
public static class ApplicationMetaData
{
    public static string GetString(string key, string defaultValue) => Read("getString", key, defaultValue, "");
    public static bool GetBoolean(string key, bool defaultValue) => Read("getBoolean", key, defaultValue, false);
    public static int GetInt(string key, int defaultValue) => Read("getInt", key, defaultValue, 0);
    public static float GetFloat(string key, float defaultValue) => Read("getFloat", key, defaultValue, 0f);

    /// <summary>
    /// The two fallbacks differ: GetInt("x", 5) gives 5 if the host answers null or another type,
    /// but 0 if the call throws.
    /// </summary>
    static T Read<T>(string method, string key, T defaultValue, T onFailure)
    {
        try
        {
            // Thrown inside the try on purpose of control flow: an editor takes the failure path
            // and gets onFailure, not the caller's default.
            if (Device.IsEditor) throw new InvalidOperationException("An editor has no package to read from.");
            return AndroidHost.Call<object>("android.os.Bundle", method, key, defaultValue) is T value ? value : defaultValue;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return onFailure;
        }
    }
}
