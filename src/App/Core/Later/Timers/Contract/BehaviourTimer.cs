namespace Lumetto.zorblyV2;

/// <summary>Feeds a timer with game time. After a freeze it makes up for the real time that went by.</summary>
public class BehaviourTimer : Component
{
    bool _isFrozen;
    float _startFreezeTime;
    long _startFreezeMark;

    public DvekTimer? timer { get; private set; }

    /// <summary>The new timer still waits to be started.</summary>
    public void InitTimer(float targetTime, Action? action, bool loop = false, float originTime = 0)
    {
        timer = new();
        timer.Init(targetTime, action, loop, originTime);
    }

    public void FreezeTimer()
    {
        if (_isFrozen || timer is not { IsTimerWorking: true }) return;
        _isFrozen = true;
        _startFreezeTime = Time.RealNow;
        _startFreezeMark = Time.Calendar.GetTimestamp();
        timer.Pause();
    }

    public void UnFreezeTimer()
    {
        if (!_isFrozen) return;
        _isFrozen = false;
        timer!.UnPause();
        // Without the window there are no frames, and the game's clocks stand still.
        float away = (float)Time.Calendar.GetElapsedTime(_startFreezeMark).TotalSeconds;
        timer.Run(Math.Max(away, Time.RealNow - _startFreezeTime));
    }

    protected override void OnFrame() => timer?.Run(Time.Delta);
}
