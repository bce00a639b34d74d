namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What the shell knows about the packs of a store.</summary>
public interface IGoogleBundleExtensionHelper
{
    /// <summary>Null if there is none.</summary>
    string? GetFirstLangPath(string? originPath);
    string? GetTraditionalChineseFolderName();
}
