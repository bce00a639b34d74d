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

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsDeaf && clickMode == AntiSpamClickMode.MouseDown) Accept();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        bool isStill = (pointer.Position - pointer.PressPosition).Length() < Pointers.DragThreshold;
        if (!IsDeaf && isStill && clickMode != AntiSpamClickMode.MouseDown) Accept();
    }

    private protected void Accept()
    {
        if (Time.RealNow - lastClickRealTime < _interval) return;
        lastClickRealTime = Time.RealNow;
        Click?.Invoke(this, EventArgs.Empty);
        clickEvent.Raise();
    }
}
