/*
 * Counts down by the length of each tick and calls its action once the time left reaches zero,
 * which also makes it complete.
 */
namespace Fernhold.TimeSystem;

/// <summary>Calls once, when its time is up.</summary>
public class TimeoutHandler(object? refObj, Action? action, float timeout) : VrelTimeHandlerBase(refObj)
{
    float _timeLeft = timeout;

    public override bool Complete => base.Complete || _timeLeft <= 0;

    public override void Handle(float t)
    {
        _timeLeft -= t;
        if (_timeLeft <= 0 && action is not null) Guard(action);
    }

    /// <summary>
    /// No time left means complete, so a reset ends the timeout instead of restarting it.
    /// </summary>
    protected override void Reset() => _timeLeft = 0;
}
