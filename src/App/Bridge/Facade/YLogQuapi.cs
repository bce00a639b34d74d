namespace Lumetto.Yiro;

/// <summary>The framework's log as the service facade finds it, by these very names.</summary>
public static class YLogQuapi
{
    public static void Info(params object?[]? objs) => YLog.Info(objs);
    public static void Debug(params object?[]? objs) => YLog.Debug(objs);
    public static void Warning(params object?[]? objs) => YLog.Warning(objs);
    public static void Error(params object?[]? objs) => YLog.Error(objs);
    public static void Excepiton(params object?[]? objs) => YLog.Exception(objs);
}
