using System.Text.Json;

namespace Engine;

/// <summary>Small settings of this player: texts, integers and floats by key. Kept in one file, written on save and when the app pauses or ends. A backup stands beside the file.</summary>
public static class Prefs
{
    static readonly Lock access = new();
    static Dictionary<string, object?> values = [];
    static UnreadMap? unread;
    static bool isChanged;

    static Prefs()
    {
        Load();
        Game.Saving += static () => Save();
    }

    static string FilePath => Path.Combine(Folders.Persistent, "prefs.json");

    /// <summary>A file that couldn't be read is tried again at each use.</summary>
    static Dictionary<string, object?> Values
    {
        get
        {
            if (unread is { } missed)
            {
                var current = values;
                Load();
                if (unread is null) missed.PutChanges(current, values);
                else (values, unread) = (current, missed);
            }
            return values;
        }
    }

    public static string GetText(string key, string otherwise = "") => Get(key) as string ?? otherwise;
    public static int GetInt(string key, int otherwise = 0) => Get(key) as int? ?? otherwise;
    public static float GetFloat(string key, float otherwise = 0) => Get(key) as float? ?? otherwise;
    public static bool Has(string key) => Get(key) is not null;

    /// <summary>Null is kept as an empty text.</summary>
    public static void Set(string key, string? value) => Put(key, value ?? "");
    public static void Set(string key, int value) => Put(key, value);
    public static void Set(string key, float value) => Put(key, value);

    public static void Delete(string key) { lock (access) isChanged |= Values.Remove(key); }

    public static void DeleteAll()
    {
        lock (access)
        {
            values.Clear();
            unread = null;
            isChanged = true;
        }
    }

    /// <summary>True when everything is safely on the disk.</summary>
    public static bool Save()
    {
        lock (access)
        {
            if (!isChanged) return true;
            if (!StoreFile.Save(FilePath, Write(Values), static old => Read(old) is not null)) return false;
            isChanged = false;
            unread = null;
            return true;
        }
    }

    static object? Get(string key) { lock (access) return Values.GetValueOrDefault(key); }
    static void Put(string key, object value) { lock (access) { Values[key] = value; isChanged = true; } }

    static byte[] Write(Dictionary<string, object?> values)
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, new() { Indented = true }))
        {
            json.WriteStartObject();
            foreach (var (key, value) in values.OrderBy(static entry => entry.Key, StringComparer.Ordinal))
            {
                // Floats carry a mark of their own, because 1 and 1.0 are the same number in JSON.
                if (value is int number) json.WriteNumber(key, number);
                else if (value is string text) json.WriteString(key, text);
                else { json.WriteStartArray(key); json.WriteStringValue(((float)value!).ToString("R", System.Globalization.CultureInfo.InvariantCulture)); json.WriteEndArray(); }
            }
            json.WriteEndObject();
        }
        return stream.ToArray();
    }

    static void Load()
    {
        bool isUnread = false;
        values = StoreFile.Load(FilePath, Read, ref isUnread) ?? [];
        unread = isUnread ? new(values) : null;
    }

    /// <summary>Null for damaged bytes.</summary>
    static Dictionary<string, object?>? Read(byte[] bytes)
    {
        try
        {
            using var json = JsonDocument.Parse(bytes);
            return json.RootElement.EnumerateObject().ToDictionary(static entry => entry.Name, static entry => entry.Value.ValueKind switch
            {
                JsonValueKind.Number => (object?)entry.Value.GetInt32(),
                JsonValueKind.String => entry.Value.GetString()!,
                _ => float.Parse(entry.Value[0].GetString()!, System.Globalization.CultureInfo.InvariantCulture),
            });
        }
        catch (Exception error) // whatever it is, the app must start
        {
            Log.Error($"The settings are damaged: {error.Message}");
            return null;
        }
    }
}
