using System.Globalization;

namespace Lumetto.Zorbly.X;

/// <summary>The one clock of a small game. Its time outlives scenes; what it calls belongs to the component.</summary>
public class XClock : Singleton<XClock>
{
    public static bool isClockOpen;
    public static float TimeNow;

    /// <summary>Seconds since the start; of a clock that counts down, the seconds left.</summary>
    public static float _timeStartToTimeNow;

    /// <summary>The same as a share of the whole time, 0 to 1.</summary>
    public static float _TimePercent;

    static bool isClockSetSuccess, order;
    static float TIME_START, TIME_TARGET, ALL_TIME_INTERVAL, timeCenter;
    static ClockType _clockType;

    /// <summary>Shows a countdown.</summary>
    public SceneObject? NumberCountDown;

    Action? clockCenterEvent, clockEndEvent;
    int? shown;

    /// <param name="_timeStart">In seconds.</param>
    /// <param name="_timeTarget">Later than the start if it counts up, else earlier.</param>
    /// <param name="_order">It counts up.</param>
    /// <param name="clockType">A countdown also tells the game to begin.</param>
    /// <param name="isAutoStartClock">Starts at once.</param>
    /// <param name="action_center">Called when a clock that counts down has <paramref name="_timeCenter"/> left. Without one, the last stays.</param>
    /// <param name="_timeCenter">In seconds.</param>
    /// <param name="action_end">Called when a clock that counts down has ended. Without one, the last stays.</param>
    /// <param name="break_time">For callers.</param>
    public void SetClock(float _timeStart, float _timeTarget, bool _order, ClockType clockType, bool isAutoStartClock = false,
        Action? action_center = null, float _timeCenter = 0, Action? action_end = null, float break_time = 0)
    {
        if (clockType == ClockType.CountDown && NumberCountDown != null) NumberCountDown.Active = true;
        _clockType = clockType;
        TIME_START = TimeNow = _timeStart;
        TIME_TARGET = _timeTarget;
        timeCenter = _timeCenter;
        shown = null;
        order = _order;
        ALL_TIME_INTERVAL = MathF.Abs(TIME_START - TIME_TARGET);
        isClockSetSuccess = checkSet(_timeStart, _timeTarget, _order);
        if (!isClockSetSuccess)
        {
            isClockOpen = false;
            DebugBuild.Log("时钟开启失败！");
            return;
        }
        clockCenterEvent = action_center ?? clockCenterEvent;
        if (action_center is not null) DebugBuild.Log("action_center事件获取成功");
        clockEndEvent = action_end ?? clockEndEvent;
        if (action_end is not null) DebugBuild.Log("action_end事件获取成功");
        DebugBuild.Log($"时钟开启成功！{TIME_START}到{TIME_TARGET},间隔{ALL_TIME_INTERVAL}");
        if (!isAutoStartClock) return;
        Clock_Resume();
        DebugBuild.Log("自动开始计时");
    }

    public virtual void Clock_Pause() => isClockOpen = false;

    /// <summary>Does nothing before a time was set.</summary>
    public virtual void Clock_Resume()
    {
        isClockOpen = isClockSetSuccess;
        if (!isClockOpen) Log.Info("时间参数还没有设置");
    }

    protected override void OnFrame()
    {
        if (!isClockOpen) return;
        if (_clockType == ClockType.CountDown) CountDown();
        else if (order) CountUp();
        else RunDown();
        _TimePercent = _timeStartToTimeNow / ALL_TIME_INTERVAL;
    }

    static bool checkSet(float timeStart, float timeTarget, bool order) => order ? timeStart < timeTarget : timeStart > timeTarget;

    void CountDown()
    {
        TimeNow -= Time.Delta;
        _timeStartToTimeNow = MathF.Abs(TIME_START - TimeNow);
        int seconds = (int)TimeNow;
        bool isOver = TIME_TARGET >= seconds;
        if (seconds != shown || isOver)
        {
            shown = seconds;
            if (NumberCountDown?.GetInChildren<RichTextLabel>() is { } label) label.Text = isOver ? "开始！" : seconds.ToString(CultureInfo.InvariantCulture);
        }
        if (!isOver) return;
        isClockOpen = false;
        StartRoutine(XUtility.WaitForSomeThing(1, null, NumberCountDown, 0, null));
        KiteActionManager.Action_CourseStart?.Invoke();
    }

    static void CountUp()
    {
        TimeNow = MathF.Min(TimeNow + Time.Delta, TIME_TARGET);
        _timeStartToTimeNow = TimeNow - TIME_START;
        if (TimeNow < TIME_TARGET) return;
        Log.Info("时间到了:" + TimeNow);
        isClockOpen = false;
    }

    void RunDown()
    {
        TimeNow = MathF.Max(TimeNow - Time.Delta, TIME_TARGET);
        _timeStartToTimeNow = TimeNow - TIME_TARGET;
        if (timeCenter != TIME_TARGET && _timeStartToTimeNow <= timeCenter)
        {
            timeCenter = TIME_TARGET; // once
            DebugBuild.Log("计时执行中间 事件");
            clockCenterEvent?.Invoke();
        }
        if (TimeNow > TIME_TARGET) return;
        isClockOpen = false;
        clockEndEvent?.Invoke();
    }
}
