using Lumetto.Product;
using Lumetto.Yiro;

/// <summary>Keeps the last lines of the log for the console, from the start on.</summary>
public class AutoAddLogMessage : Component
{
    /// <summary>Beyond it the older half goes.</summary>
    const int mostLines = 20_000;

    public static AutoAddLogMessage? Instance { get; private set; }

    List<AutoLog> allLogs = [], shown = []; // the same list while all are shown
    LogStyle style;

    // Of the list below it, in consoles that a scene brings.
    public AutoScrollController? AutoScrollController => Object.GetInChildren<AutoScrollController>(includeInactive: true);
    public ManualScrollController? ManualScrollController => Object.GetInChildren<ManualScrollController>(includeInactive: true);

    public LogStyle LogStyle { get => style; set => Show(value); }

    /// <summary>The lines of the current view, the oldest first.</summary>
    public List<AutoLog> GetAllLogs => shown;

    /// <summary>Rises with every change of the view.</summary>
    internal int Version { get; private set; }

    protected override void OnCreated()
    {
        Instance = this;
        Init();
        Log.Written += AddLine;
        Analytics.Sent += AddEvent;
    }

    protected override void OnDestroyed()
    {
        Log.Written -= AddLine;
        Analytics.Sent -= AddEvent;
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    /// <summary>Forgets all lines and shows all that come.</summary>
    public void Init()
    {
        allLogs = [];
        Show(LogStyle.None);
    }

    public void Show(LogStyle style)
    {
        this.style = style;
        shown = GetLogsForType(style);
        Version++;
    }

    public List<AutoLog> GetLogsForType(LogStyle style) => style == LogStyle.None ? allLogs : allLogs.FindAll(line => Belongs(line, style));

    static bool Belongs(AutoLog line, LogStyle style) => style == LogStyle.None || line.type == (style == LogStyle.Umeng ? AutoLog.Umeng : AutoLog.Error);

    /// <summary>Any thread may call it.</summary>
    public void AddLog(string logString, string stackTrace, int type) =>
        ThreadHelper.QueueOnMainThread(() => AddLogOnMainThread(logString, stackTrace, type));

    public void AddLogOnMainThread(string logString, string stackTrace, int type)
    {
        var line = new AutoLog(logString, stackTrace, type);
        allLogs.Add(line);
        if (allLogs.Count > mostLines)
        {
            allLogs.RemoveRange(0, mostLines / 2);
            Show(LogStyle);
        }
        else if (Belongs(line, LogStyle))
        {
            if (LogStyle != LogStyle.None) shown.Add(line);
            Version++;
        }
    }

    void AddEvent(string text) => AddLog(text, "", AutoLog.Umeng);

    void AddLine(LogLine line) => AddLog(line.Text, line.Stack ?? "", line.Level switch
    {
        LogLevel.Error => AutoLog.Error,
        LogLevel.Warning => AutoLog.Warning,
        LogLevel.Exception => AutoLog.Exception,
        _ => AutoLog.Log,
    });
}
