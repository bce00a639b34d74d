namespace Lumetto.Yiro;

/// <summary>Calendar, holidays, routines and timers as the service facade finds them, by these very names.</summary>
public static class ToolsQuapi
{
    public static ChineseLunisolarCalendar CreateChineseCalendar(DateTime datetime) => new(datetime);
    public static bool IsInHoliday(DateTime datetime) => HolidayUtil.IsInHoliday(datetime);
    public static ChineseHoliday GetHoliday(DateTime datetime) => HolidayUtil.GetHoliday(datetime);

    /// <summary>It ends when its owner is destroyed, not only when the owner is no longer referred to.</summary>
    public static uint CoroutineStart(IEnumerator coroutine, EngineObject? refObj) =>
        EasyCoroutine.Ins.StartCoroutine(refObj is null ? coroutine : WhileThere(refObj, coroutine), refObj);

    public static void CoroutineStop(uint coroutineID) => EasyCoroutine.Ins.StopCoroutine(coroutineID);
    public static void CoroutineStop(object refObj) => EasyCoroutine.Ins.StopCoroutine(refObj);

    static IEnumerator WhileThere(EngineObject owner, IEnumerator routine)
    {
        // Inner routines are stepped here too: the owner's end must stop those as well.
        var steps = new Stack<IEnumerator>([routine]);
        try
        {
            while (owner != null && steps.TryPeek(out var step))
            {
                if (!step.MoveNext()) steps.Pop();
                else if (step.Current is IEnumerator inner and not IWaitable) steps.Push(inner);
                else yield return step.Current;
            }
        }
        finally
        {
            while (steps.TryPop(out var left)) (left as IDisposable)?.Dispose();
        }
    }

    public static SimpleTimer TimerTimeout(float seconds, Action onComplete) => TimerSystem.Timeout(seconds, onComplete);
    public static SimpleTimer TimerTimeout(float seconds, Action onComplete, EngineObject? refObj) => TimerSystem.Timeout(seconds, onComplete, refObj);
    public static SimpleTimer TimerInterval(float seconds, Action<int> onTrigger) => TimerSystem.Interval(seconds, onTrigger);
    public static SimpleTimer TimerInterval(float seconds, Action<int> onTrigger, EngineObject? refObj) => TimerSystem.Interval(seconds, onTrigger, refObj);
    public static SimpleTimer TimerFrameLoop(Action onFrameLoop) => TimerSystem.FrameLoop(onFrameLoop);
    public static SimpleTimer TimerFrameLoop(Action onFrameLoop, EngineObject? refObj) => TimerSystem.FrameLoop(onFrameLoop, refObj);
    public static SimpleTimer TimerFixedFrameLoop(Action onFrameLoop) => TimerSystem.FixedFrameLoop(onFrameLoop);
    public static SimpleTimer TimerFixedFrameLoop(Action onFrameLoop, EngineObject? refObj) => TimerSystem.FixedFrameLoop(onFrameLoop, refObj);

    // The narrower type first: the facade takes the first method that fits.
    public static void TimerRemove(SimpleTimer timer) => TimerSystem.RemoveTimer(timer);
    public static void TimerRemove(object refObj) => TimerSystem.RemoveTimer(refObj);
}
