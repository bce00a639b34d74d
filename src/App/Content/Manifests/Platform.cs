namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The folders of the app as code around bundles knows them.</summary>
public static class Platform
{
    /// <summary>What came with the app.</summary>
    public static string STREAMING_ASSETS_PATH => Folders.Streaming;

    /// <summary>What may be written.</summary>
    public static string PERSISTENT_DATA_PATH => Folders.Persistent;

    /// <summary>Finds the folders now instead of at their first use.</summary>
    public static void Init() => _ = (Folders.Streaming, Folders.Persistent);
}
