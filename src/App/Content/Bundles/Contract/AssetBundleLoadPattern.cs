namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Looks in bundles only.</summary>
public sealed class AssetBundleLoadPattern() : LoadPattern(emLoadPattern.AssetBundle);
