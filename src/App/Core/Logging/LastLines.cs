namespace Lumetto;

/// <summary>Keeps the last lines of something as one text, for windows that developers look at.</summary>
sealed class LastLines(int count)
{
    readonly List<string> lines = [];

    public List<string> Lines => lines;

    /// <summary>How many are kept.</summary>
    public int Count { get; set; } = count;

    /// <summary>Each line with a line feed behind it, the oldest first.</summary>
    public string Text { get; private set; } = "";

    public void Add(string line)
    {
        lines.Add(line);
        if (lines.Count > Count) lines.RemoveRange(0, lines.Count - Count);
        Join();
    }

    /// <summary>Changes the newest line; without one, begins with an empty line.</summary>
    public void Change(Func<string, string> change)
    {
        if (lines.Count == 0) lines.Add("");
        lines[^1] = change(lines[^1]);
        Join();
    }

    public void Join() => Text = string.Concat(lines.Select(static line => line + "\n"));
}
