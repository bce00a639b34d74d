/// <summary>Blend shapes by their names, from 0 to 100.</summary>
public static class SkinnedMeshRendererExtension
{
    public static void SetBlendShapeWeight(this SkinnedMeshRenderer renderer, string blendShapeName, float value) => renderer.SetBlendShape(blendShapeName, value);
    public static float GetBlendShapeWeight(this SkinnedMeshRenderer renderer, string blendShapeName) => renderer.GetBlendShape(blendShapeName);
}
