namespace Lumetto.CodingTools;

/// <summary>Blend shapes by their names.</summary>
public static class SkinnedMeshRendererExtension
{
    /// <summary>From 0 to 100. A name that the mesh doesn't have is ignored.</summary>
    public static void SetBlendShapeWeightToName(this SkinnedMeshRenderer renderer, string blendShapeName, float value) =>
        renderer.SetBlendShape(blendShapeName, value);

    public static float GetBlendShapeWeightToName(this SkinnedMeshRenderer renderer, string blendShapeName) =>
        renderer.GetBlendShape(blendShapeName);
}
