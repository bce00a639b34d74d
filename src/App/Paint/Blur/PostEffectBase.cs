namespace LumettoPostProcessing;

/// <summary>Changes what its camera has drawn, by a shader.</summary>
public class PostEffectBase : Component
{
    public Shader? shader;
    Material? made;

    public Material? _Material => made ??= GenerateMaterial(shader);

    /// <summary>Null without a shader.</summary>
    public static Material? GenerateMaterial(Shader? shader) => shader == null ? null : new(shader);

    protected override void OnDestroyed() => made?.Unload();
}
