/*
 * Polls for idle time and reports it by the second. OnFrame restarts the count while the screen is
 * touched, and Timing, started once in OnAwake, compares the clock with _startTime. Both share
 * _time.
 */
namespace Lumetto.CodingTools;

/// <summary>Counts the seconds in which the child doesn't touch the screen.</summary>
public class StaticCoroutine : BehaviourSingleton<StaticCoroutine>
{
    const float CheckEvery = 0.2f;

    public StaticEvent StaticEvent = new();
    public ResetEvent ResetEvent = new();

    float _startTime;
    int _time; // the next second to report

    public void ResetStartTime()
    {
        _startTime = Time.Now;
        _time = 0;
        ResetEvent.Raise();
    }

    public IEnumerator Timing()
    {
        var pause = Wait.Seconds(CheckEvery);
        while (true)
        {
            if (Time.Now - _startTime >= _time)
            {
                // Second 0 only moves the count on, so the first report after a reset is 1.
                if (_time > 0) StaticEvent.Raise(_time);
                _time++;
            }
            yield return pause;
        }
    }

    protected override void OnAwake()
    {
        ResetStartTime();
        StartRoutine(Timing());
    }

    protected override void OnFrame()
    {
        if (Input.IsDown() || Input.WentDown()) ResetStartTime();
    }
}
