namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What an entry of a package is.</summary>
public enum emPackAssetType { AssetBundle, File, NormalAsset }
