/*
 * Starts the script "alone" three times at once and checks, by the log they share, that the
 * commands ran one after the other.
 */
using System.Diagnostics;

namespace Play.Tests;

public class StartTests
{
    /// <summary>Two that build in one folder would write the same files.</summary>
    [Fact]
    public void TwoStartsAtOnceBuildOneAfterTheOther()
    {
        // The script lies in a subfolder, but the log is expected in the folder above it, where
        // the command must therefore run.
        string folder = TempFolder.Make(), script = Path.Combine(Directory.CreateDirectory(folder + "/scripts").FullName, "alone");
        File.Copy(Path.Combine(AppContext.BaseDirectory, "alone"), script);
        // The pause between the two lines lets overlapping runs mix their output, as in begins,
        // begins, ends.
        Process[] starts = [.. Enumerable.Range(0, 3).Select(_ => Process.Start("bash", ["-c", $"unset ZORBLY_ALONE; '{script}' bash -c 'echo begins >> log; sleep 0.3; echo ends >> log'"]))];
        foreach (var start in starts)
        {
            start.WaitForExit();
            Assert.Equal(0, start.ExitCode);
            start.Dispose();
        }
        Assert.Equal(["begins", "ends", "begins", "ends", "begins", "ends"], File.ReadLines(folder + "/log"));
    }
}
