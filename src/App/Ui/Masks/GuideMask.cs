namespace Lumetto.CodingTools;

/// <summary>
/// Darkens the screen around one point until a child has tapped there, and is gone then. The settings may also follow
/// the call of <see cref="Focus"/>.
/// </summary>
public class GuideMask : Component
{
    /// <summary>The scale at which the whole screen is free.</summary>
    public const float MASK_AREA_MAX = 30;

    /// <summary>The darkness is gone before its rim has left the farthest corner.</summary>
    const float fadesFrom = 12;

    static readonly int rectProperty = Shader.PropertyNumber("_Rect");
    static GuideMask? _ins;

    Image _shade = null!;
    RectTransform _maskArea = null!, _clickArea = null!;
    Action? _focusComplete, _clickComplete, _spreadComplete;
    float _maskAreaScale = 3.5f, _clickAreaScale = 3.5f, _focusDuration = 0.3f, _spreadDuration = 0.3f, darkness;
    int _times = 1;

    /// <summary>The one on the screen, or a new one.</summary>
    public static GuideMask Ins => _ins != null ? _ins : _ins = Resources.Load<SceneObject>("Guide/GuideMask")!.Copy().Get<GuideMask>()!;

    /// <param name="screenPosition">In screen units from the bottom left.</param>
    /// <param name="clickComplete">Called at the last tap that is asked for.</param>
    public GuideMask Focus(Vector2 screenPosition, Action? clickComplete = null)
    {
        _clickComplete = clickComplete;
        _maskArea.LocalScale = new(MASK_AREA_MAX);
        _clickArea.Object.Active = false;
        StartRoutine(Close(screenPosition));
        return this;
    }

    public GuideMask SetMaskAreaScale(float scale) { _maskAreaScale = scale; return this; }
    public GuideMask SetClickAreaScale(float scale) { _clickAreaScale = scale; return this; }

    /// <summary>Taps until it opens.</summary>
    public GuideMask SetTimes(int times) { _times = times; return this; }
    public GuideMask SetFocusDuration(float duration) { _focusDuration = duration; return this; }
    public GuideMask SetSpreadDuration(float duration) { _spreadDuration = duration; return this; }
    public GuideMask OnFocusComplete(Action? callback) { _focusComplete = callback; return this; }
    public GuideMask OnSpreadComplete(Action? callback) { _spreadComplete = callback; return this; }

    /// <summary>Frees the screen.</summary>
    public void Spread()
    {
        Leave();
        _clickArea.Object.Active = false;
        Tweens.Of(_maskArea).Kill();
        _maskArea.ScaleTo(MASK_AREA_MAX, _spreadDuration).InRealTime().OnEnd(() =>
        {
            Object.Destroy();
            _spreadComplete?.Invoke();
        });
    }

    protected override void OnCreated()
    {
        _shade = GetInChildren<Image>()!;
        _shade.Material = new(_shade.Material!);
        darkness = _shade.Alpha;
        _maskArea = (RectTransform)Transform.Find("MaskArea")!;
        _clickArea = (RectTransform)Transform.Find("ClickArea")!;
        _clickArea.Object.OnDown(Tap);
    }

    protected override void OnLateFrame()
    {
        float scale = _maskArea.LocalScale.X;
        _shade.Alpha = darkness * Math.Clamp((MASK_AREA_MAX - scale) / (MASK_AREA_MAX - fadesFrom), 0, 1);
        var half = _maskArea.Size * _maskArea.Scale.AsVector2() / 2;
        var (place, screen) = (_maskArea.Position.AsVector2(), new Vector2(Screen.Width, Screen.Height));
        var (low, high) = ((place - half) / screen, (place + half) / screen);
        _shade.Material!.SetVector(rectProperty, new(low, high.X, high.Y));
    }

    protected override void OnDestroyed() => Leave();

    /// <summary>A callback may lead to the next point, which then gets a mask of its own.</summary>
    void Leave()
    {
        if (ReferenceEquals(_ins, this)) _ins = null;
    }

    IEnumerator Close(Vector2 point)
    {
        yield return Wait.EndOfFrame; // for settings that follow the call
        _maskArea.Position = _clickArea.Position = new(point, 0);
        _clickArea.LocalScale = new(_clickAreaScale);
        _maskArea.ScaleTo(_maskAreaScale, _focusDuration).InRealTime().OnEnd(() =>
        {
            _clickArea.Object.Active = true;
            _focusComplete?.Invoke();
        });
    }

    void Tap()
    {
        if (_times < 1 || --_times > 0) return;
        Leave();
        _clickComplete.Tell();
        Spread();
    }
}
