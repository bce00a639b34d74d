namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Looks in bundles only, like the app did when all its content came in them.</summary>
public sealed class DefaultLoadPattern() : LoadPattern(emLoadPattern.AssetBundle);
