namespace Lumetto.Zorbly.Mellowby;

/// <summary>
/// Covers the screen and uncovers it again: by a sheet whose hole closes, or by a white fade. It sits beside a camera
/// that sees only these two.
/// </summary>
public class ControlUV : Singleton<ControlUV>
{
    /// <summary>Shaders that its parts get where the app has them.</summary>
    static readonly Dictionary<string, string> whiteShaders = new() { ["Plane"] = "NewShaders/Unlit-Color", ["Plane (1)"] = "NewShaders/Unlit-Color" };

    const float Open = 0.2f;     // size of the hole's mask when the screen is open
    const float Covered = 50;    // and when it is covered

    /// <summary>The cover is as wide as the widest usual screen.</summary>
    const float WidestShape = 2.2f;

    static ControlUV? instance;

    /// <summary>Seconds of a wipe that closes. Opening starts faster.</summary>
    public float AnimaTime = 1;

    /// <summary>For the fade at creation.</summary>
    public UVAnimaType type;
    public bool isPlayOnCreate;
    [NotAuthored] public Action? OnComplete;
    [NotAuthored] public bool isPlaying;
    [NotAuthored] public float Size = 1;
    public SceneObject? overlay;
    [NotAuthored] public Material? material;
    public Transform whiteTransfrom = null!;
    public float whiteAnimaTime = 1;

    /// <summary>The scene had mist when the last wipe with two phases began.</summary>
    [NotAuthored] public bool isOpenFog;
    [NotAuthored] public bool IsWaitLoading;

    public static ControlUV Ins
    {
        get
        {
            if (instance == null) instance = SceneObject.All<ControlUV>().Find(static found => found.Object.ActiveInScene);
            if (instance == null) Log.Info("ControlUV实例为空");
            return instance!;
        }
    }

    // ---- the white fade ----

    public void StartWhiteAnima(UVAnimaType type, Action? onComplete = null)
    {
        overlay?.Active = false;
        whiteTransfrom.Object.Active = true;
        var white = whiteTransfrom.Get<Renderer>()!.Material;
        Log.Error($"{type}------Start白色-------{onComplete is null}---{white.Shader.Name}");
        white.Color = Color.White.WithAlpha(type == UVAnimaType.In ? 0 : 1);
        white.ColorTo(Color.White.WithAlpha(type == UVAnimaType.In ? 1 : 0), whiteAnimaTime).OnEnd(onComplete);
    }

    /// <summary>Fades to white, calls the first, fades back and calls the second.</summary>
    public void LoadWhiteAnima(Action? first, Action? two)
    {
        Check(first, two);
        StartWhiteAnima(UVAnimaType.In, () =>
        {
            first.Tell();
            Next(two);
        });
    }

    public void Next(Action? two) => StartWhiteAnima(UVAnimaType.Out, two);

    // ---- the wipe ----

    /// <summary>Closes, calls the first while nothing can be seen, opens and calls the second.</summary>
    public void LeadFenfenAnima(Action? from, Action? to)
    {
        Get<Camera>()?.Enabled = true;
        Check(from, to);
        isOpenFog = SceneLook.Current is { ShowsMist: true };
        SetShowFog(false);
        Wipe(UVAnimaType.In, () =>
        {
            from.Tell();
            Wipe(UVAnimaType.Out, () =>
            {
                SetShowFog(true);
                to?.Invoke();
            });
        });
    }

    public void StartFenfenAnima(UVAnimaType type, Action? complete) => Wipe(type, complete);

    /// <summary>Wipes between two sizes about a point beside the middle. Ignored while another wipe runs.</summary>
    public void StartFenfenAnima(UVAnimaType type, float size1, float size2, Action? complete)
    {
        if (isPlaying) return;
        OnComplete = complete;
        StartRoutine(StartUV(type, size1, size2, new(0.32f, 0.6f), endsWait: false));
    }

    /// <summary>Only a scene that had mist gets it back.</summary>
    public void SetShowFog(bool isShow)
    {
        if (isOpenFog) SceneLook.Current?.ShowsMist = isShow;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        instance = this;
        if (overlay != null)
        {
            CommonUtility.ObjScaleAdapter(overlay, WidestShape, "x");
            material = overlay.Get<Renderer>()!.Material;
            overlay.Active = false;
        }
        CommonUtility.ObjScaleAdapter(whiteTransfrom.Object, WidestShape, "x");
        whiteTransfrom.Object.Active = false;
        if (isPlayOnCreate) StartWhiteAnima(type);
        RepairShader.ChangeShaderDic(Object, whiteShaders, null, keepQueue: true);
        RepairShader.ChangeShader(overlay, "NewShaders/_LumettoShaders/Unlit/Unlit-Transparentt Z on", null, keepQueue: true);
    }

    protected override void OnDestroyed()
    {
        // The base's register heals itself, and a wipe has nothing that is worth a search for unused assets.
        if (ReferenceEquals(instance, this)) instance = null;
    }

    void Wipe(UVAnimaType type, Action? complete)
    {
        OnComplete = complete;
        IsWaitLoading = true;
        StartRoutine(StartUV(type, Open, Covered, new(0.5f), endsWait: true));
    }

    /// <param name="type">Opening runs from the second size to the first.</param>
    /// <param name="center">The point of the mask that stays where it is.</param>
    /// <param name="endsWait">Clears <see cref="IsWaitLoading"/> at the end.</param>
    IEnumerator StartUV(UVAnimaType type, float size1, float size2, Vector2 center, bool endsWait)
    {
        isPlaying = true;
        overlay!.Active = true;
        whiteTransfrom.Object.Active = false;
        material ??= overlay.Get<Renderer>()!.Material;
        var (from, to) = type == UVAnimaType.In ? (size1, size2) : (size2, size1);
        float done = 0, pace = type == UVAnimaType.In ? 1 : 10;
        while (true)
        {
            if (type == UVAnimaType.Out) pace = float.Lerp(pace, 1, Math.Clamp(done, 0, 1));
            done += Time.Delta / AnimaTime * pace;
            Size = float.Lerp(from, to, Math.Clamp(done, 0, 1));
            material.SetTextureScale("_MainTex", new(Size));
            material.SetTextureOffset("_MainTex", center * (1 - Size));
            if (done > 1) break;
            yield return null;
        }
        isPlaying = false;
        if (endsWait) IsWaitLoading = false;
        // Before its callback, which may start the next wipe.
        if (type == UVAnimaType.Out) overlay.Active = false;
        OnComplete?.Invoke();
    }

    static void Check(Action? first, Action? second)
    {
        if (first is null || second is null) Log.Error("请传事件");
    }
}
