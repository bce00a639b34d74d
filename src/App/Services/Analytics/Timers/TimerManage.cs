namespace Lumetto.Zorbly;

/// <summary>Measures how long things last, each known by its name, and tells it in whole seconds.</summary>
public class TimerManage : Singleton<TimerManage>
{
    readonly Dictionary<string, TimerInfo> _timerInfoDic = [];

    /// <param name="autoEndTime">Seconds after which it ends by itself; 0 for never.</param>
    public void StartAddTime(string type, TimerInfo.EndTimeBackAction? action, float autoEndTime = 0)
    {
        bool isAuto = autoEndTime != 0;
        if (_timerInfoDic.TryGetValue(type, out var known)) known.StartAddTime(type, action, isAuto);
        else
        {
            var timer = _timerInfoDic[type] = new SceneObject("定时器-" + type, Transform).Add<TimerInfo>();
            this.InvokeWaitForEndOfFrame(() => { if (timer != null) timer.StartAddTime(type, action, isAuto); });
        }
        if (isAuto) AutoEndTimer(type, autoEndTime);
    }

    public void AutoEndTimer(string type, float autoEndTime) => StartRoutine(EndLater(type, autoEndTime));

    public void EndTime(string type)
    {
        if (!_timerInfoDic.Remove(type, out var timer))
        {
            Log.Error("结束计时器...计时器未开始：" + type);
            return;
        }
        timer.EndTime(type);
        timer.Object.Destroy();
    }

    /// <summary>What a timer had counted when the app was left.</summary>
    public float GetLastTimerLength(string type)
    {
        if (!_timerInfoDic.TryGetValue(type, out var timer)) return 0;
        Log.Error(FormattableString.Invariant($"定时器-pause时的时长：{timer.GetLastTimerLength}"));
        return timer.GetLastTimerLength;
    }

    public void ApplicationPause(bool pause)
    {
        foreach (var timer in _timerInfoDic.Values.ToArray()) timer.Pause(pause);
    }

    IEnumerator EndLater(string type, float seconds)
    {
        yield return Wait.EndOfFrame; // counting begins then
        yield return Wait.Seconds(seconds);
        yield return Wait.EndOfFrame; // the last half second is counted by then
        EndTime(type);
    }
}
