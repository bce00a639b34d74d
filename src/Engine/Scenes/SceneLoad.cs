namespace Engine;

/// <summary>A scene on its way. It waits at exactly 0.9 while activation is held back.</summary>
public sealed class SceneLoad : Operation
{
    internal SceneLoad(SceneSource source, SceneMode mode)
    {
        Source = source;
        Mode = mode;
    }

    internal SceneSource Source { get; }
    internal SceneMode Mode { get; }
    internal Task<SceneObject[]>? Reading { get; set; }

    /// <summary>Raised once when it is read and could be entered, or can't be read.</summary>
    internal event Action? Ready;

    internal bool IsBroken => Reading is { IsFaulted: true };

    public bool AllowActivation { get; set; } = true;

    /// <summary>The loaded scene. Null until it is done, and when it was called off or can't be read.</summary>
    public Scene? Scene { get; internal set; }

    /// <summary>Waits here and now until nothing of it is read any more: one that was called off is still read to its end.</summary>
    public void EndReading()
    {
        try { Reading?.Wait(); }
        catch (AggregateException) { } // nobody wants it
    }

    /// <summary>The same without waiting.</summary>
    internal void AfterReading(Action then)
    {
        if (Reading is { IsCompleted: false }) Reading.ContinueWith(_ => MainThread.Post(then), TaskScheduler.Default);
        else then();
    }

    internal void BeReady()
    {
        Progress = Scenes.HeldProgress;
        var listeners = Ready;
        Ready = null;
        listeners?.Invoke();
    }

    /// <summary>Gives it up, unless the scene is there already.</summary>
    public void CallOff() => Scenes.CallOff(this);
}
