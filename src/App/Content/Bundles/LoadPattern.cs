namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The same place for assets and scenes.</summary>
public class LoadPattern(emLoadPattern pattern) : ILoadPattern
{
    public emLoadPattern ResourcesLoadPattern => pattern;
    public emLoadPattern SceneLoadPattern => pattern;
}

/// <summary>This app has content in both places.</summary>
public sealed class DefaultLoadPattern() : LoadPattern(emLoadPattern.All);
public sealed class AssetBundleLoadPattern() : LoadPattern(emLoadPattern.AssetBundle);
public sealed class OriginalResourcesLoadPattern() : LoadPattern(emLoadPattern.Original);
