namespace Testing;

/// <summary>Keeps the log's lines off the console, for tests that expect errors or must not have any.</summary>
public sealed class LogRecorder : IDisposable
{
    readonly List<LogLine> lines = [];

    public LogRecorder()
    {
        Log.ToConsole = false;
        Log.Written += Add;
    }

    public IReadOnlyList<LogLine> Lines { get { lock (lines) return lines.ToArray(); } }
    public IEnumerable<string> Errors => Lines.Where(static line => line.Level >= LogLevel.Error).Select(static line => line.Text);

    public void Dispose()
    {
        Log.Written -= Add;
        Log.ToConsole = true;
    }

    void Add(LogLine line) { lock (lines) lines.Add(line); }
}
