using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The engine's log. Everything goes to standard error and to <see cref="Written"/>; any thread may write.</summary>
public static class Log
{
    /// <summary>Raised for each line, on the thread that wrote it.</summary>
    public static event Action<LogLine>? Written;

    /// <summary>Tests that expect errors keep the console quiet.</summary>
    public static bool ToConsole { get; set; } = true;

    /// <summary>What errors that scripts log are wrapped in. It gets the error and the scripts' library.</summary>
    public static Func<Exception, Assembly, Exception>? OfScripts { get; set; }

    public static void Info(object? message) => Write(new(LogLevel.Info, Text(message), null));
    public static void Warning(object? message) => Write(new(LogLevel.Warning, Text(message), null));
    public static void Error(object? message) => Write(new(LogLevel.Error, Text(message), null));

    [MethodImpl(MethodImplOptions.NoInlining)] // or the caller would be another
    public static void Exception(Exception error)
    {
        if (OfScripts is { } wrap && Assembly.GetCallingAssembly() is var caller && ScriptLibrary.IsScript(caller)) error = wrap(error, caller);
        Write(new(LogLevel.Exception, $"{error.GetType().Name}: {error.Message}", error.ToString()));
    }

    static string Text(object? message) => message?.ToString() ?? "null";

    static void Write(LogLine line)
    {
        if (ToConsole) Console.Error.WriteLine(line.Stack ?? (line.Level == LogLevel.Info ? line.Text : $"{line.Level}: {line.Text}"));
        // Errors are logged where nothing may be thrown any more, so a listener's own error ends here.
        try { Written?.Invoke(line); }
        catch (Exception error) { Console.Error.WriteLine(error); }
    }
}
