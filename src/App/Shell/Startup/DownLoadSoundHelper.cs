using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Product;

/// <summary>Download tips are spoken in the app's language.</summary>
public sealed class DownLoadSoundHelper : LanguageHelper
{
    public string GetLanguage() => BasicEntryInternalExt.GetLanguage();
}
