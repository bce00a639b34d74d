/*
 * Writes to the engine's log while CouldLog holds, which is worked out anew at each call. Warnings
 * and errors go out as info lines too, told apart only by their coloured headers.
 */
using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>The app layer's log, which the configuration switches on in development builds.</summary>
public static class DebugHelper
{
    /// <summary>
    /// Leaves its color tag open, so whoever uses it must add the closing tag after the message.
    /// </summary>
    public static string ErrorHeader => "<color=#FF0000FF>Error: ";
    public static string WaringHeader => "<color=#FFEB04FF>Waring: ";

    public static bool couldLog => YiroCfg.App.GetBool("is_show_debug");
    /// <summary>
    /// The build is asked first, so outside debug builds the configuration isn't read.
    /// </summary>
    public static bool CouldLog => BasicEntry.Ins.IsDebugBuild && couldLog;

    public static void Log(object? message)
    {
        if (CouldLog) Engine.Log.Info(message);
    }

    public static void LogWarning(object? message)
    {
        if (CouldLog) Engine.Log.Info(WaringHeader + message + "</color>");
    }

    public static void LogError(object? message)
    {
        if (CouldLog) Engine.Log.Info(ErrorHeader + message + "</color>");
    }
}
