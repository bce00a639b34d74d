namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Scripts note here which bundles they have downloaded.</summary>
public sealed class DownloadCache
{
    public DownloadCacheData Data { get; private set; } = new();

    /// <summary>What can't be read changes nothing.</summary>
    public bool Load(string file_name)
    {
        if (!AssetBundleJsonReader.ReadFromFile(out DownloadCacheData? data, file_name) || data is null) return false;
        Data = data;
        return true;
    }

    public bool Save(string file_name) => AssetBundleJsonWriter.WriteToFile(Data, file_name);
    public bool HasData() => Data.AssetBundles.Count > 0;
    public bool IsExist(string assetbundle) => Data.AssetBundles.ContainsKey(assetbundle);
    public string? GetHash(string assetbundle) => Data.AssetBundles.GetValueOrDefault(assetbundle)?.Hash;
}
