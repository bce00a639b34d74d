namespace Lumetto.Yiro;

/// <summary>Children tap fast and often: lets one click through in a while.</summary>
public abstract class ClickGuard : Component, IPointerDown, IPointerClick
{
    public AntiSpamClickMode clickMode = AntiSpamClickMode.MouseClick;

    /// <summary>Raised after <see cref="Click"/>.</summary>
    public AuthoredEvent clickEvent = new();

    /// <summary>Seconds of real time between two clicks.</summary>
    [Authored] internal float _interval = 1;
    float lastClickRealTime = float.NegativeInfinity;

    public event EventHandler? Click;

    /// <summary>Its clicks come from elsewhere.</summary>
    private protected virtual bool IsDeaf => false;

    /// <summary>Small fingers wander: what the pointer counts as a click is one.</summary>
    private protected virtual bool IsMeant(PointerEvent click) => true;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsDeaf && clickMode == AntiSpamClickMode.MouseDown) Accept();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsDeaf && IsMeant(pointer) && clickMode != AntiSpamClickMode.MouseDown) Accept();
    }

    private protected void Accept()
    {
        if (Time.RealNow - lastClickRealTime < _interval) return;
        lastClickRealTime = Time.RealNow;
        Click?.Invoke(this, EventArgs.Empty);
        clickEvent.Raise();
    }
}
