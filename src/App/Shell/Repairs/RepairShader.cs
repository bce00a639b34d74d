using Lumetto.zorblyV2;

/// <summary>
/// Sets right what loaded content leaves behind. After each change of scenes, materials get the app's own shader of the
/// name that theirs has, or the replacement that the app keeps for it under "Old/".
/// </summary>
public static class RepairShader
{
    const string replacements = "Old/", broken = "Broken";

    static bool isInitRepairBtn;

    /// <summary>Whether anything is repaired when the scene changes.</summary>
    public static bool IsChangeScene { get; set; } = true;

    /// <summary>While off, no material is changed at all.</summary>
    public static bool IsNeedResetQueue = true;

    public static void InitRepairBtn()
    {
        if (!isInitRepairBtn) Scenes.ActiveChanged += static (_, _) => FindAllShader();
        isInitRepairBtn = true;
        DebugHelper.LogError("  Time.timeScale = 1   ");
        Time.Scale = 1;
    }

    public static void FindAllShader()
    {
        if (!IsChangeScene) return;
        foreach (var renderer in SceneObject.All<Renderer>())
            foreach (var material in renderer.SharedMaterials) FindTheShader(material?.Shader.Name, material);
        foreach (var graphic in SceneObject.All<Graphic>()) FindTheShader(graphic.Material?.Shader.Name, graphic.Material);
    }

    /// <summary>A material that was given a queue of its own keeps it.</summary>
    public static void FindTheShader(string? name, Material? material)
    {
        if (material == null || string.IsNullOrEmpty(name) || name == broken || !IsNeedResetQueue) return;
        var shader = (Shader?)Resources.Store.Peek(typeof(Shader), $"shaders/{replacements}{name}") ?? Shader.Find(name);
        if (shader is not null && !ReferenceEquals(shader, material.Shader)) material.Shader = shader;
    }
}
