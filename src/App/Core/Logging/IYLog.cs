namespace Lumetto;

/// <summary>Where the framework's log lines go.</summary>
public interface IYLog
{
    void Info(params object?[]? objs);
    void Debug(params object?[]? objs);
    void Warning(params object?[]? objs);
    void Error(params object?[]? objs);

    /// <summary>Writes the exceptions among the arguments.</summary>
    void Exception(params object?[]? objs);
}
