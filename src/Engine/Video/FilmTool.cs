using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

/// <summary>
/// A child process that reads a film. It ends when disposed of, and also when this process ends in any way: then
/// nothing reads what it writes any more.
/// </summary>
sealed class FilmTool : IDisposable
{
    readonly Process process;
    readonly Task<string> complaint;
    int isDisposed;

    /// <exception cref="InvalidDataException">The tool isn't installed.</exception>
    public FilmTool(string tool, params ReadOnlySpan<string> arguments)
    {
        var start = new ProcessStartInfo(tool) { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true };
        start.ArgumentList.Add("-v");
        start.ArgumentList.Add("error");
        foreach (string argument in arguments) start.ArgumentList.Add(argument);
        try { process = Process.Start(start)!; }
        catch (Win32Exception) { throw new InvalidDataException($"{tool} isn't installed"); }
        process.StandardInput.Close();
        complaint = process.StandardError.ReadToEndAsync();
    }

    /// <summary>Looks for it where a start would, without starting anything: beside the program, too.</summary>
    public static bool IsInstalled(string tool) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator, StringSplitOptions.RemoveEmptyEntries)
            .Append(Path.GetDirectoryName(Environment.ProcessPath) ?? "").Append(Directory.GetCurrentDirectory())
            .Any(folder => File.Exists(Path.Combine(folder, tool)) || File.Exists(Path.Combine(folder, tool + ".exe")));

    public Stream Output => process.StandardOutput.BaseStream;

    /// <summary>The last thing it complained about. Waits for its end.</summary>
    public string Complaint => complaint.GetAwaiter().GetResult().Trim().Split('\n')[^1];

    /// <summary>Any thread may call it, also several at once.</summary>
    public void Dispose()
    {
        if (Interlocked.Exchange(ref isDisposed, 1) == 1) return;
        try { process.Kill(); }
        catch (InvalidOperationException) { } // it has ended
        process.Dispose();
    }
}
