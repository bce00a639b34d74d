namespace Lumetto.Zorbly;

/// <summary>Measures one thing at a time, in steps of half a second of game time.</summary>
public class TimerInfo : Component
{
    const float step = 0.5f;

    EndTimeBackAction? _backAction, lastAction;
    string _type = "", lastType = "";
    float _timerLength, _lastTimerLength;
    bool _isAuto, _isPause;

    /// <param name="time">In whole seconds.</param>
    public delegate void EndTimeBackAction(int time);

    /// <summary>What had been counted when the app was left. 0 while it counts.</summary>
    public float GetLastTimerLength => _lastTimerLength;
    public float GetTimerLength() => _timerLength;

    /// <param name="type">What is measured.</param>
    /// <param name="action">Gets the time at the end, and the time so far whenever the app is left.</param>
    /// <param name="isAuto">It ends by itself, and leaving the app changes nothing.</param>
    public void StartAddTime(string? type, EndTimeBackAction? action, bool isAuto)
    {
        if (string.IsNullOrEmpty(type)) return;
        if (_type != "")
        {
            DebugBuild.LogError("---------属于定时器管理----已有定时器正在计时----------------" + type);
            return;
        }
        _type = type;
        _backAction = action;
        _isAuto = isAuto;
        _timerLength = 0;
        DebugBuild.Log("---------属于定时器管理----定时器开始----------------" + type);
        CallRepeatedly(nameof(computingTime), step, step);
    }

    public void EndTime(string? type)
    {
        if (type != _type)
        {
            DebugBuild.Log(_type + "----------属于定时器管理---定时器结束--结束与开始不服--------------" + type);
            return;
        }
        CancelCalls();
        // Ended before listeners are told: they may begin the next measurement.
        var (action, time) = (_backAction, (int)_timerLength);
        _type = "";
        _backAction = null;
        _timerLength = 0;
        Listeners.TellEach(action, time, static (listener, time) => listener(time));
        DebugBuild.Log($"{type}-属于定时器管理---这次时长:{time}");
    }

    public void computingTime() => _timerLength += step;

    /// <summary>Tells the time so far when the app is left, and counts on from there when it is back.</summary>
    public void Pause(bool pause)
    {
        if (pause == _isPause) return;
        if (pause)
        {
            _isPause = true;
            if (_type == "" || _isAuto) return;
            lastType = _type;
            _lastTimerLength = _timerLength;
            lastAction = _backAction;
            EndTime(_type);
            return;
        }
        _isPause = false;
        if (lastType == "") return;
        StartAddTime(lastType, lastAction, isAuto: false);
        _timerLength = _lastTimerLength;
        _lastTimerLength = 0;
        lastType = "";
    }

    protected override void OnPaused(bool paused) => Pause(paused);
}
