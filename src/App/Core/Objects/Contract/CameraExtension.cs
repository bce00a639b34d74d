namespace Lumetto.CodingTools;

/// <summary>Switches what a camera draws, layer by layer.</summary>
public static class CameraExtension
{
    public static void OpenLayerMask(this Camera camera, int layerIndex) => camera.CullingMask |= 1 << layerIndex;
    public static void CloseLayerMask(this Camera camera, int layerIndex) => camera.CullingMask &= ~(1 << layerIndex);

    /// <summary>All layers but this one.</summary>
    public static void OpenAllOnlyLayerMask(this Camera camera, int layerIndex) => camera.CullingMask = ~(1 << layerIndex);

    /// <summary>This layer alone.</summary>
    public static void CloseAllOnlyLayerMask(this Camera camera, int layerIndex) => camera.CullingMask = 1 << layerIndex;

    /// <param name="layerIndex">The whole mask, not a layer's number.</param>
    public static void CustomLayerMask(this Camera camera, int layerIndex) => camera.CullingMask = layerIndex;
    public static void OpenAllLayerMask(this Camera camera) => camera.CullingMask = Layers.Everything;
}
