using Gofishing;
using Lumetto.CodingTools;

namespace Zorbly.Fishing;

/// <summary>The game's first scene only opens the shop: the same road leads into every project.</summary>
public sealed class ShopDoor : Component
{
    protected override void OnStarted()
    {
        IOSPacker.PackerAssetBundleLoader.Main.SetReplaceBackAction(Road.Home); // for the back key, until the shop is there
        DataPrefs.lastLevel = FishGameControl.Hall;
        var shop = ContentCatalogManager.LoadSceneAsync("Scene_MainScene");
        shop.Completed += _ => { if (!shop.Succeeded) Road.Home(); };
    }
}
