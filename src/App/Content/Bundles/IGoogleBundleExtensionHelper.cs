namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>What the shell knows about the packs of a store.</summary>
public interface IGoogleBundleExtensionHelper
{
    string GetFirstLangPath(string originPath);
    string GetTraditionalChineseFolderName();
}
