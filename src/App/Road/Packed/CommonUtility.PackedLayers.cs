using IOSPacker;

// A packed game knows layers by names of its own.
public partial class CommonUtility
{
    /// <summary>An unknown layer changes nothing.</summary>
    public static void SetAllChildLayer(Transform target, string layerName, GameType gametype)
    {
        _ = PackerAssetBundleLoader.Main; // it brings the names along
        if (TagAndLayerController.Instance is { } names && names.GetLayerNumber(gametype, layerName) is >= 0 and var layer) SetAllChildLayer(target, layer);
    }
}
