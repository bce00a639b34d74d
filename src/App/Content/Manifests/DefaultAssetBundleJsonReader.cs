namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Reads with the app's own JSON. What isn't whole gives nothing, and a line in the log.</summary>
public class DefaultAssetBundleJsonReader : IAssetBundleJsonReader
{
    public T? Read<T>(string str) => LmJson.DeserializeOrNull(str) is { } tree ? tree.To<T>() : default;
}
