namespace Lumetto.Yiro;

/// <summary>Writes to the engine's log, always from the main thread: lines of other threads appear in its next frame.</summary>
public class EngineYLogger : IYLog
{
    public void Info(params object?[]? objs) => ThreadHelper.QueueOnMainThread(() => Log.Info(Join(objs)));
    public void Debug(params object?[]? objs) => Info(objs);
    public void Warning(params object?[]? objs) => ThreadHelper.QueueOnMainThread(() => Log.Warning(Join(objs)));
    public void Error(params object?[]? objs) => ThreadHelper.QueueOnMainThread(() => Log.Error(Join(objs)));

    public void Exception(params object?[]? objs) => ThreadHelper.QueueOnMainThread(() =>
    {
        foreach (var error in (objs ?? []).OfType<Exception>()) Log.Exception(error);
    });

    static string Join(object?[]? objs) => string.Join(' ', (objs ?? [null]).Select(static item => item?.ToString() ?? "null"));
}
