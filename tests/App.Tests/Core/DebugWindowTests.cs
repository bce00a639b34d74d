/*
 * Tests the places where debug text is kept or drawn, and the profiler's recording. Two windows
 * and LastLines are checked by their text. Messages on the screen are checked by their pixels: a
 * hidden window is opened, frames are played, the screen is captured, and rows with red are
 * counted as lines. The drawn log stays empty until Device.IsDevelopment is set.
 */
using Lumetto.Yiro;

namespace App.Tests.Core;

public class DebugWindowTests
{
    static IEnumerable<string> Numbers(int from, int to) => Enumerable.Range(from, to - from + 1).Select(static number => $"{number}");
    static string Lines(int from, int to) => string.Concat(Numbers(from, to).Select(static line => line + "\n"));

    [GameFact]
    public void EachWindowKeepsItsLastLines()
    {
        var small = Lumetto.Zorbly.LittleGame.WindowDebug.Instance;
        var shell = new SceneObject().Add<Lumetto.Tessel.WindowDebug>();
        foreach (string line in Numbers(1, 12))
        {
            small.WinDebug(line);
            shell.WinDebug(line);
        }
        // The limits differ: after twelve lines the small window holds eleven, the other ten.
        Assert.Equal((Lines(2, 12), Lines(3, 12)), (small.m_debug, shell.m_debug));
    }

    [GameFact]
    public void DevelopersSeeTheLastLinesOfTheLogInRed()
    {
        Window.Open("log", 960, 540, hidden: true);
        ScreenDebug.Log("for the file alone");
        Assert.Equal(0, RedLines());
        Device.IsDevelopment = true;
        foreach (string line in Numbers(1, 6)) ScreenDebug.Log(line);
        Assert.Equal(5, RedLines());
        ScreenDebug.SetMaximumMessageCount(0);
        ScreenDebug.Log("7");
        // A maximum of 0 still leaves the newest message on the screen.
        Assert.Equal(1, RedLines());
        Window.Close();
    }

    [GameFact]
    public void ScriptsWriteOnTheScreenForAWhile()
    {
        Window.Open("messages", 960, 540, hidden: true);
        Device.IsDevelopment = true;
        foreach (string line in Numbers(1, 7)) Lumetto.Framework.Extension.ScreenPrinter.Log(line, removeTime: 2);
        Assert.Equal(6, RedLines());
        Play.Seconds(2.2f);
        Assert.Equal(0, RedLines());

        Lumetto.QrvExtension.QrvScriptExtension.FadeShowLogInWindow("Hello", new(0, 300, 400, 100), showTime: 1);
        // After its show time of one second the text can still be seen; after two seconds it has
        // faded.
        Play.Seconds(1);
        Assert.True(IsWhite());
        Play.Seconds(1);
        Assert.False(IsWhite());
        Window.Close();

        static bool IsWhite() => Capture().Pixels.ToArray().Any(static pixel => pixel is { R: > 200, G: > 200 });
    }

    /// <summary>Between two lines lie rows of pixels without any red.</summary>
    static int RedLines()
    {
        var seen = Capture();
        // The leading false stands for a row above the picture, so that a line touching the top
        // edge is counted too.
        bool[] isRed = [false, .. seen.Pixels.ToArray().Chunk(seen.Width).Select(static row => row.Any(static pixel => pixel is { R: > 60, G: < 40 }))];
        // Counts the steps from a row without red to a row with it. Rows of no, yes, yes, no, yes
        // make two lines.
        return isRed.Zip(isRed.Skip(1)).Count(static rows => !rows.First && rows.Second);
    }

    static Texture2D Capture()
    {
        Play.Frames();
        return Screen.Capture()!;
    }

    [GameFact]
    public void TheLastLineCanBeJoined()
    {
        var lines = new Lumetto.LastLines(2);
        // Change also works while there is no line yet, and then makes the first one.
        lines.Change(static _ => "first");
        lines.Add("second");
        lines.Change(static last => last + "!");
        lines.Count = 1;
        lines.Add("third");
        Assert.Equal("third\n", lines.Text);
    }

    [GameFact]
    public void ARecordingOutlivesTheSceneAndLeavesATable()
    {
        // An empty folder of its own makes sure that the one file found later comes from this
        // recording.
        Folders.Persistent = TempFolder.Make();
        Scenes.Build.Add(SceneSource.InCode("Next", static () => { }));
        ProfilerUtils.BeginRecord();
        // A second start while recording must not give a second file.
        ProfilerUtils.BeginRecord();
        Play.Seconds(1);
        // The scene changes in the middle of the recording, which has to go on and still end in
        // one table.
        Scenes.Load("Next");
        Play.Seconds(10);
        string[] table = File.ReadAllLines(Assert.Single(Directory.GetFiles(Folders.Persistent, "profiler_*.log")));
        Assert.InRange(table.Length, 290, 310);
        // Rows are compared with the first by their commas, so each must have the same number of
        // columns.
        Assert.All(table, row => Assert.Equal(table[0].Count(static letter => letter == ','), row.Count(static letter => letter == ',')));

        // The recorder outlives the writing of its table, but must be gone ten seconds later.
        Assert.NotNull(SceneObject.First<ProfilerUtils.InternalBehaviour>());
        Play.Seconds(10);
        Assert.Null(SceneObject.First<ProfilerUtils.InternalBehaviour>());
    }
}
