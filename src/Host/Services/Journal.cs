using System.Globalization;

namespace Host.Services;

/// <summary>
/// What the app tells statistics, and what it asked for and this host doesn't do, as lines that a developer can read.
/// Nothing leaves the machine, and the two files together stay small.
/// </summary>
sealed class Journal(string path)
{
    const int LongestValue = 1000;
    const long LongestFile = 500_000;

    readonly Lock writing = new();
    readonly string former = Path.ChangeExtension(path, ".old" + Path.GetExtension(path));
    StreamWriter? file;
    string lastSentence = "", lastCall = "";

    /// <param name="call">The method or operation that the app has called. journal.tsv holds a sentence for most.</param>
    public void Note(string call, params object?[] values)
    {
        string sentence = JournalWords.Tell(call, Array.ConvertAll(values, Short));
        lock (writing)
        {
            // Games tell two statistics services the same.
            bool isSaid = sentence == lastSentence && call != lastCall;
            lastSentence = isSaid ? "" : sentence;
            lastCall = call;
            if (!isSaid) Write($"{Time.Date.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)}  {sentence}\n");
        }
    }

    void Write(string line)
    {
        try
        {
            file ??= Open();
            if (file.BaseStream.Length > LongestFile)
            {
                file.Dispose();
                file = null;
                File.Move(path, former, overwrite: true);
                file = Open();
            }
            file.Write(line);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            file = null;
            Log.Warning($"The host's journal can't be written: {error.Message}");
        }
    }

    StreamWriter Open()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return new(new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete)) { AutoFlush = true };
    }

    static string Short(object? value)
    {
        string text = value is IReadOnlyDictionary<string, string> pairs
            ? string.Join(", ", pairs.Select(static pair => $"{JournalWords.Of(pair.Key)} = {JournalWords.Of(pair.Value)}"))
            : Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
        text = text.ReplaceLineEndings(" ");
        return text.Length > LongestValue ? text[..LongestValue] + "..." : text;
    }
}
