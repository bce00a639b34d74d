using System.Text.Json;

namespace Engine;

/// <summary>A file that says which bundle holds what, by keys that are known before any bundle is open.</summary>
public sealed class ContentCatalogue : EngineObject
{
    readonly Dictionary<string, ContentLocation> locations = [];

    ContentCatalogue(Dictionary<string, Dictionary<string, string>> bundles)
    {
        foreach (var (bundle, files) in bundles)
            foreach (var (key, file) in files) locations.TryAdd(key, new(bundle, file));
    }

    /// <summary>Knows nothing.</summary>
    public static ContentCatalogue Empty { get; } = new([]);

    public IReadOnlyCollection<string> Keys => locations.Keys;

    public ContentLocation? Find(string key) => locations.GetValueOrDefault(key);

    /// <param name="bundles">For each bundle its file, and what it holds: keys, and the files that they stand for.</param>
    public static byte[] Write(IReadOnlyDictionary<string, Dictionary<string, string>> bundles) =>
        JsonSerializer.SerializeToUtf8Bytes(bundles, new JsonSerializerOptions { WriteIndented = true, Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping });

    public static ContentCatalogue Read(byte[] file) =>
        new(JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(file) ?? throw new InvalidDataException("it is empty"));
}
