namespace Lumetto.zorblyV2;

/// <summary>Counts up to a target while its owner feeds it time. It reports its progress and reminds at the end.</summary>
public class DvekTimer
{
    float _targetTime, _timer; // seconds
    bool _timerWorking, _paused, _loop;
    Action? _remindCallback;
    Action<float>? _progressCallback;

    public bool IsTimerWorking => _timerWorking;

    /// <summary>Seconds counted so far. Beyond the target it reminds at the next step, even when stopped.</summary>
    public float Timer { get => _timer; set => _timer = value; }

    /// <param name="originTime">Has no effect.</param>
    public void Init(float targetTime, Action? action, bool loop = false, float originTime = 0)
    {
        _targetTime = targetTime;
        _remindCallback = action;
        _loop = loop;
        Stop();
    }

    public void SetTargetTime(float targetTime) => _targetTime = targetTime;

    /// <summary>Called at each step with the part of the target that is reached; the last may be more than 1.</summary>
    public void SetProgressCallback(Action<float>? callback) => _progressCallback = callback;

    public void Start() => (_timerWorking, _paused) = (true, false);
    public void Pause() => (_timerWorking, _paused) = (false, true);
    public void ResetTimer() => _timer = 0;

    public void ReStart()
    {
        ResetTimer();
        Start();
    }

    public void UnPause()
    {
        if (_paused) Start();
    }

    public void Stop()
    {
        (_timerWorking, _paused) = (false, false);
        ResetTimer();
    }

    public void Run(float deltaTime)
    {
        if (_paused) return;
        if (_timerWorking)
        {
            _timer += deltaTime;
            _progressCallback.Tell(_timer / _targetTime);
        }
        if (_timer <= _targetTime) return;
        if (!_loop) (_timerWorking, _paused) = (false, false);
        ResetTimer();
        _remindCallback?.Invoke(); // last: it may start the timer again
    }
}
