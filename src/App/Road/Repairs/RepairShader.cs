using Lumetto.zorblyV2;

/// <summary>
/// Sets right what loaded content leaves behind. After each change of scenes, materials get the app's own shader of the
/// name that theirs has, or the replacement that the app keeps for it under "Old/".
/// </summary>
public static partial class RepairShader
{
    const string replacements = "Old/", broken = "Broken", withoutRepairs = "主场景";

    static bool isInitRepairBtn, isAutoResetRenderQueue = true;

    /// <summary>Whether anything is repaired when the scene changes.</summary>
    public static bool IsChangeScene { get; set; } = true;

    /// <summary>For callers: the sky needs no repair here.</summary>
    public static bool IsChangeSkyBox { get; set; } = true;

    /// <summary>While off, no material is changed at all.</summary>
    public static bool IsNeedResetQueue = true;

    /// <summary>Tells developers more.</summary>
    public static bool IsShowDebug;

    /// <summary>What the testers' panel has chosen, for scripts.</summary>
    public static string toolName = "";

    /// <summary>The panel, in builds for testers.</summary>
    public static Test_ShaderMiss? tsm;

    /// <summary>For callers. A material that was given a queue of its own always keeps it.</summary>
    public static bool IsAutoResetRenderQueue
    {
        get => isAutoResetRenderQueue;
        set
        {
            DebugBuild.LogError(isAutoResetRenderQueue + "------是否需要自动修复shader层级，默认为true，特殊需要设成false--------" + value);
            isAutoResetRenderQueue = value;
        }
    }

    /// <summary>Says whether scenes are repaired, and does it at once if they are.</summary>
    public static string StrRepairScene
    {
        get
        {
            FindAllShader();
            return IsChangeScene ? "修复Scene On" : "修复Scene Off";
        }
    }

    public static string StrRepairSkyBox => IsChangeScene ? "修复SkyBox On" : "修复SkyBox Off";

    public static void InitRepairBtn()
    {
        if (!isInitRepairBtn)
        {
            if (CommonUtility.IsCanShowTestBtn && DataPrefs.isShowGUIBtn) tsm = new SceneObject(nameof(RepairShader)).Add<Test_ShaderMiss>();
            Scenes.ActiveChanged += OnSceneChanged;
        }
        isInitRepairBtn = true;
        DebugHelper.LogError("  Time.timeScale = 1   ");
        Lumetto.Product.NativePluginEventHandler.StartTime();
    }

    public static void OnSceneChanged(Scene before, Scene now)
    {
        if (!IsChangeScene) return;
        Log.Info(" SceneChanged  start ");
        var clock = System.Diagnostics.Stopwatch.StartNew();
        FindAllShader();
        Log.Info($"{clock.Elapsed.TotalSeconds:0.00000000}秒");
        DebugLogError(" SceneChanged  end ");
    }

    public static void FindAllShader()
    {
        if (!IsChangeScene || Utility.loadedLevelName == withoutRepairs) return;
        foreach (var renderer in Loaded<Renderer>()) StartResetShader(renderer.SharedMaterials);
        foreach (var graphic in Loaded<Graphic>()) ResetShader(graphic.Material);
        DebugLogError(" FindAllShader  end ");
    }

    public static void FindTheShader(string? name, Material? material)
    {
        if (material == null || string.IsNullOrEmpty(name) || name == broken) return;
        ResetShaderWithQueue(material, Shader.Find(replacements + name) ?? Shader.Find(name), keepQueue: true);
    }

    /// <param name="keepQueue">A material that is drawn at a place of its own stays there.</param>
    static void ResetShaderWithQueue(Material? material, Shader? shader, bool keepQueue)
    {
        if (material == null || shader is null || !IsNeedResetQueue || keepQueue && ReferenceEquals(shader, material.Shader)) return;
        bool stays = keepQueue && material.Queue != material.Shader.Queue;
        string what = $"{material.Queue}..{material.Name},,{material.Shader.Name}";
        if (IsShowDebug && stays) DebugBuild.LogWarning("---层级不同：" + what);
        else DebugLogError("层级相同：" + what);
        material.Shader = shader;
        if (!stays) material.Queue = -1;
    }

    /// <summary>In all scenes, and in loaded templates: copies share their materials.</summary>
    static IEnumerable<T> Loaded<T>() where T : class =>
        SceneObject.All<T>().Concat(AssetStore.Loaded<SceneObject>().SelectMany(static template => template.GetAllInChildren<T>(includeInactive: true)));

    public static void DebugLog(string message)
    {
        if (IsShowDebug) DebugBuild.Log(message);
    }

    public static void DebugLogError(string message)
    {
        if (IsShowDebug) DebugBuild.LogError(message);
    }
}
