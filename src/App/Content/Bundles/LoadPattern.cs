namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The same place for assets and scenes.</summary>
public class LoadPattern(emLoadPattern pattern) : ILoadPattern
{
    public emLoadPattern ResourcesLoadPattern => pattern;
    public emLoadPattern SceneLoadPattern => pattern;
}
