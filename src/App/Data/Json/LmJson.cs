namespace Lumetto.Yiro;

/// <summary>Reads and writes the app's JSON.</summary>
public static class LmJson
{
    /// <summary>Arrays and objects within each other. Deeper text reads as malformed; deeper values, cycles among them, aren't written.</summary>
    internal const int MaxDepth = 512;

    /// <summary>The root value, or null for a blank text and for one whose top value is malformed.</summary>
    public static LmJsonObject? Deserialize(string? json, LmJsonOptions? options = null) =>
        string.IsNullOrWhiteSpace(json) ? null : (LmJsonObject?)LmJsonParser.Parse(json, false, options);

    /// <summary>For texts from outside: a text that breaks off gives null too, and a line in the log.</summary>
    internal static LmJsonObject? DeserializeOrNull(string? json)
    {
        try
        {
            return Deserialize(json);
        }
        catch (FormatException error)
        {
            Log.Exception(error);
            return null;
        }
    }

    /// <summary>The same tree made of plain maps, lists and values.</summary>
    public static object? DeserializeWithoutWrapper(string? json, LmJsonOptions? options = null) =>
        string.IsNullOrWhiteSpace(json) ? null : LmJsonParser.Parse(json, true, options);

    public static string Serialize(object? obj, LmJsonOptions? options = null) => LmJsonSerializer.Serialize(obj, options);
}
