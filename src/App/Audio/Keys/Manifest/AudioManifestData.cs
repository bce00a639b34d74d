namespace Lumetto.Yiro;

/// <summary>The bundles of one game, or those that belong to none.</summary>
public class AudioManifestData(string? codeName)
{
    public string? CodeName { get; } = codeName;
    public List<AudioAssetBundleData> AssetBundles { get; } = [];

    public AudioAssetBundleData? GetAssetBundleByName(string name) => AssetBundles.Find(bundle => bundle.Name == name);
}
