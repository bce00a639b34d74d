namespace Lumetto.CodingTools;

public sealed class RendererShaderClip : TweenClip<RendererShaderBehaviour>
{
    /// <summary>Which of the renderer's materials; below 0 its main one.</summary>
    public int MaterialsIndex = -1;

    /// <summary>The renderer's own materials are changed, never shared ones.</summary>
    public void SetTarget(Renderer? renderer)
    {
        if (renderer == null || renderer.Materials is not { Length: > 0 } materials) return;
        template.SetMaterial(materials[MaterialsIndex >= 0 && MaterialsIndex < materials.Length ? MaterialsIndex : 0]);
    }
}
