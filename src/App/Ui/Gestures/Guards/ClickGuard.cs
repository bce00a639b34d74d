namespace Lumetto.Yiro;

/// <summary>Children tap fast and often: lets one click through in a while.</summary>
public abstract class ClickGuard : Component
{
    public AntiSpamClickMode clickMode = AntiSpamClickMode.MouseClick;

    /// <summary>Raised after <see cref="Click"/>.</summary>
    public AuthoredEvent clickEvent = new();

    /// <summary>Seconds of real time between two clicks.</summary>
    [Authored] internal float _interval = 1;
    float lastClickRealTime = float.NegativeInfinity;

    public event EventHandler? Click;

    private protected bool IsLocked => Time.RealNow - lastClickRealTime < _interval;

    private protected void Accept()
    {
        if (IsLocked) return;
        lastClickRealTime = Time.RealNow;
        Listeners.TellEach(Click, this, static (listener, guard) => listener(guard, EventArgs.Empty));
        clickEvent.Raise();
    }
}
