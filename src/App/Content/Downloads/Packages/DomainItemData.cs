namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Content servers, the preferred one first.</summary>
public sealed record DomainItemData(List<string> domains);
