namespace Fernhold.TimeSystem;

/// <summary>Asks on every tick whether something has happened, until its time is up.</summary>
public sealed class CheckTimeHandler(object? refObj, object? target, Func<object?, bool>? checker, Action? onComplete, Action? onTimeout, float timeLimit)
    : TimeoutHandler(refObj, onTimeout, timeLimit)
{
    bool _success = checker is null;

    public override bool Complete => _success || base.Complete;

    public override void Handle(float t)
    {
        try
        {
            _success = checker is null || checker(target);
            if (_success) onComplete?.Invoke();
        }
        finally
        {
            base.Handle(t); // its time also runs out if the question fails
        }
    }
}
