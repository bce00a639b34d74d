/*
 * Sends a child from home through the scene TestLoading into the game Pond and back, by catalogue
 * or without, and breaks the way at one stage after another. LittleRoad.Build comes first in each
 * test, as it takes the fault that the test is about; Leave then sets out, and WaitFor plays on
 * until a scene is there. What counts at the end is mostly that home is reached and that the
 * bundle, the script domains and the state in Road are as they should be. Patience and Time are
 * shared by the whole program, so a test that needs other values sets them after Build.
 */
using Fernhold;
using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro.Lib;

namespace App.Tests.Shell;

public sealed class RoadTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so the recorder hears one case only, until
    /// Dispose.
    /// </summary>
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AChildGoesIntoAGameAndHomeAgainAndAgain(bool byCatalogue)
    {
        LittleRoad.Build();
        string objects = "";
        // Ten rounds let leftovers add up. The three ways back take turns by round % 3: the loader
        // in rounds 0, 3, 6 and 9, the key in 1, 4 and 7, the game's event in 2, 5 and 8.
        for (int round = 0; round < 10; round++)
        {
            LittleRoad.Leave(byCatalogue);
            Play.Until(static () =>
            {
                if (Scenes.Active.Name == "Pond") return true;
                // Said anew in every frame of the wait, so that the voice is surely talking at the
                // moment the pond appears. Otherwise the check for silence below would prove
                // nothing.
                FinchVoice.Say("home_wait", interrupts: true);
                return false;
            }, "the pond is there");
            Assert.False(LmAudio.Voice.CurrentAudio is { IsPlaying: true }, "Home's finch talks on");
            Assert.NotNull(SceneObject.Find("Frog"));
            Assert.Equal(byCatalogue ? 1 : 0, VrelDomain.Domains.Count); // its scripts
            if (round % 3 == 0) PackerAssetBundleLoader.Main.BackToInitScene();
            else if (round % 3 == 1)
            {
                PackerAssetBundleLoader.Main.SetBackShow(true); // so the key does the same
                Fingers.Press(Key.Escape);
            }
            else GameEvent.GameBack("Pond");
            LittleRoad.WaitFor("TestLoading");
            LittleRoad.WaitFor(LittleRoad.Home);
            Play.Frames(2);

            // Home again, the bundle, the scene and the script domain must all have been let go,
            // or the next round would start on top of them.
            Assert.Null(SubpackageLoading.SceneAssetBundle);
            Assert.False(Scenes.Has("Pond"));
            Assert.Empty(VrelDomain.Domains);
            // The names of all objects, sorted so that their order does not matter. The first
            // round only sets the measure, so what is made once and then kept is no difference;
            // anything that grows by the round is.
            string now = string.Join(", ", SceneObject.All<Transform>().Select(static place => place.Name).Order());
            if (round > 0) Assert.Equal(objects, now);
            objects = now;
        }
        log.HasNoErrors();
    }

    /// <summary>At each moment of the way: before the bundle is asked for, while it is read, and while the scene waits.</summary>
    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AChildMayTurnBackWhileAGameLoads(bool byCatalogue)
    {
        LittleRoad.Build();
        // Counts of frames after the loading scene has come; those around 14 lie close together to
        // meet the short moments between two steps.
        foreach (int frames in (int[])[1, 5, 13, 14, 15, 20, 60])
        {
            LittleRoad.Leave(byCatalogue);
            LittleRoad.WaitFor("TestLoading");
            Play.Frames(frames);
            Fingers.Press(Key.Escape);
            Play.Frames(3);
            Fingers.Press(Key.Escape); // once more changes nothing
            LittleRoad.WaitFor(LittleRoad.Home);
            Assert.Null(SubpackageLoading.SceneAssetBundle);
        }
        // After seven ways that were broken off, an eighth must still reach the game.
        LittleRoad.Leave(byCatalogue);
        LittleRoad.WaitFor("Pond");
        log.HasNoErrors();
    }

    [GameTheory]
    [InlineData("no record", false)]
    [InlineData("no record", true)]
    [InlineData("damaged list", false)]
    [InlineData("no bundle", false)]
    [InlineData("no bundle", true)]
    [InlineData("damaged bundle", false)]
    [InlineData("damaged bundle", true)]
    [InlineData("no scene", false)]
    [InlineData("no scene", true)]
    [InlineData("damaged scene", false)]
    [InlineData("damaged scene", true)]
    [InlineData("damaged scripts", true)]
    public void AGameThatCannotBeHadLeadsHome(string fault, bool byCatalogue)
    {
        LittleRoad.Build(fault);
        // The second round sets out for a game that is already marked as broken, and must end in
        // the same way.
        for (int round = 0; round < 2; round++)
        {
            LittleRoad.Leave(byCatalogue);
            LittleRoad.WaitFor("TestLoading");
            LittleRoad.WaitFor(LittleRoad.Home);
            Assert.Null(SubpackageLoading.SceneAssetBundle);
            Assert.Equal((LittleRoad.Game, true), (Road.TakeFailed(), Road.IsBroken(LittleRoad.Game))); // home plays a show instead
        }
        // The child only sees home again, so the log has to tell what went wrong.
        Assert.NotEmpty(log.Errors);
    }

    /// <summary>The way ends before it has left home, where the next choice works.</summary>
    [GameFact]
    public void ALoadingSceneThatCannotBeReadIsToldAtHome()
    {
        LittleRoad.Build("damaged loading scene");
        LittleRoad.Leave();
        // A fixed time and not WaitFor: home is the active scene from the start, so waiting for it
        // would prove nothing.
        Play.Seconds(1);
        Assert.Equal((LittleRoad.Home, LittleRoad.Game, false), (Scenes.Active.Name, Road.TakeFailed(), Road.IsHeadingHome));
    }

    [GameTheory]
    [InlineData("nothing", "")]
    [InlineData("an empty folder", "")]
    [InlineData(LittleRoad.Game, "damaged scripts")]
    [InlineData(LittleRoad.Game, "failing scripts")]
    public void AProjectThatCannotBeHadLeadsHome(string project, string fault)
    {
        LittleRoad.Build(fault);
        // This way starts with ToProject from First and not with Leave, so the test prepares the
        // scripts and the folder itself.
        new VrelInitializer().Initialize();
        // For "nothing" there is no folder at all, for "an empty folder" one without content.
        // Where the game's folder exists already, CreateDirectory leaves what is in it.
        if (project != "nothing") Directory.CreateDirectory(Folders.Streaming + "/ServerData/Android/" + project);
        Scenes.Load("First");
        LittleRoad.WaitFor("First");
        Road.ToProject(project);
        LittleRoad.WaitFor(LittleRoad.Home);
    }

    /// <summary>The game shows no other way back.</summary>
    [GameTheory]
    [InlineData(""), InlineData("damaged back button")]
    public void TheKeyLeadsHomeFromEveryGame(string fault)
    {
        LittleRoad.Build(fault);
        LittleRoad.Leave();
        LittleRoad.WaitFor("Pond");
        Fingers.Press(Key.Escape);
        LittleRoad.WaitFor(LittleRoad.Home);
    }

    [GameTheory]
    [InlineData("the game's own way back"), InlineData("an emptied hub"), InlineData("a step")]
    public void NothingThatFailsTakesTheWayHome(string fault)
    {
        LittleRoad.Build();
        LittleRoad.Leave(byCatalogue: true);
        LittleRoad.WaitFor("Pond");
        // Each fault hits another part of the way back: the action that the game put in place of
        // the usual one, the listeners of the hub, or a handler that is called on leaving. None
        // may keep the way from ending.
        if (fault == "the game's own way back") PackerAssetBundleLoader.Main.SetReplaceBackAction(static () => throw new InvalidOperationException());
        if (fault == "an emptied hub") NotificationManager<string, string>.Ins.RemoveAllEvent();
        if (fault == "a step") ScriptLibrary.Leaving += static _ => throw new InvalidOperationException();
        PackerAssetBundleLoader.Main.BackToInitScene();
        LittleRoad.WaitFor(LittleRoad.Home);
        Play.Frames(2);
        Assert.False(Road.IsHeadingHome);
    }

    /// <summary>The loading scene stays then, and would lead home by and by.</summary>
    [GameFact]
    public void AGameBesideItsLoadingSceneIsLeftAlone()
    {
        LittleRoad.Build();
        // Short, so that the second that is waited below outlasts it more than three times.
        Patience.Usual = 0.3f;
        SubpackageLoading.isContentCatalogBundle = true;
        Scenes.Load("TestLoading");
        LittleRoad.WaitFor("TestLoading");
        // Additive, so that the loading scene stays beside the game, where a plain load would
        // replace it.
        Scenes.Load(SceneSource.InCode("Pond", static () => { }), SceneMode.Additive);
        Play.Until(static () => Scenes.Find("Pond") is not null, "the game is there");
        long end = Environment.TickCount64 + 1000; // longer than its patience, by the machine's clock
        while (Environment.TickCount64 < end) Play.Frames();
        Assert.Equal((true, false), (Scenes.Find("Pond") is not null, Road.IsHeadingHome));
    }

    [GameTheory]
    [InlineData("no answer")]
    [InlineData("no scene answer")]
    public void AGameThatNeverComesKeepsNobodyWaiting(string fault)
    {
        LittleRoad.Build(fault);
        // Keeps the test short: the way gives up after this time without an answer.
        Patience.Usual = 0.1f;
        for (int round = 0; round < 2; round++)
        {
            LittleRoad.Leave();
            LittleRoad.WaitFor("TestLoading");
            LittleRoad.WaitFor(LittleRoad.Home);
            Assert.False(Road.IsBroken(LittleRoad.Game)); // it may come the next time
        }
        if (fault == "no answer") LittleRoad.Answer();
    }

    /// <summary>One that opens while the way begins, from a game that had stopped its time itself.</summary>
    [GameFact]
    public void AQuestionHoldsTheWayAndNoLonger()
    {
        LittleRoad.Build();
        var host = new SceneObject("Host events").Add<NativePluginEventHandler>();
        // The host must live through the changes of scene, as it is asked to resume in a later
        // one.
        host.Object.Keep();
        LittleRoad.Leave();
        // Time stands still before the pause begins. If resume only brought back what pause had
        // found, time would stay at 0 and the pond would never come.
        Time.Scale = 0;
        host.pause();
        LittleRoad.WaitFor("TestLoading");
        // Much longer than the way needs, so a way that ignored the question would have left the
        // loading scene by now.
        Play.Seconds(3);
        Assert.Equal(("TestLoading", 0f), (Scenes.Active.Name, Time.Scale));
        host.resume();
        LittleRoad.WaitFor("Pond");
    }

    [GameFact]
    public void AChildIsToldThatAGameTakesLong()
    {
        LittleRoad.Build("no answer");
        LittleRoad.Leave();
        LittleRoad.WaitFor("TestLoading");
        Play.Seconds(6.5f);
        // Only the end of the key is compared, as more may stand before it. A slow game is no
        // fault, so the log must stay free of errors.
        Assert.EndsWith("home_wait", LmAudio.Voice.CurrentAudio?.Key);
        log.HasNoErrors();
        LittleRoad.Answer();
    }

    /// <summary>Out of the game, while it is entered, and while it changes its own scene behind a mask.</summary>
    [GameTheory]
    [InlineData(""), InlineData("damaged home"), InlineData("damaged loading scene")]
    public void TheWayHomeWinsOverEverythingElse(string fault)
    {
        LittleRoad.Build(fault);
        foreach (string moment in (string[])["in the game", "another scene", "a mask", "both, later"])
        {
            Scenes.Load(SceneSource.InCode("Pond", static () => new SceneObject("Frog")));
            LittleRoad.WaitFor("Pond");
            // Set again for each moment, and only when the pond is there, so that the faults meet
            // the way home and nothing before it.
            if (fault == "damaged home") LittleRoad.HomeFaults = 2;
            if (moment == "another scene") Scenes.Load("First");
            if (moment == "a mask") SceneTrans.Shrink(static () => Scenes.Load("First"));
            // Ten frames let the mask get under way before home is asked for.
            if (moment == "a mask") Play.Frames(10);
            Road.Home();
            // In the other moments the wish for another scene is older than the way home; here it
            // is newer. It has to lose in both orders.
            if (moment == "both, later")
            {
                Scenes.Load("First");
                // Without autoExpand the mask does not open by itself, so the way home has to
                // clear it away.
                SceneTrans.Shrink(static () => Scenes.Load("First"), autoExpand: false);
            }
            LittleRoad.WaitFor(LittleRoad.Home);
            // A load of First that was only put off would show itself within this second.
            Play.Seconds(1);
            Assert.Equal(LittleRoad.Home, Scenes.Active.Name);
            Assert.Null(SceneObject.First<SceneTrans>());
        }
    }

    [GameFact]
    public void AHomeThatCannotBeReadIsToldAndTriedOn()
    {
        LittleRoad.Build();
        LittleRoad.Leave();
        LittleRoad.WaitFor("Pond");
        LittleRoad.HomeFaults = 4;
        Road.Home();
        LittleRoad.WaitFor(LittleRoad.Home);
        // Four readings fail, but the log tells it once: the tries that follow must not fill it
        // with the same line.
        Assert.Single(log.Errors, static line => line.StartsWith("The next scene can't be loaded", StringComparison.Ordinal));
    }
}
