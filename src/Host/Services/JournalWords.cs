using System.Globalization;

namespace Host.Services;

/// <summary>Words for the journal: sentences for calls, with places for their values, and the meaning of ids and names among these.</summary>
static class JournalWords
{
    /// <summary>More than any sentence has places, so that a call may come with fewer values than expected.</summary>
    const int Places = 8;

    static readonly Lazy<Dictionary<string, string>> words = new(static () =>
        TextTable.Read(typeof(JournalWords), "journal.tsv").Concat(TextTable.Read(typeof(JournalWords), "events.tsv")).ToDictionary(static row => row[^2], static row => row[^1]));

    public static string Of(string name) => words.Value.GetValueOrDefault(name, name);

    public static string Tell(string call, string[] values)
    {
        string[] told = Array.ConvertAll(values, Of);
        if (values is [var id, var label, ..] && words.Value.ContainsKey(id) && !words.Value.ContainsKey(label)) told[1] = Value(label);
        if (!words.Value.TryGetValue($"{call}/{values.Length}", out string? sentence) && !words.Value.TryGetValue(call, out sentence))
            return $"{call} {string.Join(" | ", told)}";
        Array.Resize(ref told, Places);
        return string.Format(CultureInfo.InvariantCulture, sentence, told).TrimEnd(' ', ':');
    }

    /// <summary>Games put a Chinese explanation before the value. The event's own words say the same.</summary>
    static string Value(string label)
    {
        int last = label.AsSpan().LastIndexOfAnyInRange('\u2014', '\u9fff'); // from the long dash to the last common sign
        return last < 0 ? label : label[(last + 1)..].TrimStart('-', '_', ':');
    }
}
