using System.Text.Json;

namespace Engine;

/// <summary>Small settings of this player: texts, integers and floats by key. Kept in one file, written on save and when the app pauses or ends.</summary>
public static class Prefs
{
    static readonly Lock door = new();
    static readonly Dictionary<string, object> values = Read();
    static bool isChanged;

    static Prefs() => Game.PauseChanged += static () => Save(); // a paused app may never get another frame

    static string FilePath => Path.Combine(Folders.Persistent, "prefs.json");

    public static string GetText(string key, string otherwise = "") => Get(key) as string ?? otherwise;
    public static int GetInt(string key, int otherwise = 0) => Get(key) as int? ?? otherwise;
    public static float GetFloat(string key, float otherwise = 0) => Get(key) as float? ?? otherwise;
    public static bool Has(string key) => Get(key) is not null;

    public static void Set(string key, string value) => Put(key, value);
    public static void Set(string key, int value) => Put(key, value);
    public static void Set(string key, float value) => Put(key, value);

    public static void Delete(string key) { lock (door) isChanged |= values.Remove(key); }
    public static void DeleteAll() { lock (door) { values.Clear(); isChanged = true; } }

    /// <summary>True when everything is safely on the disk.</summary>
    public static bool Save()
    {
        lock (door)
        {
            if (!isChanged) return true;
            try
            {
                SafeFile.Write(FilePath, Write());
                isChanged = false;
                return true;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Error($"The settings can't be saved: {error.Message}");
                return false;
            }
        }
    }

    static object? Get(string key) { lock (door) return values.GetValueOrDefault(key); }
    static void Put(string key, object value) { lock (door) { values[key] = value; isChanged = true; } }

    static byte[] Write()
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
                else { json.WriteStartArray(key); json.WriteStringValue(((float)value).ToString("R", System.Globalization.CultureInfo.InvariantCulture)); json.WriteEndArray(); }
            }
            json.WriteEndObject();
        }
        return stream.ToArray();
    }

    static Dictionary<string, object> Read()
    {
        var read = new Dictionary<string, object>();
        string path = FilePath;
        if (!File.Exists(path)) return read;
        try
        {
            using var json = JsonDocument.Parse(File.ReadAllBytes(path));
            foreach (var entry in json.RootElement.EnumerateObject())
                read[entry.Name] = entry.Value.ValueKind switch
                {
                    JsonValueKind.Number => entry.Value.GetInt32(),
                    JsonValueKind.String => entry.Value.GetString()!,
                    _ => float.Parse(entry.Value[0].GetString()!, System.Globalization.CultureInfo.InvariantCulture),
                };
        }
        catch (Exception error) // whatever it is, the app must start
        {
            Log.Error($"The settings can't be read, the app goes on without them: {error.Message}");
            try { File.Copy(path, path + ".damaged", overwrite: true); }
            catch (Exception copying) when (copying is IOException or UnauthorizedAccessException) { Log.Exception(copying); }
        }
        return read;
    }
}
