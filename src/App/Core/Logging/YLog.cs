using System.Diagnostics.CodeAnalysis;
using Lumetto.Yiro;

namespace Lumetto;

/// <summary>The framework's log, for any thread and every build. Arguments are joined with spaces.</summary>
public static class YLog
{
    static IYLog? _logger;

    /// <summary>Null brings the default back.</summary>
    [AllowNull]
    public static IYLog Logger
    {
        get => LazyInitializer.EnsureInitialized(ref _logger, static () => new EngineYLogger());
        set => _logger = value;
    }

    public static void Info(params object?[]? objs) => Logger.Info(objs);
    public static void Debug(params object?[]? objs) => Logger.Debug(objs);
    public static void Warning(params object?[]? objs) => Logger.Warning(objs);
    public static void Error(params object?[]? objs) => Logger.Error(objs);
    public static void Exception(params object?[]? objs) => Logger.Exception(objs);
}
