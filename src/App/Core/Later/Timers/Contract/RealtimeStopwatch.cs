namespace Lumetto.Yiro;

/// <summary>Measures by the wall clock how long something takes, without its pauses, and logs it.</summary>
public class RealtimeStopwatch : IDisposable
{
    readonly string _desc;
    TimeSpan _lastTimeSpan;
    DateTime _time;

    public RealtimeStopwatch(string description, bool startImmediately = true)
    {
        _desc = description;
        if (startImmediately) Begin();
    }

    /// <summary>A new start doesn't end a pause.</summary>
    public bool Paused { get; private set; }
    public bool IsRunning { get; private set; }

    public virtual void Start() => Begin();

    public virtual void Pause()
    {
        Check();
        _lastTimeSpan += Time.UtcDate - _time;
        Paused = true;
    }

    public virtual void Resume()
    {
        Check();
        _time = Time.UtcDate;
        Paused = false;
    }

    public virtual void Stop(bool displayResult = true)
    {
        Check();
        if (!Paused) _lastTimeSpan += Time.UtcDate - _time;
        IsRunning = false;
        if (displayResult) DisplayResult();
        _lastTimeSpan = TimeSpan.Zero;
    }

    public virtual void DisplayResult() => YLog.Info($"{_desc}\ntook: {_lastTimeSpan.TotalSeconds:F4} seconds.");

    public void Dispose()
    {
        if (IsRunning) Stop();
        GC.SuppressFinalize(this);
    }

    void Begin()
    {
        IsRunning = true;
        _lastTimeSpan = TimeSpan.Zero;
        _time = Time.UtcDate;
    }

    void Check()
    {
        if (!IsRunning) throw new InvalidOperationException("Stopwatch is not Started yet!");
    }
}
