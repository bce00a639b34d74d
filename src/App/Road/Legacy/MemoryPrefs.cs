/*
 * Keeps values in one static dictionary that outlasts changes of scene and is empty again after a
 * restart. The typed setters go through SetObject and most getters through GetObject, which casts
 * to exactly the type asked for. Enumerations and dates are also stored through SetObject, but
 * their getters look into the dictionary themselves and fall back to the default when the text
 * doesn't fit. There is no lock, so callers have to keep to one thread.
 */
using System.Globalization;

/// <summary>Values by key for the life of the process. Scenes hand things to the next one here; an enumeration and a date are kept as text.</summary>
public static class MemoryPrefs
{
    const string bundle = "SceneAssetBundle", lostBundle = "临时存储未销毁的SceneAssetBundle";

    static readonly Dictionary<string, object?> dictionary = [];

    /// <summary>
    /// A new list at each call, so a caller may delete keys while walking through it.
    /// </summary>
    public static List<string> Keys => [.. dictionary.Keys];
    public static bool HasKey(string key) => dictionary.ContainsKey(key);
    public static void DeleteAll() => dictionary.Clear();

    /// <summary>
    /// Drops only the reference: a bundle kept here isn't unloaded. A key that isn't there changes
    /// nothing and logs nothing.
    /// </summary>
    public static void DeleteKey(string key)
    {
        if (dictionary.Remove(key) && key == bundle) DebugBuild.LogError("------DeleteKey-----SceneAssetBundle-------");
    }

    /// <summary>What was stored, also if that was nothing. A value of another type is an error.</summary>
    public static T? GetObject<T>(string key, T? defaultValue) => dictionary.TryGetValue(key, out var value) ? (T?)value : defaultValue;
    /// <summary>
    /// Replaces what the key held. A null stays as an entry, so HasKey is true and GetString, for
    /// one, returns null instead of its default.
    /// </summary>
    public static void SetObject(string key, object? value)
    {
        if (key is bundle or lostBundle) DebugBuild.LogError(key + "-----SceneAssetBundle---设置场景资源包--------" + value);
        dictionary[key] = value;
    }

    /// <summary>
    /// Unboxing doesn't convert: after SetInt32("a", 5), GetInt64("a") throws InvalidCastException
    /// instead of giving 5. Read with the getter that matches the setter.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => GetObject(key, defaultValue);
    public static void SetBool(string key, bool value) => SetObject(key, value);
    public static byte GetByte(string key, byte defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetByte(string key, byte value) => SetObject(key, value);
    public static sbyte GetSByte(string key, sbyte defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetSByte(string key, sbyte value) => SetObject(key, value);
    public static char GetChar(string key, char defaultValue = '\0') => GetObject(key, defaultValue);
    public static void SetChar(string key, char value) => SetObject(key, value);
    public static short GetInt16(string key, short defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetInt16(string key, short value) => SetObject(key, value);
    public static ushort GetUInt16(string key, ushort defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetUInt16(string key, ushort value) => SetObject(key, value);
    public static int GetInt32(string key, int defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetInt32(string key, int value) => SetObject(key, value);
    public static uint GetUInt32(string key, uint defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetUInt32(string key, uint value) => SetObject(key, value);
    public static long GetInt64(string key, long defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetInt64(string key, long value) => SetObject(key, value);
    public static ulong GetUInt64(string key, ulong defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetUInt64(string key, ulong value) => SetObject(key, value);
    public static float GetFloat(string key, float defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetFloat(string key, float value) => SetObject(key, value);
    public static double GetDouble(string key, double defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetDouble(string key, double value) => SetObject(key, value);
    public static decimal GetDecimal(string key, decimal defaultValue = 0) => GetObject(key, defaultValue);
    public static void SetDecimal(string key, decimal value) => SetObject(key, value);
    public static string? GetString(string key, string? defaultValue = null) => GetObject(key, defaultValue);
    public static void SetString(string key, string? value) => SetObject(key, value);
    /// <summary>
    /// The stored array itself, not a copy, so later changes to it show for whoever reads the key.
    /// </summary>
    public static byte[]? GetBytes(string key, byte[]? defaultValue = null) => GetObject(key, defaultValue);
    public static void SetBytes(string key, byte[]? value) => SetObject(key, value);

    /// <summary>
    /// Names are checked first because Enum.Parse also takes numbers. A value without a name, say
    /// 7, is stored as "7" and read as the default, and so are combined flags such as "A, B".
    /// </summary>
    public static T GetEnum<T>(string key, T defaultValue = default) where T : struct, Enum =>
        dictionary.GetValueOrDefault(key) is string name && Enum.GetNames<T>().Contains(name) ? Enum.Parse<T>(name) : defaultValue;
    public static void SetEnum<T>(string key, T value) where T : struct, Enum => SetObject(key, value.ToString());

    /// <summary>
    /// The round-trip style keeps the kind that "O" wrote: a UTC date, marked by a final Z, comes
    /// back as UTC and isn't turned into local time.
    /// </summary>
    public static DateTime GetDateTime(string key, DateTime defaultValue = default) =>
        dictionary.GetValueOrDefault(key) is string text && DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var date) ? date : defaultValue;
    public static void SetDateTime(string key, DateTime value) => SetObject(key, value.ToString("O", CultureInfo.InvariantCulture));
}
