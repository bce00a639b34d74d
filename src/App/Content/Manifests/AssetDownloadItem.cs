namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>A file that a package needs in the writable folder.</summary>
/// <param name="Name">Relative to that folder.</param>
/// <param name="Size">Bytes to download.</param>
/// <param name="IsCompress">It comes compressed.</param>
public sealed record AssetDownloadItem(string Name, long Size, bool IsCompress);
