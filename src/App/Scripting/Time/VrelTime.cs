using Fernhold.TimeSystem;

namespace Fernhold;

/// <summary>
/// A clock for scripts, with clocks below it that run faster or slower than itself. What it calls belongs to an owner and
/// ends with it. During a tick anything may be added, which still has its turn, or removed, which takes effect with the next tick.
/// </summary>
public class VrelTime : SObjectInternal
{
    /// <summary>Who ticks it: its parent, or a component.</summary>
    public enum OperateMode { Attached, Instructed }

    /// <summary>Once for each frame, physics step, or end of a frame.</summary>
    public enum OperateType { Update, FixedUpdate, LateUpdate }

    public const string ROOT_TIME_NAME = "Root";

    const float shortestInterval = 0.01f;

    readonly OperateMode _mode;
    readonly List<VrelTime> _children = [];
    readonly Stack<int> _childrenToRemove = [];
    readonly List<ITimeHandler> _handlers = [], _handlersToRemove = [];
    object? _refObj;
    float _timeScale = 1;

    public VrelTime(object? refObj) : this(refObj, OperateMode.Attached) { }

    internal VrelTime(object? refObj, OperateMode mode)
    {
        _refObj = refObj;
        _mode = mode;
        if (mode == OperateMode.Attached) Check(refObj);
    }

    /// <summary>Length of the tick under way, or of the last one, in seconds.</summary>
    public float DeltaTime { get; private set; }

    /// <summary>How fast it runs beside its parent: 0 stands still.</summary>
    public float TimeScale
    {
        get => _timeScale;
        set
        {
            if (_mode == OperateMode.Instructed) Log.Error("指令模式的VrelTime不允许设置TimeScale。");
            else if (!float.IsFinite(value)) Log.Error("TimeScale不允许被设置为NaN或Infinity");
            else _timeScale = value;
        }
    }

    /// <summary>A new clock below this one.</summary>
    public VrelTime GetTime(object? obj)
    {
        var child = new VrelTime(obj);
        _children.Add(child);
        return child;
    }

    /// <summary>A new runner of routines that follows this clock.</summary>
    public VrelCoroutine GetCoroutineManager() => new(this);

    public ITimeHandler AddTimeout(object? obj, Action? timeoutAction, float timeout, bool startNow = true) =>
        Add(obj, new TimeoutHandler(obj, timeoutAction, timeout), startNow);

    /// <param name="obj">Its owner.</param>
    /// <param name="intervalAction">Gets the number of the call, from 1 on.</param>
    /// <param name="interval">In seconds, at least a hundredth.</param>
    /// <param name="startNow">If false, it waits for <see cref="ITimeHandler.Start"/>.</param>
    public ITimeHandler AddInterval(object? obj, Action<int>? intervalAction, float interval, bool startNow = true) =>
        AddInterval(obj, (Delegate?)intervalAction, interval, startNow);
    public ITimeHandler AddInterval(object? obj, Action? intervalAction, float interval, bool startNow = true) =>
        AddInterval(obj, (Delegate?)intervalAction, interval, startNow);

    public ITimeHandler AddFrameLoop(object? obj, Action<float>? frameLoopAction, bool startNow = true) =>
        Add(obj, new FrameLoopHandler(obj, frameLoopAction, OperateType.Update), startNow);
    public ITimeHandler AddFixedFrameLoop(object? obj, Action<float>? frameLoopAction, bool startNow = true) =>
        Add(obj, new FrameLoopHandler(obj, frameLoopAction, OperateType.FixedUpdate), startNow);
    public ITimeHandler AddLateFrameLoop(object? obj, Action<float>? frameLoopAction, bool startNow = true) =>
        Add(obj, new FrameLoopHandler(obj, frameLoopAction, OperateType.LateUpdate), startNow);

    /// <summary>Asks on every frame whether something has happened, and calls when it has or when the time is up.</summary>
    public void Check(object? obj, object? target, Func<object?, bool>? checker, Action? onComplete, Action? onTimeout, float timeLimit = 60) =>
        Add(obj, new CheckTimeHandler(obj, target, checker, onComplete, onTimeout, timeLimit), startNow: true);

    /// <summary>Removes all that this very owner has here, but not below.</summary>
    public void Remove(object? obj)
    {
        foreach (var handler in _handlers)
            if (ReferenceEquals(handler.RefObj, obj)) _handlersToRemove.Add(handler);
    }

    public void Remove(ITimeHandler handler) => _handlersToRemove.Add(handler);

    /// <summary>One tick, from outside.</summary>
    public void Operate(OperateType type, float t)
    {
        if (_mode == OperateMode.Attached) Log.Error("非指令模式的VrelTime不允许执行Operate方法。");
        else Run(type, t);
    }

    protected override void OnDispose()
    {
        foreach (var child in _children) child.Dispose();
        _children.Clear();
        _childrenToRemove.Clear();
        _handlers.Clear();
        _refObj = null;
    }

    void Run(OperateType type, float t)
    {
        DeltaTime = t;
        for (int i = _handlersToRemove.Count - 1; i >= 0; i--)
        {
            _handlers.Remove(_handlersToRemove[i]);
            _handlersToRemove.RemoveAt(i);
        }
        // By index, with the count read anew: actions add others meanwhile.
        for (int i = 0; i < _handlers.Count; i++)
        {
            var handler = _handlers[i];
            if (handler.Mode != type) continue;
            if (VrelUtil.CheckObjectDestroyed(handler.RefObj))
            {
                _handlersToRemove.Add(handler);
                continue;
            }
            try
            {
                if (handler.IsRunning) handler.Handle(t);
            }
            catch (Exception error) { Log.Exception(error); } // the other clocks go on
            if (handler.Complete) _handlersToRemove.Add(handler);
        }
        while (_childrenToRemove.TryPop(out int gone)) _children.RemoveAt(gone);
        for (int i = 0; i < _children.Count; i++)
        {
            var child = _children[i];
            if (VrelUtil.CheckObjectDestroyed(child._refObj)) _childrenToRemove.Push(i);
            else child.Run(type, child._timeScale * t);
        }
    }

    ITimeHandler AddInterval(object? obj, Delegate? action, float interval, bool startNow)
    {
        if (interval >= shortestInterval) return Add(obj, new IntervalHandler(obj, action, interval), startNow);
        Check(obj);
        throw new ArgumentOutOfRangeException(nameof(interval));
    }

    ITimeHandler Add(object? obj, VrelTimeHandlerBase handler, bool startNow)
    {
        Check(obj);
        if (startNow) handler.Start();
        _handlers.Add(handler);
        return handler;
    }

    static void Check(object? owner)
    {
        if (!VrelUtil.CheckSObject(owner)) Log.Error("传入不支持的refObj,当前针对VrelTime的操作将不会运行，且会在下一帧被移除释放");
    }
}
