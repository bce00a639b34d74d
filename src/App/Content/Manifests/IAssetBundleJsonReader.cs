namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Turns the text of a list into its record.</summary>
public interface IAssetBundleJsonReader
{
    T? Read<T>(string str);
}
