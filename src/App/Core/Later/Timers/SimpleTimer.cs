namespace Lumetto.Yiro;

/// <summary>One timer. The timer system moves those that were made there; others are moved by their owner.</summary>
public class SimpleTimer(SimpleTimerMode mode = SimpleTimerMode.Timeout)
{
    float currentTime;

    /// <summary>Gets the number of times it has fired.</summary>
    public event Action<int>? OnTrigger;

    public SimpleTimerMode Mode { get; } = mode;
    public bool IsRunning { get; private set; }

    /// <summary>Seconds until it fires, or between two times.</summary>
    public float Time { get; private set; }

    /// <summary>A new start doesn't reset it.</summary>
    public int TriggerTimes { get; private set; }

    public float Progress => Time == 0 ? 0 : currentTime / Time;

    /// <summary>A timeout that has run out. One of no length never counts as such.</summary>
    public bool Completed => Mode == SimpleTimerMode.Timeout && !IsRunning && Progress == 1;

    public void Start(float time)
    {
        if (IsRunning) throw new InvalidOperationException("SimpleTimer is already running");
        currentTime = 0;
        IsRunning = true;
        Time = MathF.Abs(time);
    }

    public void Stop(bool resetData = false)
    {
        IsRunning = false;
        if (resetData) Reset();
    }

    public void Reset()
    {
        IsRunning = false;
        Time = currentTime = 0;
        TriggerTimes = 0;
    }

    public void Update() => Update(Engine.Time.Delta);

    public void Update(float time)
    {
        if (!IsRunning || Mode == SimpleTimerMode.FixedFrameLoop) return;
        if (Mode == SimpleTimerMode.FrameLoop)
        {
            Fire();
            return;
        }
        if (Time == 0)
        {
            Fire();
            if (Mode == SimpleTimerMode.Timeout) IsRunning = false;
            return;
        }
        currentTime += time;
        if (currentTime < Time) return;
        Fire();
        if (Mode == SimpleTimerMode.Timeout)
        {
            currentTime = Time;
            IsRunning = false;
            return;
        }
        // After a long frame, each missed period counts. A listener that resets the timer ends this at once.
        for (currentTime -= Time; Time > 0 && currentTime >= Time; currentTime -= Time) Fire();
    }

    /// <summary>Fires on every physics step, also when stopped: only removing it silences it.</summary>
    public void FixedUpdate()
    {
        if (Mode == SimpleTimerMode.FixedFrameLoop) Fire();
    }

    void Fire()
    {
        TriggerTimes++;
        OnTrigger.Tell(TriggerTimes);
    }
}
