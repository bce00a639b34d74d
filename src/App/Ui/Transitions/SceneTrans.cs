namespace Lumetto.Yiro.Lib;

/// <summary>
/// Covers the screen except for a shape that closes onto a point and opens again, often in another scene.
/// It makes itself when first needed, lasts over scene changes, and is gone when the screen is free.
/// </summary>
public partial class SceneTrans : LegitSingletonBase<SceneTrans>
{
    enum TransitMode { None, Shrink, Expand }

    const string resource = "SceneTrans/SceneTransPrefab";
    const float usualTime = 0.5f;
    static readonly int MaskTex = Shader.PropertyNumber("_MaskTex"), MaskScale = Shader.PropertyNumber("_MaskScale"), MaskCenter = Shader.PropertyNumber("_MaskCenter");

    Image maskImg = null!;
    Material maskMat = null!;
    TransitMode currentTransitMode;
    float currentTransitTime, targetTransitTime;
    bool autoExpand;
    Options options = new();
    Action? onShrinkComplete, onExpandComplete;
    Vector2 cachedCanvasSize;

    /// <summary>It closes or opens right now; a closed one rests.</summary>
    public bool IsRunning => currentTransitMode != TransitMode.None;

    public static bool IsRuning() => _instance != null && _instance.IsRunning;

    /// <summary>Null when its resource is missing or damaged.</summary>
    public static SceneTrans? GetIns()
    {
        if (_instance == null) Resources.Load<SceneObject>(resource)?.Copy().Name = "(SceneTrans)";
        return _instance;
    }

    /// <summary>Covers the screen.</summary>
    /// <param name="onShrinkComplete">Called when nothing is to be seen any more.</param>
    /// <param name="overwriteAction">Takes over from a running transition. Otherwise that one goes on and this call does nothing.</param>
    /// <param name="transitionTime">In seconds.</param>
    /// <param name="autoExpand">Opens again by itself.</param>
    public static void Shrink(Action? onShrinkComplete, bool overwriteAction = false, float transitionTime = usualTime, bool autoExpand = true, Options? options = null)
    {
        options ??= new();
        var mask = GetIns();
        if (mask == null)
        {
            // The game waits for this call: it has to go on, if without the show.
            Log.Error("SceneTrans has no mask: the scene changes without it");
            onShrinkComplete?.Invoke();
            if (autoExpand) options.onExpandComplete?.Invoke();
            return;
        }
        if (mask.IsRunning && !overwriteAction) return;
        if (!mask.IsRunning) mask.maskMat.SetVector(MaskCenter, new(0.5f));
        mask.autoExpand = autoExpand;
        mask.options = options;
        mask.onShrinkComplete = onShrinkComplete;
        mask.onExpandComplete = options.onExpandComplete;
        mask.Begin(TransitMode.Shrink, transitionTime > 0 ? transitionTime : usualTime, options.maskTex, options.maskColor);
    }

    /// <summary>Frees the screen. Without a closed mask it comes from a black-out of its own.</summary>
    public static void Expand(bool overwriteAction = false, float transitionTime = usualTime, Action? onComplete = null, ExpandOptions? options = null)
    {
        var mask = GetIns();
        if (mask == null)
        {
            Log.Error("SceneTrans has no mask: the scene shows without it");
            onComplete?.Invoke();
            return;
        }
        if (mask.IsRunning && !overwriteAction) return;
        if (options?.expandEase is { } ease) mask.options.expandEase = ease;
        if (options?.expandScreenPosition is { } position) mask.options.expandScreenPosition = position;
        mask.onExpandComplete = onComplete;
        mask.Begin(TransitMode.Expand, transitionTime, options?.maskTex, options?.maskColor ?? default);
    }

    /// <summary>Moves the point onto which it closes, or from which it opens, while it does so.</summary>
    public static void SetMaskCenter(Vector2 screenPosition)
    {
        if (!IsRuning()) return;
        if (_instance!.currentTransitMode == TransitMode.Expand) _instance.options.expandScreenPosition = screenPosition;
        else _instance.options.shrinkScreenPosition = screenPosition;
        _instance.Aim();
    }

    /// <summary>Frees the screen at once, without callbacks.</summary>
    public static void Kill()
    {
        if (_instance != null) _instance.Object.DestroyNow();
    }

    protected override void OnAwake()
    {
        Object.Keep();
        maskImg = Transform.Children[0].Object.GetInChildren<Image>(includeInactive: true)!;
        maskImg.Object.Active = false;
        if (maskImg.Material is { } material) maskImg.Material = maskMat = new(material);
        else Kill();
    }

    protected override void OnFrame() => Step();

    void Begin(TransitMode mode, float seconds, Texture2D? shape, Color color)
    {
        if (shape != null) maskMat.SetTexture(MaskTex, shape);
        if (color.a > 0) maskImg.Color = color;
        // What was open stays as open: the other way round, the time that has passed is what is left.
        float passed = targetTransitTime > 0 ? currentTransitTime / targetTransitTime : 0;
        if (IsRunning && currentTransitMode != mode) passed = 1 - passed;
        currentTransitMode = mode;
        targetTransitTime = seconds;
        currentTransitTime = passed * seconds;
        maskImg.Object.Active = true;
        Aim();
        Step();
    }

    void Step()
    {
        UpdateSize();
        if (!IsRunning) return;
        currentTransitTime = MathF.Min(currentTransitTime + Time.Delta, targetTransitTime);
        if (currentTransitTime < targetTransitTime) maskMat.SetFloat(MaskScale, Openness(currentTransitTime / targetTransitTime) * options.initialScale);
        else if (currentTransitMode == TransitMode.Shrink) FinishShrink();
        else FinishExpand();
    }

    // Both are in their new state before they call: the call may begin the next transition.

    void FinishShrink()
    {
        maskMat.SetFloat(MaskScale, 0);
        currentTransitTime = 0;
        currentTransitMode = autoExpand ? TransitMode.Expand : TransitMode.None;
        if (autoExpand) targetTransitTime *= 0.8f;
        Aim();
        onShrinkComplete?.Invoke();
    }

    void FinishExpand()
    {
        Kill();
        onExpandComplete?.Invoke();
    }

    /// <summary>From 1, open, to 0, closed, or back, after this share of the time.</summary>
    float Openness(float share)
    {
        bool closes = currentTransitMode == TransitMode.Shrink;
        float eased = EaseChoice.At(closes ? options.shrinkEase : options.expandEase, share);
        return closes ? 1 - eased : eased;
    }

    /// <summary>The mask is a square that covers the screen whatever its shape.</summary>
    void UpdateSize()
    {
        var size = ((RectTransform)Transform).SizeDelta;
        if (size == cachedCanvasSize) return;
        cachedCanvasSize = size;
        maskImg.Box.SizeDelta = new(MathF.Max(size.X, size.Y));
        Aim();
    }

    /// <summary>Without a point of its own, an opening mask stays where it closed.</summary>
    void Aim()
    {
        var point = currentTransitMode switch
        {
            TransitMode.Shrink => options.shrinkScreenPosition,
            TransitMode.Expand => options.expandScreenPosition,
            _ => null,
        };
        if (point is not { } place) return;
        var box = maskImg.Box;
        maskMat.SetVector(MaskCenter, new(box.FromScreen(place, null) / box.Size + box.Pivot, 0, 0));
    }
}
