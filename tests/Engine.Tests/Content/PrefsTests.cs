/*
 * Checks that Prefs keeps its values when its file is damaged or locked for a moment. Each test
 * puts real files into a fresh temporary folder before it first asks Prefs for a value.
 */
namespace Engine.Tests.Content;

public sealed class PrefsTests : IDisposable
{
    /// <summary>
    /// The folder is set in this initializer, so it is in place before a test's body runs.
    /// </summary>
    readonly string path = Path.Combine(Folders.Persistent = TempFolder.Make(), "prefs.json");
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    [GameTheory, InlineData("{"), InlineData("{\"fish\":[]}")]
    public void ABackupStandsInForADamagedFileAndAPauseWritesANewOne(string damaged)
    {
        File.WriteAllText(path, damaged);
        File.WriteAllText(path + ".bak", "{\"fish\":9}");
        Assert.Equal(9, Prefs.GetInt("fish"));
        Prefs.Set("age", 5);
        Game.Pause(true);
        Assert.Contains("\"age\": 5", File.ReadAllText(path));
        Assert.Contains("9", File.ReadAllText(path + ".bak")); // the damaged file didn't push it out
    }

    [GameFact]
    public void AFileThatCannotBeReadForAMomentIsNotLost()
    {
        File.WriteAllText(path, "{\"fish\":9,\"age\":4}");
        using (new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Assert.Equal(0, Prefs.GetInt("fish"));
            // Saving later has to join both sides: fish 9 from the file, and age 5 from here over
            // the file's 4.
            Prefs.Set("age", 5);
        }
        Assert.True(Prefs.Save());
        Assert.Contains("\"fish\": 9", File.ReadAllText(path));
        Assert.Contains("\"age\": 5", File.ReadAllText(path));
    }
}
