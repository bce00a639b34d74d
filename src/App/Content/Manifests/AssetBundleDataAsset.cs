namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The manifest of bundles as an asset instead of a file.</summary>
public sealed class AssetBundleDataAsset : Asset
{
    public ResourcesManifestData.AssetBundle[] AssetBundleContents = [];
    public ResourcesManifestData.Scene[] SceneContaents = [];
    public int Version;
    public string MD5 = "";
}
