using IOSPacker;

// A packed game knows layers by names of its own.
public partial class CommonUtility
{
    public static void SetAllChildLayer(Transform target, string layerName, GameType gametype) =>
        SetAllChildLayer(target, TagAndLayerController.Instance.GetLayerNumber(gametype, layerName));
}
