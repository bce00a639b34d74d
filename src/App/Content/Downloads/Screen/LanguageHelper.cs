namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Tells in which language download tips are spoken.</summary>
public interface LanguageHelper
{
    string GetLanguage();
}
