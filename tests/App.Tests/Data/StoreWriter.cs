/*
 * Run points the stores at a folder, checks that each holds a whole value from an earlier run, and
 * then writes rising numbers in an endless loop. A line with a store's name and number is printed
 * only once its save has returned true. Whoever kills the process can therefore compare the last
 * printed number with the one that the next run finds.
 */
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace App.Tests.Data;

/// <summary>Writes ever new values to every store and tells after each one that it is safe, until it is killed.</summary>
static class StoreWriter
{
    const string Key = "value";

    static readonly Store[] stores =
    [
        new("settings", () => AppSettings.Current.GetString(Key, null) ?? "", value =>
        {
            AppSettings.Current.SetValue(Key, value);
            // There is no separate Save to ask: SetValue writes before it returns.
            return true;
        }),
        new("prefs", () => StreamPrefs.GetString(Key) ?? "", value =>
        {
            StreamPrefs.SetString(Key, value);
            return StreamPrefs.Save();
        }),
        new("keychain", () => KeychainPrefs.dictionary!.GetValueOrDefault(Key) as string ?? "", value =>
        {
            KeychainPrefs.SetString(Key, value);
            return KeychainPrefs.Save();
        }),
        new("story", () => DataSave.GetString(Key) ?? "", value =>
        {
            DataSave.SetValue(Key, value);
            return DataSave.Save();
        }),
    ];

    public static IEnumerable<string> Names => stores.Select(store => store.Name);

    public static void Run(string folder)
    {
        Folders.Persistent = folder;
        var host = new PrivateFiles(Path.Combine(folder, "private"));
        // The folder and the host's answers have to be in place before the first store is loaded.
        AndroidHost.Handler = host.Answer;
        DataSave.Init("bear");

        int next = 0;
        foreach (var (name, load, _) in stores)
        {
            string found = load();
            int number = found.Length == 0 ? 0 : int.Parse(found[..found.IndexOf(':')]);
            // The number alone could survive a torn write, so the whole value is built again from
            // it and compared.
            if (number > 0 && found != Value(number)) throw new InvalidDataException($"{name} holds half a value.");
            Console.Out.WriteLine($"{name} {number}");
            // Going on from the highest number found keeps the values new across runs.
            next = Math.Max(next, number);
        }
        while (true)
        {
            // Value(1) is "1:" and 7919 times b. Number 113 has 894847 letters and 114 only 2766,
            // so short values also replace long ones.
            string value = Value(++next);
            foreach (var (name, _, save) in stores)
            {
                if (save(value)) Console.Out.WriteLine($"{name} {next}");
            }
        }
    }

    /// <summary>Of many lengths, so that a half-written file can't pass for a whole one.</summary>
    static string Value(int number) => $"{number}:{new string((char)('a' + number % 26), number * 7919 % 900000)}";

    sealed record Store(string Name, Func<string> Load, Func<string, bool> Save);
}
