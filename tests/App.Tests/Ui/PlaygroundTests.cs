using System.Diagnostics;

namespace App.Tests.Ui;

/// <summary>
/// Fingers try everything in the gallery's playground, in windows of three shapes. Each moment leaves a picture in the
/// folder "playground" beside the test, to be looked at.
/// </summary>
public class PlaygroundTests
{
    [Theory, InlineData(640, 360), InlineData(484, 440), InlineData(960, 400)]
    public void EverythingAnswersAFinger(int width, int height)
    {
        string pictures = Path.Combine(AppContext.BaseDirectory, "playground", $"{width}x{height}");
        Directory.CreateDirectory(pictures);
        string[] command = ["dotnet", typeof(PlaygroundTests).Assembly.Location, "playground", $"{width}", $"{height}", pictures];
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) command = ["xvfb-run", "-a", "-s", "-screen 0 1440x900x24", .. command];
        using var visit = Process.Start(new ProcessStartInfo(command[0], command[1..]) { RedirectStandardError = true })!;
        string errors = visit.StandardError.ReadToEnd();
        visit.WaitForExit();
        Assert.Equal((0, ""), (visit.ExitCode, errors));
    }
}
