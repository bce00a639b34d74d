namespace Fernhold.TimeSystem;

/// <summary>Calls again and again. After a long frame it catches up, at most <see cref="MAX_CALLS_PER_FRAME"/> calls at once.</summary>
public class IntervalHandler : VrelTimeHandlerBase
{
    public const int MAX_CALLS_PER_FRAME = 100;

    Delegate? _action;
    float _timeLeft;
    int _callTimes;

    /// <param name="refObj">Its owner.</param>
    /// <param name="action">Takes nothing or the number of the call, from 1 on.</param>
    /// <param name="interval">In seconds.</param>
    public IntervalHandler(object? refObj, Delegate? action, float interval) : base(refObj)
    {
        _action = action;
        Interval = _timeLeft = interval;
    }

    public float Interval { get; }

    public override void Handle(float t)
    {
        _timeLeft -= t;
        for (int calls = 0; _timeLeft <= 0 && calls < MAX_CALLS_PER_FRAME; calls++)
        {
            _callTimes++;
            try
            {
                if (_action is Action<int> counting) counting(_callTimes);
                else (_action as Action)?.Invoke();
                _timeLeft += Interval;
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        _action = null; // it may be of a script that leaves before the next tick
    }

    protected override void Reset()
    {
        _callTimes = 0;
        _timeLeft = Interval;
    }
}
