namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Loads assets by their path in the project, from wherever they were packed.</summary>
public static class ResourcesManager
{
    public const string RESOURCES_LOCAL_DIRECTORY = "Assets/Resources/";

    /// <summary>Where to look. The product's start-up chooses it.</summary>
    public static ILoadPattern LoadPattern { get; set; } = new DefaultLoadPattern();

    public static T? Load<T>(string asset) where T : EngineObject
    {
        var pattern = LoadPattern.ResourcesLoadPattern;
        if (pattern != emLoadPattern.Original && AssetBundleManager.Ins?.LoadAsset<T>(asset) is { } packed) return packed;
        return pattern == emLoadPattern.AssetBundle ? null : LoadResources<T>(asset);
    }

    /// <summary>Looks among the built-in resources only. What isn't there gives nothing.</summary>
    public static T? LoadResources<T>(string asset) where T : EngineObject
    {
        string path = Path.ChangeExtension(asset.Replace('\\', '/'), null);
        int start = path.LastIndexOf(RESOURCES_LOCAL_DIRECTORY, StringComparison.OrdinalIgnoreCase);
        if (start >= 0) path = path[(start + RESOURCES_LOCAL_DIRECTORY.Length)..];
        return (T?)Resources.Store.Peek(typeof(T), path);
    }
}
