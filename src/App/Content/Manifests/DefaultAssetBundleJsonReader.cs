namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Reads with the app's own JSON.</summary>
public class DefaultAssetBundleJsonReader : IAssetBundleJsonReader
{
    public T? Read<T>(string str) => LmJson.Deserialize(str) is { } tree ? tree.To<T>() : default;
}
