using System.Text.Json;
using System.Text.Json.Nodes;

namespace Host.Services;

/// <summary>Texts by key in one file, read when first needed and written whole at every change.</summary>
sealed class TextStore(string path)
{
    readonly Lock writing = new();
    JsonObject? texts;

    public string? Get(string key) { lock (writing) return (string?)Open()[key]; }

    public void Set(string key, string value)
    {
        lock (writing)
        {
            Open()[key] = value;
            Save();
        }
    }

    public void Delete(string key)
    {
        lock (writing)
            if (Open().Remove(key)) Save();
    }

    JsonObject Open()
    {
        if (texts is not null) return texts;
        if (!File.Exists(path)) return texts = [];
        try
        {
            var read = JsonNode.Parse(File.ReadAllBytes(path))!.AsObject();
            _ = read.Count; // names that occur twice are only found when it is first used
            return texts = read;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or NullReferenceException or ArgumentException)
        {
            Log.Error($"{path} is damaged. It is kept beside a new one: {error.Message}");
            File.Copy(path, path + ".damaged", overwrite: true);
            return texts = [];
        }
    }

    void Save()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, System.Text.Encoding.UTF8.GetBytes(texts!.ToJsonString()));
    }
}
