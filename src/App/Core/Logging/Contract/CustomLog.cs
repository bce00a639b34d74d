namespace Lumetto.Yiro;

/// <summary>Writes to the engine's log in every build; errors can name the place they came from.</summary>
public static class CustomLog
{
    public static void Log(string info) => Engine.Log.Info(info);
    public static void LogWarning(string info) => Engine.Log.Warning(info);
    public static void LogError(string info) => Engine.Log.Error(info);

    public static void LogErrorType(string info, Type? type, int line = 0) =>
        LogError(string.IsNullOrEmpty(type?.FullName) ? info : CustomLogCommon.FormatContent(info, type.Name, line));
}
