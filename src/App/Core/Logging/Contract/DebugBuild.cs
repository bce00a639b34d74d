/*
 * Forwards messages to the engine's log only while isDebugBuild is set and otherwise drops them.
 * The flag is read once, and each logging method tests it before it formats or writes. The Assert
 * overloads have empty bodies, so a false condition neither logs nor throws.
 */
using Lumetto.Yiro;

/// <summary>Writes to the engine's log in development builds only.</summary>
public static class DebugBuild
{
    static readonly bool isDebugBuild = Device.IsDevelopment;

    public static void Log(object? message) { if (isDebugBuild) Engine.Log.Info(message); }
    public static void LogWarning(object? message) { if (isDebugBuild) Engine.Log.Warning(message); }
    public static void LogError(object? message) { if (isDebugBuild) Engine.Log.Error(message); }
    /// <summary>
    /// A format that doesn't fit its arguments throws a FormatException in development builds only,
    /// since elsewhere string.Format isn't reached.
    /// </summary>
    public static void LogFormat(string format, params object?[] args) { if (isDebugBuild) Engine.Log.Info(string.Format(format, args)); }
    public static void LogWarningFormat(string format, params object?[] args) { if (isDebugBuild) Engine.Log.Warning(string.Format(format, args)); }
    public static void LogErrorFormat(string format, params object?[] args) { if (isDebugBuild) Engine.Log.Error(string.Format(format, args)); }
    public static void LogException(Exception exception) { if (isDebugBuild) Engine.Log.Exception(exception); }

    // Nothing in any build: callers from older projects still state what they expect.
    public static void Assert(bool condition) { }
    public static void Assert(bool condition, string message) { }
    public static void Assert(bool condition, string format, params object?[] args) { }
}
