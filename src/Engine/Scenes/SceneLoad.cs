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

    /// <summary>It can't be read.</summary>
    public bool IsBroken { get => field || Reading is { IsFaulted: true }; internal set; }

    public bool AllowActivation { get; set; } = true;

    /// <summary>The loaded scene. Null until it is done, and when it was called off or can't be read.</summary>
    public Scene? Scene { get; internal set; }

    /// <summary>Calls when nothing of it is read any more: also a load that was called off is read to its end.</summary>
    public void AfterReading(Action then)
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
