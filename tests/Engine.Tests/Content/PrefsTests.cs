namespace Engine.Tests.Content;

public class PrefsTests
{
    [GameTheory, InlineData("{"), InlineData("{\"age\":[]}")]
    public void ADamagedFileStopsNobodyAndAPauseWritesANewOne(string damaged)
    {
        using var log = new LogRecorder();
        Folders.Persistent = TempFolder.Make();
        string path = Path.Combine(Folders.Persistent, "prefs.json");
        File.WriteAllText(path, damaged);
        Assert.Equal(3, Prefs.GetInt("age", 3));
        Assert.Single(log.Errors);
        Prefs.Set("age", 5);
        Game.Pause(true);
        Assert.Contains("\"age\": 5", File.ReadAllText(path));
    }
}
