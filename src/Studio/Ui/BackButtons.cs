/*
 * Builds the canvas with the shared back button, whose click calls BackToInitScene on the loader
 * component of the same canvas, and packs it together with the tags and layers that the games
 * expect.
 */
using Games;
using IOSPacker;

namespace Studio;

/// <summary>The way home that games share, in the upper left corner.</summary>
static class BackButtons
{
    public static void AddBackButton(this Pack pack)
    {
        var canvas = UiKit.Screen("IOS合包Assetbundle加载器", order: 700);
        var face = pack.Panel("Back", canvas, new(0, 1), new(125, -125), new(160), "Back");
        var loader = canvas.Object.Add<PackerAssetBundleLoader>();
        loader.backButton = face.Object.Add<Button>();
        loader.backButton.Clicked.Calls.Add(new() { Target = loader, Method = nameof(PackerAssetBundleLoader.BackToInitScene) });
        canvas.Object.Add<TagAndLayerController>().TagAndLayerObject = pack.Add("TagsAndLayers", new TagAndLayerObject
        {
            // Its games were made with its own names.
            DefaulTagAndLayer = new() { TagList = [.. GameTag.UsualTags, .. GameTag.customTags], LayerList = [.. GameLayer.Names] },
        });
        // Reads the button's size, so it has to come after Panel has set it.
        face.ReachIntoCorner();
        // Packed hidden: the button shows only once something activates it.
        face.Object.Active = false;
        pack.Add(canvas.Object.Name, canvas.Object);
    }
}
