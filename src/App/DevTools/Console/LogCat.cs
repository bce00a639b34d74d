using CheatButton = Lumetto.CodingTools.CheatButton;
using Lumetto.Product;

namespace Lumetto.Yiro.LogCat;

/// <summary>Development builds show their log, and commands for testers, in the host's console.</summary>
[ScriptExecutionOrder(-1001)]
public class LogCat : Component
{
    bool isForwarding; // the host may log what it is told

    public static void AddFunction(string name, LogFuncListener listener)
    {
        if (listener.GetLogFunction() is { } function) LumoAndroid.CallStatic("addLogFunction", name, function);
    }

    static void AddCommand(string name, Action action)
    {
        AddFunction(name, new(action));
        CheatButton.AddButton(name, action, isDontDestroy: true); // the desktop's host has no console
    }

    protected override void OnCreated()
    {
        if (!BasicEntry.Ins.IsDebugBuild)
        {
            Destroy();
            return;
        }
        foreach (var (mark, method) in MethodEntryAttribute.MethodEntrys) AddCommand(mark.Description, () => method.Invoke(null, mark.Args));
        Log.Written += Forward;
        Object.Keep();
    }

    protected override void OnDestroyed() => Log.Written -= Forward;

    void Forward(LogLine line) => ThreadHelper.QueueOnMainThread(() =>
    {
        if (isForwarding) return;
        isForwarding = true;
        try { LumoAndroid.CallStatic("addGameLog", $"{line.Text}\n{line.Stack}", "Engine", (int)KindOf(line.Level)); }
        finally { isForwarding = false; }
    });

    static NLogType KindOf(LogLevel level) => level switch
    {
        LogLevel.Warning => NLogType.WARN,
        LogLevel.Error or LogLevel.Exception => NLogType.ERROR,
        _ => NLogType.VERBOSE,
    };
}
