/*
 * Runs the whole app up to its bedtime and checks when it leads to the bedroom and when back home.
 * StartAtHome hands the app the held calendar, sets bedtime to 20:00 and waits for home, the scene
 * with build index 1; games have a negative index. The calendar starts one minute before bedtime,
 * and the tests move it by hand and then let the game run until the app has noticed. Moved by two
 * minutes it stands at 20:01, and all later hours are counted from there.
 */
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Zorbly.Street;

namespace Play.Tests;

/// <summary>Evenings in the whole app, with the calendar in the test's hand.</summary>
public sealed class BedtimeTests : IDisposable
{
    /// <summary>
    /// A test that expects nothing to happen has to wait at least this long, or the app may not
    /// have looked at the clock yet.
    /// </summary>
    const float askedAfter = 45; // seconds in which the app asks for the time, and the finch says good night

    readonly LogRecorder log = new();
    readonly HeldCalendar calendar = new(new(2026, 3, 3, 19, 59, 0));

    public void Dispose() => log.Dispose();

    /// <summary>The way leads to bed at once, and not within what is played.</summary>
    [GameTheory]
    [InlineData("reef")]
    [InlineData("runner")]
    [InlineData("street")]
    [InlineData("dressing house")]
    [InlineData("story")]
    public void TheFinchSaysGoodNightAfterWhatIsPlayed(string played)
    {
        var home = StartAtHome();
        switch (played)
        {
            case "reef": home.ClickFishEatFish(); break;
            case "runner": home.ClickGalewisp(); break;
            // The dressing house and the story are both reached from the street, so they begin
            // there too.
            default: home.ClickStreet(); break;
        }
        Until(static () => Scenes.Active.BuildIndex < 0, "the game begins");
        if (played == "story")
        {
            Road.To(SceneObject.All<StreetDoor>().Find(static door => door.OpensItself)!.Scene, opensItself: true);
            Until(static () => SceneObject.First<Zorbly.Stories.StoryStage>() is not null, "the story begins");
        }
        if (played == "dressing house")
        {
            Road.ToProject("DressingHouse");
            Until(static () => Scenes.Active.Name == Zorbly.Scripting.ScriptProjects.FirstScene, "the house is there");
        }
        int visits = 0;
        // Counting starts only after home has been left, so any visit is one made on the way to
        // bed.
        Scenes.Loaded += (scene, _) => { if (scene.BuildIndex == 1) visits++; };

        calendar.Now = calendar.Now.AddMinutes(2);
        // In these games the time alone must not end the play; that takes the end of the round or
        // the story, which is reported further down.
        if (played is not ("street" or "dressing house"))
        {
            TimePushManager.Instance!.BedRoomTimeCheck(); // or the runner would wait for a finger, and its clock with it
            Seconds(5);
            Assert.True(Scenes.Active.BuildIndex < 0, "It was cut off");
        }
        switch (played)
        {
            case "street":
                TimePushManager.Instance!.BedRoomTimeCheck();
                // On the street there is no round to wait for, so a finger that stays down is what
                // holds bedtime back. It is kept there for 12 seconds, and lifting it opens the
                // way.
                InputFeed.Touch(0, TouchPhase.Began, new(Screen.Width / 2, 120));
                Seconds(12);
                Assert.True(Scenes.Active.BuildIndex < 0, "It was taken from under the finger");
                InputFeed.Touch(0, TouchPhase.Ended, new(Screen.Width / 2, 120));
                break;
            case "reef": GameEvent.ModuleComplete("a game", static () => { }); break;
            case "runner": SceneObject.First<Lumetto.Zorbly.DataManager>()!.ShowFinalChoosePenal(); break;
            case "story": GameEvent.StoryComplete("a story"); break;
        }
        // The dressing house has had no event at all, so there the app must find out the time by
        // itself.
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "it is bedtime");
        Assert.Equal(0, visits);
        log.HasNoErrors("----", "打开次数"); // games write such notes
    }

    [GameFact]
    public void TheNightEndsInTheMorning()
    {
        calendar.Now = calendar.Now.AddMinutes(2);
        StartAtHome();
        Assert.Null(SceneObject.Find("Land/Sun"));
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "it is bedtime");
        var finch = SceneObject.First<HomeFinch>()!;
        Until(() => !finch.Object.Active, "the finch has gone in");

        // It is now 02:01: a new day, but still night.
        calendar.Now = calendar.Now.AddHours(6);
        Seconds(askedAfter);
        Assert.Equal(SceneName.bedroom, Scenes.Active.Name); // long after midnight

        // At 07:01 the night is over. The five seconds after the arrival show that the child isn't
        // sent straight back to bed.
        calendar.Now = calendar.Now.AddHours(5);
        Until(static () => Scenes.Active.BuildIndex == 1, "the morning leads home");
        Seconds(5);
        Assert.Equal(1, Scenes.Active.BuildIndex);
        log.HasNoErrors();
    }

    [GameFact]
    public void AParentLetsTheChildPlayOnUntilTheNextEvening()
    {
        calendar.Now = calendar.Now.AddMinutes(2);
        StartAtHome();
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "it is bedtime");
        SceneObject.First<GoodNight>()!.PlayOn();
        // The question to the grown-up needs a moment to appear before it can be answered.
        Seconds(1);
        GrownUp.PassGate();
        Until(static () => Scenes.Active.BuildIndex == 1, "the child may play on");
        Assert.NotNull(SceneObject.Find("Land/Sun"));
        // The clock still says 20:01, so only the parent's permission keeps the child at home.
        Seconds(askedAfter);
        Assert.Equal(1, Scenes.Active.BuildIndex);

        calendar.Now = calendar.Now.AddHours(11);
        // At 07:01 the app gets time to look at the clock once by day, before the calendar goes on
        // to 20:01 of the next evening.
        Seconds(askedAfter);
        calendar.Now = calendar.Now.AddHours(13);
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "the next evening counts again");
    }

    MainScene StartAtHome()
    {
        // The calendar has to be in place before the app starts, or its first look would be at the
        // real time.
        Time.Calendar = calendar;
        WholeApp.Start();
        // Bedtime is kept as minutes after midnight: 1200 / 60 = 20:00.
        KeyChainPrefs.SetKeyChain("bedtime", "1200");
        Until(static () => Scenes.Active.BuildIndex == 1, "home is reached");
        Seconds(1);
        return SceneObject.First<MainScene>()!;
    }
}
