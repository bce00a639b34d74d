namespace Lumetto.Yiro;

/// <summary>One bundle file of a group.</summary>
public class AudioABConfigSubData
{
    /// <summary>Its language, if the group has several.</summary>
    public string? key;
    public string? audioBasePath;

    /// <summary>Below the platform's folder.</summary>
    public string? assetBundleUrl;
}
