namespace Lumetto.CodingTools;

/// <summary>Texts that scenes leave for each other. They are gone when the app ends.</summary>
public static class StaticValues
{
    static readonly Dictionary<string, string?> _dict = [];

    public static string? GetValue(string key) => _dict.GetValueOrDefault(key);
    public static void SetValue(string key, string? value) => _dict[key] = value;
    public static void DeleteKey(string key) => _dict.Remove(key);
}
