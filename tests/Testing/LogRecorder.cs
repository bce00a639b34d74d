using Xunit;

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

    /// <summary>Fails with the whole lines and stacks, which the runner's own checks would cut short.</summary>
    /// <param name="expected">Parts of errors that may be there.</param>
    public void HasNoErrors(params string[] expected) =>
        MustBeEmpty(Lines.Where(line => line.Level >= LogLevel.Error && !Array.Exists(expected, line.Text.Contains)));

    public void HasNoExceptions() => MustBeEmpty(Lines.Where(static line => line.Level == LogLevel.Exception));

    public void Dispose()
    {
        Log.Written -= Add;
        Log.ToConsole = true;
    }

    static void MustBeEmpty(IEnumerable<LogLine> unwanted)
    {
        var found = unwanted.Select(static line => line.Stack ?? line.Text).ToList();
        Assert.True(found.Count == 0, $"{found.Count} errors were logged:\n{string.Join('\n', found)}");
    }

    void Add(LogLine line) { lock (lines) lines.Add(line); }
}
