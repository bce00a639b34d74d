namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Looks among what is built in only.</summary>
public sealed class OriginalResourcesLoadPattern() : LoadPattern(emLoadPattern.Original);
