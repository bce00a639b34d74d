namespace Lumetto.Yiro;

/// <summary>
/// Moves every timer of the app, the newest first. A timer ends with its owner, so callers can forget it; one without
/// an owner goes on across scenes.
/// </summary>
public class TimerSystem : LazyBehaviourSingleton<TimerSystem>
{
    sealed record Item(SimpleTimer Timer, object Owner);

    readonly LiveList<Item> items = new();

    public static SimpleTimer Timeout(float timeout, Action onComplete, EngineObject? refObj = null) =>
        Register(SimpleTimerMode.Timeout, timeout, _ => onComplete(), refObj);

    /// <summary>The callback gets the number of times it has been called.</summary>
    public static SimpleTimer Interval(float interval, Action<int> onTrigger, EngineObject? refObj = null) =>
        Register(SimpleTimerMode.Interval, interval, onTrigger, refObj);

    public static SimpleTimer FrameLoop(Action onFrameLoop, EngineObject? refObj = null) =>
        Register(SimpleTimerMode.FrameLoop, 0, _ => onFrameLoop(), refObj);

    /// <summary>Once for each physics step.</summary>
    public static SimpleTimer FixedFrameLoop(Action onFrameLoop, EngineObject? refObj = null) =>
        Register(SimpleTimerMode.FixedFrameLoop, 0, _ => onFrameLoop(), refObj);

    [Obsolete("Name the owner last")]
    public static SimpleTimer Timeout(object? refObj, float timeout, Action onComplete) =>
        Register(SimpleTimerMode.Timeout, timeout, _ => onComplete(), refObj);

    [Obsolete("Name the owner last")]
    public static SimpleTimer Interval(object? refObj, float interval, Action<int> onTrigger) =>
        Register(SimpleTimerMode.Interval, interval, onTrigger, refObj);

    [Obsolete("Name the owner last")]
    public static SimpleTimer FrameLoop(object? refObj, Action onFrameLoop) =>
        Register(SimpleTimerMode.FrameLoop, 0, _ => onFrameLoop(), refObj);

    [Obsolete("Name the owner last")]
    public static SimpleTimer FixedFrameLoop(object? refObj, Action onFrameLoop) =>
        Register(SimpleTimerMode.FixedFrameLoop, 0, _ => onFrameLoop(), refObj);

    /// <summary>Removes all timers of that owner. They don't fire any more.</summary>
    public static void RemoveTimer(object refObj) => Ins.items.RemoveAll(item => ReferenceEquals(item.Owner, refObj));

    public static void RemoveTimer(SimpleTimer timer) => Ins.items.Remove(item => item.Timer == timer);

    protected override void OnAwake()
    {
        Object.Name = "[TimerSystem]";
        Object.Keep();
    }

    protected override void OnFrame()
    {
        using var visit = items.GetEnumerator();
        while (visit.MoveNext())
        {
            if (IsOver(visit.Current)) visit.Remove();
            else visit.Current.Timer.Update();
        }
    }

    protected override void OnPhysicsStep()
    {
        using var visit = items.GetEnumerator();
        while (visit.MoveNext())
        {
            if (IsOver(visit.Current)) visit.Remove();
            else visit.Current.Timer.FixedUpdate();
        }
    }

    // Without an owner, a timer is the system's own. A destroyed owner still counts as one.
    static SimpleTimer Register(SimpleTimerMode mode, float time, Action<int> onTrigger, object? owner)
    {
        var timer = new SimpleTimer(mode);
        Ins.items.Add(new(timer, owner ?? Ins));
        timer.OnTrigger += onTrigger;
        timer.Start(time);
        return timer;
    }

    static bool IsOver(Item item) => item.Timer.Completed || item.Owner is EngineObject { IsDestroyed: true };
}
