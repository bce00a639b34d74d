/*
 * Checks when DataSave writes its values to disk and what happens when it can't. DataSave holds
 * one open file at a time: Init chooses it, SetValue changes memory, and Save, another Init or an
 * app event writes it. Each test gets its own persistent folder, and Saved reads the result
 * through a separate store, so values still in memory can't pass for saved ones.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.Data;

public sealed class DataSaveTests : IDisposable
{
    /// <summary>
    /// The assignment also points the app at this folder, and it runs before the test body because
    /// xUnit builds a new instance per test.
    /// </summary>
    readonly string folder = Folders.Persistent = TempFolder.Make();
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    /// <summary>
    /// Returns -1 when the file can't be loaded and 0 when it loads without the key.
    /// </summary>
    static int Saved(string name, string key = "progress") => new MyBinaryDataStorage() is var store && store.Load(new AssignAppSettingsPersistantProvider(name))
        ? store.GetInt(key, 0) : -1;

    [GameFact]
    public void OpeningAnotherFileSavesTheOneBefore()
    {
        DataSave.SetValue("progress", 9);
        // Before Init the value is dropped with a logged error, so the read gives the caller's
        // default, 4.
        Assert.Equal((4, "未初始化！！！"), (DataSave.GetInt("progress", 4), log.Errors.First()));

        DataSave.Init("bear");
        DataSave.SetValue("progress", 2);
        DataSave.Init("fox");
        Assert.Equal(0, DataSave.GetInt("progress"));
        DataSave.Init("bear");
        Assert.Equal(2, DataSave.GetInt("progress"));
        DataSave.Delete();
        // Zero rather than -1: after Delete the file still loads, but without its key.
        Assert.Equal(0, Saved("bear"));
    }

    [GameTheory, InlineData("pause"), InlineData("quit"), InlineData("scene")]
    public void ChangesAreWrittenWhenTheAppMayGo(string moment)
    {
        DataSave.Init("bear");
        DataSave.SetValue("progress", 2);
        // SetValue alone has written nothing yet, so the later 2 must come from the event.
        Assert.Equal(-1, Saved("bear"));
        if (moment == "pause") Game.Pause(true);
        else if (moment == "quit") Game.Quit();
        else
        {
            Scenes.Build.Add(new SceneSource("Next", "Next", () => []));
            Scenes.Load("Next");
            // The load isn't finished when Scenes.Load returns; the frames let the scene change
            // happen.
            Play.Frames(2);
        }
        Assert.Equal(2, Saved("bear"));
    }

    [GameFact]
    public void AFailedSaveIsToldAndTriedAgain()
    {
        DataSave.Init("bear");
        DataSave.SetValue("progress", 2);
        // A folder with the file's name makes the write fail.
        Directory.CreateDirectory(folder + "/bear");
        Assert.False(DataSave.Save());
        DataSave.Init("fox");
        Directory.Delete(folder + "/bear");
        // By now "fox" is open, so the unsaved "bear" values must have been held back for this
        // save to write them.
        Assert.True(DataSave.Save());
        Assert.Equal(2, Saved("bear"));
    }

    [GameFact]
    public void TheHostKeepsTheFileOnceAnOlderOneIsRead()
    {
        BinaryUtility.SerializeBinary(folder + "/bear", new Dictionary<string, object?> { ["progress"] = 5 });
        AndroidHost.Handler = new PrivateFiles(folder + "/private").Answer;
        DataSave.Init("bear");
        Assert.Equal(5, DataSave.GetInt("progress"));
        DataSave.SetValue("progress", 6);
        Assert.True(DataSave.Save());
        // With the older file gone, 6 can only come from the host's private folder.
        File.Delete(folder + "/bear");
        Assert.Equal(6, Saved("bear"));

        // A host that can't write must not pass for one that did.
        AndroidHost.Handler = (name, method, arguments) =>
            method == "writeToFilesDir" ? null : new PrivateFiles(folder + "/private").Answer(name, method, arguments);
        DataSave.SetValue("progress", 7);
        Assert.False(DataSave.Save());
    }

    [GameTheory, InlineData("../bear"), InlineData("a\\..\\..\\bear"), InlineData("/tmp/bear")]
    public void NamesCannotLeaveTheFolder(string name)
    {
        // A refused Init must leave "bear" open, as the save below shows. The backslash case must
        // be refused on systems where it isn't a separator too.
        DataSave.Init("bear");
        Assert.Throws<ArgumentException>(() => DataSave.Init(name));
        DataSave.SetValue("progress", 1);
        Assert.True(DataSave.Save());
        Assert.Equal(1, Saved("bear"));
    }
}
