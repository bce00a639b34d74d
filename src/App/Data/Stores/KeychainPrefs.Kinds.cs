namespace Lumetto.Framework.Extension;

/// <summary>A getter and a setter for each kind of value. Another kind under the key is an invalid cast.</summary>
public partial class KeychainPrefs
{
    public static bool GetBool(string key, bool defaultValue = false) => Get(key, defaultValue);
    public static void SetBool(string key, bool value) => SetObject(key, value);

    public static byte GetByte(string key, byte defaultValue = 0) => Get(key, defaultValue);
    public static void SetByte(string key, byte value) => SetObject(key, value);

    public static byte[]? GetBytes(string key, byte[]? defaultValue = null) => Get(key, defaultValue);
    public static void SetBytes(string key, byte[]? value) => SetObject(key, value);

    public static char GetChar(string key, char defaultValue = '\0') => Get(key, defaultValue);
    public static void SetChar(string key, char value) => SetObject(key, value);

    public static decimal GetDecimal(string key, decimal defaultValue = 0) => Get(key, defaultValue);
    public static void SetDecimal(string key, decimal value) => SetObject(key, value);

    public static double GetDouble(string key, double defaultValue = 0) => Get(key, defaultValue);
    public static void SetDouble(string key, double value) => SetObject(key, value);

    public static short GetInt16(string key, short defaultValue = 0) => Get(key, defaultValue);
    public static void SetInt16(string key, short value) => SetObject(key, value);

    public static int GetInt32(string key, int defaultValue = 0) => Get(key, defaultValue);
    public static void SetInt32(string key, int value) => SetObject(key, value);

    public static long GetInt64(string key, long defaultValue = 0) => Get(key, defaultValue);
    public static void SetInt64(string key, long value) => SetObject(key, value);

    public static sbyte GetSByte(string key, sbyte defaultValue = 0) => Get(key, defaultValue);
    public static void SetSByte(string key, sbyte value) => SetObject(key, value);

    public static float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);
    public static void SetFloat(string key, float value) => SetObject(key, value);

    public static string? GetString(string key, string? defaultValue = null) => Get(key, defaultValue);
    public static void SetString(string key, string? value) => SetObject(key, value);

    public static ushort GetUInt16(string key, ushort defaultValue = 0) => Get(key, defaultValue);
    public static void SetUInt16(string key, ushort value) => SetObject(key, value);

    public static uint GetUInt32(string key, uint defaultValue = 0) => Get(key, defaultValue);
    public static void SetUInt32(string key, uint value) => SetObject(key, value);

    public static ulong GetUInt64(string key, ulong defaultValue = 0) => Get(key, defaultValue);
    public static void SetUInt64(string key, ulong value) => SetObject(key, value);
}
