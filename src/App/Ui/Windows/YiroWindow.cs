namespace Lumetto.Yiro;

/// <summary>A panel that opens and closes, with a motion if it likes, and lets others have a say in it.</summary>
public abstract class YiroWindow : Component
{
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
        if (IsCanceled(OnOpen)) return;
        IsOpen = true;
        Object.Active = true;
        PlayOpenAnimation(() => OnOpenComplete?.Invoke(this, EventArgs.Empty));
    }

    public void Close()
    {
        if (!IsOpen || IsCanceled(OnClose)) return;
        IsOpen = false;
        PlayCloseAnimation(() =>
        {
            OnCloseComplete?.Invoke(this, EventArgs.Empty);
            if (!IsOpen) Object.Active = false; // it may have been opened again meanwhile
        });
    }

    protected virtual void PlayOpenAnimation(Action onComplete) => onComplete();
    protected virtual void PlayCloseAnimation(Action onComplete) => onComplete();

    bool IsCanceled(EventHandler<CancelableEventArgs>? listeners)
    {
        var args = new CancelableEventArgs();
        listeners?.Invoke(this, args);
        return args.Canceled;
    }
}
