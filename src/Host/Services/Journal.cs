using System.Globalization;

namespace Host.Services;

/// <summary>Notes what the app asked for and this host doesn't do, for tests and developers. Nothing leaves the machine.</summary>
sealed class Journal
{
    const int LongestValue = 200;
    const long LongestFile = 1_000_000;

    readonly Lock door = new();
    readonly string path;

    public Journal(string path)
    {
        this.path = path;
        try
        {
            if (File.Exists(path) && new FileInfo(path).Length > LongestFile) File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The host's journal can't be begun anew: {error.Message}");
        }
    }

    public void Note(string what, params object?[] values)
    {
        string line = $"{Time.Date.ToString("s", CultureInfo.InvariantCulture)} {what} {string.Join(" | ", values.Select(Short))}\n";
        try
        {
            lock (door)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                File.AppendAllText(path, line);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The host's journal can't be written: {error.Message}");
        }
    }

    static string Short(object? value)
    {
        string text = (Convert.ToString(value, CultureInfo.InvariantCulture) ?? "").ReplaceLineEndings(" ");
        return text.Length > LongestValue ? text[..LongestValue] + "..." : text;
    }
}
