namespace Lumetto.CodingTools;

public sealed class RendererShaderClip : TweenClip<RendererShaderBehaviour>
{
    /// <summary>Which of the renderer's materials; below 0 its main one.</summary>
    public int MaterialsIndex = -1;

    /// <summary>For runs without a renderer of their own.</summary>
    public void SetTarget(Renderer? renderer) => Give(renderer);

    /// <summary>The renderer's own materials are changed, never shared ones.</summary>
    private protected override void Resolve(RendererShaderBehaviour settings, EngineObject bound)
    {
        if (((Renderer)bound).Materials is { Length: > 0 } materials)
            settings.SetMaterial(materials[MaterialsIndex >= 0 && MaterialsIndex < materials.Length ? MaterialsIndex : 0]);
    }
}
