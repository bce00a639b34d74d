// On demand: things get another shader, told by its path among the resources. Where there is none, they keep theirs.
public static partial class RepairShader
{
    /// <summary>
    /// Tables and short names hold only what follows this prefix: "浴室/AlphaMask" is looked up as
    /// "NewShaders/浴室/AlphaMask". Methods that take a path from their caller use it as given,
    /// without the prefix.
    /// </summary>
    const string newShaders = "NewShaders/";

    /// <summary>Old shaders by name, with the path of what replaces each.</summary>
    static readonly Dictionary<string, string> replacedShaders = new()
    {
        ["Unlit/Soft Edge Unlit"] = "AlphaTest-SoftEdgeUnlit(1)",
        ["Custom/Mirror"] = "浴室/ChapterMirror",
        ["Custom/AlphaMask"] = "浴室/AlphaMask",
        ["Unlit/Stencil/Decal Texture4"] = "浴室/Unlit-CDTexture4-Stencil",
        ["Legacy Shaders/Particles/Additive"] = "_LumettoShaders/Particle/Particle Add Color",
        ["Particles/Additive"] = "_LumettoShaders/Particle/Particle Add Color",
        ["Legacy Shaders/Particles/Alpha Blended"] = "_LumettoShaders/Particle/Particle Alpha Blend Color",
        ["Particles/Alpha Blended"] = "_LumettoShaders/Particle/Particle Alpha Blend Color",
        ["Legacy Shaders/Transparent/Diffuse"] = "Unlit-Color Transparentt",
    };

    // ---- old shaders ----

    /// <param name="objectName">For the log.</param>
    public static Material?[] ChangeShaderMts(Material?[] materials, string objectName)
    {
        foreach (var material in materials)
        {
            if (material == null) continue;
            DebugLogError($"{objectName}----修复shader前----{material.Name}---{material.Shader.Name}----False");
            // Comes before the lookup, which reads the shader's name afresh. A material that has
            // just moved to a shader named under "Old/" isn't in the table, so it keeps that one.
            ResetShader(material);
            if (replacedShaders.TryGetValue(material.Shader.Name, out string? path))
            {
                DebugLogError($"{objectName}----修复shader----{material.Name}---{material.Shader.Name}");
                Give(material, newShaders + path);
            }
            DebugLogError($"{objectName}--ChangeShaderMts--修复后shader----{material.Name}---{material.Shader.Name}----False");
        }
        // The array that came in, its materials changed in place; null entries stay null.
        return materials;
    }

    /// <summary>
    /// Only mesh and skinned mesh renderers on the thing itself; ChangeShaderAll also takes other
    /// kinds, and goes below it, switched off or not.
    /// </summary>
    public static void ChangeShader(Transform? thing)
    {
        DebugLogError("  ???? ChangeShader  ");
        foreach (var renderer in ModelsOf(thing?.Object)) ChangeShaderMts(renderer.Materials, "");
    }

    public static void ChangeShaderAll(Transform? thing)
    {
        DebugLogError("  ???? ChangeShaderAll  ");
        foreach (var renderer in In<Renderer>(thing?.Object)) ChangeShaderMts(renderer.Materials, renderer.Name);
    }

    // ---- any shaders ----

    /// <param name="oldShader">Only materials with this one; empty means all.</param>
    /// <param name="objectName">For callers.</param>
    public static Material?[] ChangeNewShaderMts(Material?[] materials, string path, string oldShader, string objectName)
    {
        // With no old shader given, null materials get through as well; Give passes over them.
        foreach (var material in materials)
            if (string.IsNullOrEmpty(oldShader) || material?.Shader.Name == oldShader) Give(material, path);
        return materials;
    }

    public static void ChangeNewShader(Transform? thing, string path, string oldShader)
    {
        DebugLog("  ???? ChangeNewShader  ");
        // ModelsOf looks at one part at a time, so the walk through the parts is what reaches the
        // children.
        foreach (var part in PartsOf(thing?.Object))
            foreach (var renderer in ModelsOf(part)) ChangeNewShaderMts(renderer.Materials, path, oldShader, part.Name);
    }

    /// <param name="materialNames">Only these, null for all. A sprite's material always changes.</param>
    /// <param name="keepQueue">A material that is drawn at a place of its own stays there.</param>
    public static void ChangeShader(SceneObject? thing, string path, List<string>? materialNames, bool keepQueue)
    {
        // Looks at this thing alone, not below it. An empty list differs from null: it matches no
        // name, so only sprites change.
        foreach (var renderer in thing?.GetAll<Renderer>() ?? [])
            foreach (var material in renderer.Materials)
                if (renderer is SpriteRenderer || materialNames is null || material is not null && materialNames.Contains(material.Name)) Give(material, path, keepQueue);
    }

    /// <summary>
    /// The last argument goes in front: shaderPath "A" with path "NewShaders/" looks up
    /// "NewShaders/A". Swapped, the lookup would be for another path.
    /// </summary>
    public static void ChangeShader(Material? material, string shaderPath, string path) => Give(material, path + shaderPath);

    /// <param name="paths">Shaders by the names of the things that get them.</param>
    public static void ChangeShaderDic(SceneObject? thing, Dictionary<string, string> paths, List<string>? materialNames, bool keepQueue)
    {
        // Each part needs its own name among the paths; a parent's entry doesn't pass to its
        // children.
        foreach (var part in PartsOf(thing))
            if (paths.TryGetValue(part.Name, out string? path)) ChangeShader(part, path, materialNames, keepQueue);
    }

    public static void ChangeImageShaderDic(SceneObject? thing, Dictionary<string, string> paths, List<string> materialNames)
    {
        // Both must match: the material's name in the list and the image's name among the paths.
        // Where images share a material, the last match decides.
        foreach (var image in In<Image>(thing))
            if (image.Material is { } material && materialNames.Contains(material.Name) && paths.TryGetValue(image.Name, out string? path)) Give(material, path);
    }

    public static void ResetParticleShaderDic(SceneObject? thing, Dictionary<string, string> paths)
    {
        foreach (var particles in In<ParticleSystem>(thing))
        {
            if (!paths.TryGetValue(particles.Name, out string? path)) continue;
            // First the app's shader by name, so that the particles still have it if the path
            // leads to nothing.
            ResetParticlesShaderOne(particles);
            ChangeShader(particles.Object, path, null, keepQueue: true);
        }
    }

    /// <summary>Gives an image another material, another shader, or both. Empty paths change nothing.</summary>
    public static void ChangeMat(Image? image, string path, string shaderPath)
    {
        if (image == null) return;
        // The material comes first, so that the shader goes onto the new one. If none is found,
        // the image's present material gets the shader.
        if (path != "") image.Material = Find<Material>(path) ?? image.Material;
        if (!string.IsNullOrEmpty(shaderPath)) Give(image.Material, shaderPath);
        DebugLogError("    robat shader " + image.Material?.Shader.Name);
    }

    /// <summary>
    /// An empty path keeps the image's material and changes only its shader.
    /// </summary>
    public static void ChangeMat(SceneObject? thing, string path) => ChangeMat(thing?.Get<Image>(), path, newShaders + "Mask Front");

    /// <summary>
    /// A path without a shader gives null, and the material stays as it is. With keepQueue, a queue
    /// of 3000 on a shader whose own is 2000 stays 3000; an equal one is set to -1. Without it, the
    /// queue becomes -1 even if the shader is already the right one.
    /// </summary>
    static void Give(Material? material, string path, bool keepQueue = true) => ResetShaderWithQueue(material, Find<Shader>(path), keepQueue);

    /// <summary>
    /// Null when nothing is there, which callers take as a sign to keep what they have.
    /// </summary>
    static T? Find<T>(string path) where T : EngineObject => (T?)Resources.Store.Peek(typeof(T), path);
    static IEnumerable<Renderer> ModelsOf(SceneObject? thing) => (thing?.GetAll<Renderer>() ?? []).Where(static renderer => renderer is MeshRenderer or SkinnedMeshRenderer);
}
