/*
 * Loads assets and scenes by key through ContentSystem and checks how long the bundle behind them
 * stays open. Pack writes one bundle and a catalogue into a temporary folder and has to run first,
 * because it also sets where bundles are found. Each test then takes handles, releases them and
 * asks IsOpen whether the bundle is still held. The folder and the log belong to the instance, and
 * Dispose ends the recording.
 */
namespace Engine.Tests.Content;

public sealed class CatalogueTests : IDisposable
{
    readonly string folder = TempFolder.Make();
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    [GameFact]
    public void ABundleStaysOpenAsLongAsSomethingOfItIsInUse()
    {
        Pack();
        var text = ContentSystem.LoadAsset<TextAsset>("words");
        Assert.Equal("hello", text.WaitForCompletion()!.Text);
        var pond = ContentSystem.LoadScene("Pond");
        Play.Until(() => pond.IsDone, "the pond is there");
        Assert.Same(pond.Result!.Scene, Scenes.Active);
        text.Release();
        // Must not count again: the pond scene still holds the bundle, which would otherwise be
        // closed beneath it.
        text.Release(); // twice by mistake
        Assert.True(IsOpen());

        // The next scene is read while the first is still there, and takes over.
        var meadow = ContentSystem.LoadScene("Meadow", activates: false);
        Play.Until(() => meadow.IsDone, "the meadow is read");
        Play.Frames(3);
        // The handle is done and has a result, but without activation there is no scene yet and
        // the pond remains active.
        Assert.Equal(("Pond", null), (Scenes.Active.Name, meadow.Result!.Scene));
        meadow.Result.Activate();
        Play.Frames(2);
        // Entering the meadow ends the pond and its handle, while the bundle stays open for the
        // meadow.
        Assert.Equal(("Meadow", false, true), (Scenes.Active.Name, pond.IsValid, IsOpen()));

        var beside = ContentSystem.LoadScene("Pond", SceneMode.Additive);
        Play.Until(() => beside.IsDone, "the pond is there");
        ContentSystem.UnloadScene(beside);
        // Comes from code and not from the bundle. It replaces the meadow, the last user, so the
        // bundle can close.
        Scenes.Load(SceneSource.InCode("Home", static () => { }));
        Play.Frames(2);
        Assert.False(IsOpen());
        log.HasNoErrors();
    }

    [GameFact]
    public void ASceneThatNobodyWantsAnyMoreIsNeverEntered()
    {
        Pack();
        // Gives the load up after 0, 1 and 30 frames, to meet it at different stages.
        foreach (int frames in (int[])[0, 1, 30])
        {
            var pond = ContentSystem.LoadScene("Pond", activates: false);
            Play.Frames(frames);
            ContentSystem.UnloadScene(pond);
            Assert.False(Scenes.IsChanging);
            // The bundle needn't close at once when the load is given up, so this waits for it.
            Play.Until(static () => !IsOpen(), "its bundle is closed");
        }
        Assert.Equal("", Scenes.Active.Name);
    }

    /// <summary>Each is told, gives a handle without a result, and may be asked for again.</summary>
    [GameTheory]
    [InlineData("nowhere", "ServerData/pond")]
    [InlineData("Pond", "ServerData/missing")]
    [InlineData("Pond", "ServerData/../pond")]
    [InlineData("Broken", "ServerData/pond")]
    public void WhatCannotBeHadGivesNothing(string key, string bundle)
    {
        Pack(bundle);
        // The second round shows that a failure leaves nothing behind that would block or change
        // the next try.
        for (int round = 0; round < 2; round++)
        {
            var scene = ContentSystem.LoadScene(key, activates: false);
            Play.Until(() => scene.IsDone, "it is tried");
            Assert.Equal((false, false, null), (scene.Succeeded, scene.IsValid, scene.Result));
        }
        Assert.False(IsOpen());
        Assert.NotEmpty(log.Errors);
        Assert.Null(ContentSystem.LoadCatalogue(folder + "/none.json").WaitForCompletion());
    }

    /// <summary>
    /// The meadow's name is known only while the bundle that contains it is open, so it serves as
    /// the sign for that.
    /// </summary>
    static bool IsOpen() => Scenes.Has("Meadow");

    void Pack(string bundle = "ServerData/pond")
    {
        Directory.CreateDirectory(folder + "/data");
        // Two bytes are no scene, so "Broken" is found in the catalogue and the bundle but fails
        // when read.
        File.WriteAllBytes(folder + "/data/pond", BundleFile.Write("pond", new Dictionary<string, byte[]>
        {
            ["words.txt"] = "hello"u8.ToArray(), ["Pond.scene"] = Scene("Frog"), ["Meadow.scene"] = Scene("Bee"), ["Broken.scene"] = [1, 2],
        }));
        File.WriteAllBytes(folder + "/catalogue.json", ContentCatalogue.Write(new Dictionary<string, Dictionary<string, string>>
        {
            [bundle] = new() { ["words"] = "words.txt", ["Pond"] = "Pond.scene", ["Meadow"] = "Meadow.scene", ["Broken"] = "Broken.scene" },
        }));
        // Turns the catalogue's path into one on disk. "ServerData/pond" becomes data/pond, which
        // exists; "ServerData/../pond" becomes data/../pond, where nothing was written.
        ContentSystem.Locate = location => location.Bundle.Replace("ServerData", folder + "/data");
        Assert.Equal(4, ContentSystem.LoadCatalogue(folder + "/catalogue.json").WaitForCompletion()!.Keys.Count);
    }

    static byte[] Scene(string thing) => SceneWriter.Write(SceneObject.NewTemplate(thing));
}
