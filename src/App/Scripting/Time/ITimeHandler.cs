namespace Fernhold;

/// <summary>Something that a <see cref="VrelTime"/> calls: a timeout, an interval, a loop or a check.</summary>
public interface ITimeHandler
{
    /// <summary>Its owner. When that is disposed, the handler goes.</summary>
    object? RefObj { get; }

    /// <summary>The ticks on which it runs.</summary>
    VrelTime.OperateType Mode { get; }

    void Handle(float t);
    void Start();

    /// <summary>Ends it, or puts an interval back to its start.</summary>
    void Stop();
    void Pause();

    bool Complete { get; }
    bool IsRunning { get; }
    void Dispose();
}
