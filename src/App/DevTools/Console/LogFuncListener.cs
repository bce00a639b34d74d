namespace Lumetto.Yiro.LogCat;

/// <summary>What a tester's command runs.</summary>
public class LogFuncListener(Action action)
{
    readonly LogFunction? _logFunction = Device.HasHost ? new(action) : null;

    /// <summary>Null where there is no host to call it.</summary>
    public LogFunction? GetLogFunction() => _logFunction;

    /// <summary>The host calls it from a thread of its own.</summary>
    public class LogFunction(Action? _func)
    {
        public void onClick()
        {
            if (_func is not null) ThreadHelper.QueueOnMainThread(_func);
        }
    }
}
