using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Opens the host's films, where there are any. Elsewhere it removes itself.</summary>
public class MVButton : Component, IPointerDown, IPointerExit, IPointerUp
{
    const float locked = 0.8f;

    /// <summary>Seconds from the tap until the films open.</summary>
    public float activateDelay;

    bool _buttonDown;
    float _lastClickTime = float.NegativeInfinity;

    public event Action? OnButtonDown, OnButtonUp;

    public static bool NoMvButton => !LmProductSwitches.Ins.MVButtonEnabled();

    /// <summary>The films are on the web.</summary>
    public static bool IsYoutube => BasicEntry.Ins.IsIOSPlatform ? BasicEntryInternalExt.GetLanguage() != "zh" : BasicEntryInternalExt.IsChannelInternational();

    public void ButtonDownTrue()
    {
        _buttonDown = true;
        OnButtonDown?.Invoke();
    }

    public void ButtonDownFalse()
    {
        _buttonDown = false;
        OnButtonUp?.Invoke();
    }

    public void TriggerMVButton()
    {
        if (Time.RealNow - _lastClickTime <= activateDelay + locked) return;
        _lastClickTime = Time.RealNow;
        this.InvokeWaitForSeconds(Open, activateDelay);
    }

    public void OnPointerDown(PointerEvent pointer) => ButtonDownTrue();

    /// <summary>A finger that slides off doesn't mean it.</summary>
    public void OnPointerExit(PointerEvent pointer)
    {
        if (_buttonDown) ButtonDownFalse();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_buttonDown) return;
        TriggerMVButton();
        ButtonDownFalse();
    }

    protected override void OnCreated()
    {
        if (NoMvButton) Object.Destroy();
    }

    static void Open()
    {
        Log.Info("Youtube按钮被点击");
        if (IsYoutube) NativeEntry.Ins.OpenYouTubeWebView();
        else NativeEntry.Ins.PlayVideoList();
    }
}
