/*
 * Holds what a time handler refers to and whether it runs, while subclasses supply the work in
 * Handle. Start, Pause and Stop only set the state; nothing here keeps Handle from being called
 * while IsRunning is false.
 */
namespace Fernhold.TimeSystem;

/// <summary>What all handlers of a <see cref="VrelTime"/> have in common.</summary>
public abstract class VrelTimeHandlerBase(object? refObj) : ITimeHandler
{
    public object? RefObj { get; private set; } = refObj;
    public bool IsRunning { get; private set; }

    public virtual VrelTime.OperateType Mode => VrelTime.OperateType.Update;
    public abstract void Handle(float t);
    public virtual bool Complete => VrelUtil.CheckObjectDestroyed(RefObj);

    protected virtual void Reset() { }

    public virtual void Dispose() => RefObj = null;

    public void Start() => IsRunning = true;
    public void Pause() => IsRunning = false;

    public void Stop()
    {
        // Cleared first, so an override of Reset already finds the handler stopped.
        IsRunning = false;
        Reset();
    }

    protected static void Guard(Action call)
    {
        try { call(); }
        catch (Exception error) { Log.Exception(error); }
    }
}
