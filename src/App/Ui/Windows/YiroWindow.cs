namespace Lumetto.Yiro;

/// <summary>A panel that opens and closes, with a motion if it likes, and lets others have a say in it.</summary>
public abstract class YiroWindow : Component
{
    int questions; // under way

    protected YiroWindow() { }

    /// <summary>About to open or close. A listener may cancel it.</summary>
    public event EventHandler<CancelableEventArgs>? OnOpen, OnClose;

    /// <summary>Its motion is over.</summary>
    public event EventHandler? OnOpenComplete, OnCloseComplete;

    public bool IsOpen { get; protected set; }

    public void Open()
    {
        if (IsOpen) return;
        WindowSystem.Ins.CheckWindowsValidity();
        if (IsCanceled(OnOpen) || IsOpen) return;
        IsOpen = true;
        Object.Active = true;
        PlayOpenAnimation(() => Tell(OnOpenComplete));
    }

    public void Close()
    {
        if (!IsOpen || IsCanceled(OnClose) || !IsOpen) return;
        IsOpen = false;
        PlayCloseAnimation(() =>
        {
            Tell(OnCloseComplete);
            if (!IsOpen) Object.Active = false; // it may have been opened again meanwhile
        });
    }

    protected virtual void PlayOpenAnimation(Action onComplete) => onComplete();
    protected virtual void PlayCloseAnimation(Action onComplete) => onComplete();

    protected override void OnDestroyed() => WindowSystem.Ins.RemoveFromStack(this);

    /// <summary>A listener may itself close this window, or all of them. Then all are asked once more, but not for ever.</summary>
    bool IsCanceled(EventHandler<CancelableEventArgs>? listeners)
    {
        if (questions > 1) return true;
        var args = new CancelableEventArgs();
        questions++;
        Listeners.TellEach(listeners, (window: this, args), static (listener, values) => listener(values.window, values.args));
        questions--;
        return args.Canceled;
    }

    void Tell(EventHandler? listeners) => Listeners.TellEach(listeners, this, static (listener, window) => listener(window, EventArgs.Empty));
}
