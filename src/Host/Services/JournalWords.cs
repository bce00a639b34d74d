using System.Globalization;

namespace Host.Services;

/// <summary>Words for the journal: sentences for calls, with places for their values, and the meaning of ids and names among these.</summary>
static class JournalWords
{
    /// <summary>More than any sentence has places, so that a call may come with fewer values than expected.</summary>
    const int Places = 8;

    static readonly Lazy<Dictionary<string, string>> words = new(Read);

    public static string Of(string name) => words.Value.GetValueOrDefault(name, name);

    public static string Tell(string call, string[] values)
    {
        string[] told = Array.ConvertAll(values, Of);
        if (!words.Value.TryGetValue($"{call}/{values.Length}", out string? sentence) && !words.Value.TryGetValue(call, out sentence))
            return $"{call} {string.Join(" | ", told)}";
        Array.Resize(ref told, Places);
        return string.Format(CultureInfo.InvariantCulture, sentence, told);
    }

    static Dictionary<string, string> Read()
    {
        using var reader = new StreamReader(typeof(JournalWords).Assembly.GetManifestResourceStream("journal.tsv")!);
        return reader.ReadToEnd().Split('\n').Select(static line => line.TrimEnd('\r').Split('\t'))
            .Where(static row => row.Length == 2).ToDictionary(static row => row[0], static row => row[1]);
    }
}
