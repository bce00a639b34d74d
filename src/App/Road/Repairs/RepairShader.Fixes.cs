// On demand: what particular content needs.
public static partial class RepairShader
{
    /// <summary>Where see-through things are drawn that must lie over others.</summary>
    const int late = 3000;

    /// <summary>The layer of all canvases that belong to this app. It knows no other.</summary>
    const int usualSorting = 0;

    // ---- the order of drawing ----

    public static void AddRenderQueue(SceneObject? thing, int value) => AddRenderQueue(thing?.Get<Image>()?.Material, value);
    public static void AddRenderQueue(Material? material, int value) => material?.Queue = value;

    public static void RepairAllRender()
    {
        foreach (var renderer in SceneObject.All<Renderer>())
            foreach (var material in renderer.SharedMaterials)
                if (material?.Shader.Name == "Unlit/Texture") AddRenderQueue(material, late);
    }

    public static void RepairGlacine(Transform? thing)
    {
        foreach (var child in thing?.Children ?? [])
            if (child.Get<MeshRenderer>()?.Material is { Shader.Name: "Old/Custom/GlacineMask" or "Custom/GlacineMask" } material) AddRenderQueue(material, late);
    }

    // ---- materials ----

    public static void RepairBurnt(SkinnedMeshRenderer? food) =>
        Give(food?.SharedMaterial, newShaders + "IOSPacker/CookMeal/Shaders/_LumettoShaders/Unlit/Food burnt");

    public static void RepairSnow(SceneObject? thing)
    {
        if (thing?.Transform.Find("障碍物1/dj_雪堆/影子 (1)")?.Get<MeshRenderer>() is not { } shadow) return;
        Log.Error("改影子shader   ");
        if (Shader.Find("Standard") is { } standard) shadow.SharedMaterial.Shader = standard;
    }

    public static void RepairMaterialBlack(SceneObject? thing)
    {
        foreach (var particles in In<ParticleSystem>(thing))
            if (particles.SharedMaterial is { Name: "Eff_03" or "Eff_05" } material) material.MainTexture = Find<Texture2D>("NewMaterials/dian_02") ?? material.MainTexture;
    }

    public static void RepairPuzzleMaterialNull(SceneObject? thing)
    {
        foreach (var renderer in In<MeshRenderer>(thing)) renderer.SharedMaterials = RepairPuzzleMaterialNull(renderer.SharedMaterials);
    }

    /// <summary>A missing material becomes the one before it.</summary>
    public static Material[] RepairPuzzleMaterialNull(Material[] materials)
    {
        for (int i = 1; i < materials.Length; i++) materials[i] ??= materials[i - 1];
        return materials;
    }

    // ---- other things ----

    /// <summary>Lets the thing's camera see the usual layers too, with that of old screens.</summary>
    public static void RepairCamera(SceneObject? thing)
    {
        if (thing == null) return;
        DebugLogError("  !!!!   RepairCamera  " + thing.Name);
        thing.Get<Camera>()?.CullingMask |= Games.GameLayer.Default | Games.GameLayer.NGUI;
    }

    /// <summary>Canvases of a packed game may lie on layers that only its own project has. They come to the usual one, before what lies there.</summary>
    public static void ChangeSortingLayerName(SceneObject? thing)
    {
        foreach (var canvas in In<Canvas>(thing))
        {
            if (canvas.SortingLayer == usualSorting) continue;
            DebugLogError((canvas.Object == thing ? "  cv   " : "  name   ") + canvas.SortingLayer);
            canvas.SortingLayer = usualSorting;
            canvas.SortingOrder = Math.Max(canvas.SortingOrder, 1);
        }
    }

    public static void ChangeRot(Transform? thing, Vector3 angles)
    {
        DebugLogError("  ???? ChangeRot  ");
        thing?.Turn(angles);
    }

    public static Vector3 ResetV3(Vector3 vector) => Vector3.Abs(vector);
}
