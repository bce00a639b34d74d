using System.Diagnostics;

namespace Play.Tests;

/// <summary>The program as a player has it: a process with a window on a screen of its own, and hands to touch it.</summary>
sealed class RealProgram : IDisposable
{
    public const int Width = 1280, Height = 720;
    const double patience = 60; // seconds; loaded machines are slow

    readonly string data = TempFolder.Make();
    readonly Process screen, program;
    readonly string display;

    readonly (string Name, string Value)? setting;

    /// <param name="setting">An environment variable of its own, which may spoil its day.</param>
    /// <param name="options">For the program.</param>
    public RealProgram((string Name, string Value)? setting = null, params string[] options)
    {
        this.setting = setting;
        screen = Start("Xvfb", "-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-noreset", "-nolisten", "tcp");
        display = ":" + screen.StandardOutput.ReadLine();
        program = Start("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zorbly.dll"), .. options]);
        program.OutputDataReceived += static (_, _) => { };
        program.BeginOutputReadLine();
    }

    /// <summary>Lets xdotool do something, and gives what it says.</summary>
    public string Do(params string[] what)
    {
        using var hands = Start("xdotool", what);
        string said = hands.StandardOutput.ReadToEnd().Trim();
        hands.WaitForExit();
        return said;
    }

    /// <param name="x">In pixels from the top left, like all places here.</param>
    public void Click(int x, int y) => Do("mousemove", $"{x}", $"{y}", "click", "1");

    /// <summary>What can be seen: three bytes for each pixel.</summary>
    public byte[] Look()
    {
        using var eye = Start("ffmpeg", "-v", "error", "-f", "x11grab", "-draw_mouse", "0", "-video_size", $"{Width}x{Height}", "-i", display, "-frames:v", "1", "-f", "rawvideo", "-pix_fmt", "rgb24", "-");
        var seen = new MemoryStream();
        eye.StandardOutput.BaseStream.CopyTo(seen);
        return seen.ToArray();
    }

    public Color ColorAt(int x, int y) =>
        Look() is { Length: > 0 } seen && (y * Width + x) * 3 is var at ? new(seen[at] / 255f, seen[at + 1] / 255f, seen[at + 2] / 255f) : default;

    /// <summary>Looks again and again; a look takes a while by itself.</summary>
    public void WaitUntil(Func<bool> happened, string what)
    {
        long start = Stopwatch.GetTimestamp();
        while (!happened())
        {
            Assert.False(program.HasExited, $"The program has ended before this: {what}");
            Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < patience, $"After {patience} s still not: {what}");
        }
    }

    public void AskToEnd() => Start("kill", "-TERM", program.Id.ToString(System.Globalization.CultureInfo.InvariantCulture)).Dispose();

    /// <summary>Waits for the program's end and gives its exit code.</summary>
    public int WaitForEnd()
    {
        Assert.True(program.WaitForExit(TimeSpan.FromSeconds(patience)), "The program goes on");
        return program.ExitCode;
    }

    public void Dispose()
    {
        if (!program.HasExited) program.Kill();
        program.WaitForExit();
        screen.Kill();
        program.Dispose();
        screen.Dispose();
    }

    Process Start(string tool, params string[] arguments)
    {
        var start = new ProcessStartInfo(tool, arguments) { RedirectStandardOutput = true };
        start.Environment["DISPLAY"] = display;
        start.Environment["ZORBLY_DATA"] = data;
        if (setting is var (name, value)) start.Environment[name] = value;
        return Process.Start(start)!;
    }
}
