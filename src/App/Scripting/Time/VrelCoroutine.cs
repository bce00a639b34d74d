namespace Fernhold;

/// <summary>
/// Runs step routines of scripts on a clock, so that they follow its speed. A routine ends with its owner. What it yields
/// says how long it waits: some seconds, an operation, or anything that can be waited for. Whatever else it yields lets it go
/// on in the next frame; another routine isn't run.
/// </summary>
public class VrelCoroutine : SObjectInternal
{
    /// <summary>One started routine.</summary>
    public sealed class CoroutineID
    {
        internal readonly object? refObj;
        internal CoroutineID(object? refObj) => this.refObj = refObj;
    }

    readonly Dictionary<CoroutineID, IEnumerator> _coroutines = [], _coroutinesToAdd = [];
    readonly List<CoroutineID> _coroutinesToRemove = [];
    VrelTime? _time;

    public VrelCoroutine(VrelTime time)
    {
        _time = time;
        time.AddFrameLoop(this, Run);
    }

    /// <summary>Its first step comes with the next tick but one, or with the next one if it is added during a tick.</summary>
    public CoroutineID Add(object? refObj, IEnumerator coroutine)
    {
        ArgumentNullException.ThrowIfNull(coroutine);
        if (!VrelUtil.CheckSObject(refObj)) Log.Error("传入不支持的refObj,当前针对VrelCoroutine的操作即将被移除释放");
        var id = new CoroutineID(refObj);
        _coroutinesToAdd[id] = coroutine;
        return id;
    }

    public void Remove(CoroutineID id)
    {
        ArgumentNullException.ThrowIfNull(id);
        _coroutinesToAdd.Remove(id);
        _coroutinesToRemove.Add(id);
    }

    /// <summary>All of this very owner.</summary>
    public void Remove(object? refObj)
    {
        foreach (var id in _coroutines.Keys.Concat(_coroutinesToAdd.Keys).Where(id => ReferenceEquals(id.refObj, refObj)).ToArray()) Remove(id);
    }

    protected override void OnDispose()
    {
        _coroutines.Clear();
        _time?.Remove(this);
        _time = null;
    }

    void Run(float t)
    {
        foreach (var id in _coroutinesToRemove) _coroutines.Remove(id);
        _coroutinesToRemove.Clear();
        foreach (var (id, steps) in _coroutines)
            if (VrelUtil.CheckObjectDestroyed(id.refObj) || !GoesOn(steps, t)) _coroutinesToRemove.Add(id);
        foreach (var (id, steps) in _coroutinesToAdd) _coroutines.Add(id, steps);
        _coroutinesToAdd.Clear();
    }

    /// <summary>One that fails ends alone.</summary>
    static bool GoesOn(IEnumerator steps, float t)
    {
        try
        {
            return CheckNeedsWait(steps.Current, t) || steps.MoveNext();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    static bool CheckNeedsWait(object? value, float t) => value switch
    {
        null => false,
        IWaitable waited => !waited.IsOver,
        _ => EngineCoroutineProcessor.NeedsWait(value, t),
    };
}
