using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Yiro;

/// <summary>
/// The sounds among the built-in resources, in the shape of bundles: the folder "sound/effects" is the bundle of
/// "am://effects/pop", "sound/voice/en" the English one of "am://voice/home_hello", and "sound/GAME/voice/en" that of
/// "am://GAME/voice/hello".
/// </summary>
static class PackedSounds
{
    const string Folder = "sound";

    /// <summary>The paths of their assets by the bundles' names.</summary>
    public static IReadOnlyDictionary<string, List<string>> Read()
    {
        var bundles = new SortedDictionary<string, List<string>>(StringComparer.Ordinal);
        foreach (string path in new FolderSource(Path.Combine(Folders.Resources, Folder)).Paths.Order(StringComparer.Ordinal))
        {
            string? name = path.Split('/') switch
            {
                [var bundle, _] => $"audio_master/{bundle}",
                [var bundle, var language, _] => $"audio_master/${bundle}/{language}",
                [var game, var bundle, var language, _] => $"audio_master/{game}/${bundle}/{language}",
                _ => null,
            };
            if (name is null) continue;
            if (!bundles.TryGetValue(name, out var assets)) bundles[name] = assets = [];
            assets.Add($"{ResourcesManager.RESOURCES_LOCAL_DIRECTORY}{Folder}/{path}".ToLowerInvariant());
        }
        return bundles;
    }
}
