namespace Lumetto.CodingTools;

// What callers ask for less often.
public static partial class ContentCatalogManager
{
    /// <summary>Where the things with these keys lie. Keys that no project has are left out.</summary>
    public static List<ContentLocation> LoadResourceLocations(params IEnumerable<object> keys) =>
        [.. keys.Select(static key => ContentSystem.Find(key.ToString()!)).OfType<ContentLocation>()];

    /// <summary>Loads several, and gives each as soon as it is there.</summary>
    public static void LoadAssetsAsync<T>(IEnumerable<object> keys, Action<T> callback) where T : EngineObject
    {
        foreach (object key in keys)
        {
            var load = LoadAssetAsync<T>(key);
            load.Completed += _ => { if (load.Result is { } asset) callback(asset); };
        }
    }

    /// <summary>Copies a template into the scene when it is there.</summary>
    public static void InstantiateAsync(object key, Transform? parent = null, Action<SceneObject>? made = null)
    {
        var load = LoadAssetAsync<SceneObject>(key);
        load.Completed += _ =>
        {
            if (load.Result is not { } template) return;
            var copy = template.Copy(parent);
            made?.Invoke(copy);
        };
    }

    public static void ReleaseInstance(SceneObject copy) => copy.Destroy();

    /// <summary>The language at the end of a file's name, such as "story_en".</summary>
    public static string GetResourcesLanguage(string filePath)
    {
        string name = Path.GetFileNameWithoutExtension(filePath);
        string language = name[(name.LastIndexOf('_') + 1)..];
        return language == "zht" ? "zh" : language;
    }
}
