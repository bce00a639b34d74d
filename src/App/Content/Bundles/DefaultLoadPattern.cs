namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>This app has content in both places.</summary>
public sealed class DefaultLoadPattern() : LoadPattern(emLoadPattern.All);
