// On demand: one thing, or all below it, gets the app's own shaders by the names that it uses.
public static partial class RepairShader
{
    public static void ResetShader(Material? material) => FindTheShader(material?.Shader.Name, material);
    public static void ChangeShader(Material? material) => ResetShader(material);

    public static void StartResetShader(Material?[]? materials)
    {
        foreach (var material in materials ?? []) ResetShader(material);
    }

    /// <summary>The thing's models, without what is below it.</summary>
    public static void ResetShaderOne(SceneObject? thing)
    {
        if (thing == null) return;
        StartResetShader(thing.Get<MeshRenderer>()?.SharedMaterials);
        StartResetShader(thing.Get<SkinnedMeshRenderer>()?.SharedMaterials);
    }

    public static void ResetShaderAll(SceneObject? thing, bool withParticles)
    {
        foreach (var part in PartsOf(thing)) ResetShaderOne(part);
        if (withParticles) ResetParticlesShaderOne(thing);
    }

    /// <summary>All particles of the thing and below it.</summary>
    public static void ResetParticlesShaderOne(SceneObject? thing) => In<ParticleSystem>(thing).ForEach(ResetParticlesShaderOne);
    public static void ResetParticlesShaderOne(ParticleSystem? particles) => StartResetShader(particles?.SharedMaterials);
    public static void ResetParticlesShader() => SceneObject.All<ParticleSystem>().ForEach(ResetParticlesShaderOne);

    /// <summary>No scene has projectors: shadows and patterns lie on meshes, which are repaired with the others.</summary>
    public static void ResetProjectorsShader() { }

    /// <inheritdoc cref="ResetProjectorsShader"/>
    public static void ChangeShaderMaterial(Component? projector, string path) { }

    public static void ResetShaderImageAll(SceneObject? thing, bool withChildren)
    {
        if (withChildren) In<Image>(thing).ForEach(static image => ResetShader(image.Material));
        else ResetShader(thing?.Get<Image>()?.Material);
    }

    public static void RepairSprite(SceneObject? thing) => ResetShader(thing?.Get<SpriteRenderer>()?.Material);
    public static void RepairAllSprite(SceneObject? thing) => In<SpriteRenderer>(thing).ForEach(static sprite => ResetShader(sprite.Material));

    /// <summary>All images with a material of their own.</summary>
    public static void ChangeImageShaderAll(SceneObject? thing)
    {
        foreach (var image in In<Image>(thing))
            if (image.Material?.Name != "Default UI Material") ResetShader(image.Material);
    }

    public static void ChangeImageShader(SceneObject? thing, string name) => FindTheShader(name, thing?.Get<Image>()?.Material);

    public static void RepairMaterialOther(SceneObject? thing, string name)
    {
        foreach (var material in thing?.Get<MeshRenderer>()?.SharedMaterials ?? []) FindTheShader(name, material);
    }

    public static void RepairMaterialEnsure(SceneObject? thing)
    {
        foreach (var renderer in In<MeshRenderer>(thing))
            foreach (var material in renderer.SharedMaterials)
                if (material?.Name == "正方形") FindTheShader("Old/Lumetto/Transparent", material);
    }

    /// <summary>The thing itself and everything below it, switched off or not.</summary>
    static List<SceneObject> PartsOf(SceneObject? thing) => thing == null ? [] : thing.WithAllBelow();
    static List<T> In<T>(SceneObject? thing) where T : class => thing == null ? [] : thing.GetAllInChildren<T>(includeInactive: true);
}
