using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Zorbly.Street;

namespace Play.Tests;

/// <summary>Evenings in the whole app, with the calendar in the test's hand.</summary>
public sealed class BedtimeTests : IDisposable
{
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
        Scenes.Loaded += (scene, _) => { if (scene.BuildIndex == 1) visits++; };

        calendar.Now = calendar.Now.AddMinutes(2);
        if (played is not ("street" or "dressing house"))
        {
            TimePushManager.Instance!.BedRoomTimeCheck(); // or the runner would wait for a finger, and its clock with it
            Seconds(5);
            Assert.True(Scenes.Active.BuildIndex < 0, "It was cut off");
        }
        switch (played)
        {
            case "reef": GameEvent.ModuleComplete("a game", static () => { }); break;
            case "runner": SceneObject.First<Lumetto.Zorbly.DataManager>()!.ShowFinalChoosePenal(); break;
            case "story": GameEvent.StoryComplete("a story"); break;
        }
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "it is bedtime");
        Assert.Equal(0, visits);
        log.HasNoErrors("----", "打开次数"); // games write such notes
    }

    [GameFact]
    public void TheNightEndsInTheMorning()
    {
        calendar.Now = calendar.Now.AddMinutes(2);
        StartAtHome();
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "it is bedtime");
        var finch = SceneObject.First<HomeFinch>()!;
        Until(() => !finch.Object.Active, "the finch has gone in");

        calendar.Now = calendar.Now.AddHours(11);
        Until(static () => Scenes.Active.BuildIndex == 1, "the morning leads home");
        Seconds(5);
        Assert.Equal(1, Scenes.Active.BuildIndex);
        log.HasNoErrors();
    }

    MainScene StartAtHome()
    {
        Time.Calendar = calendar;
        WholeApp.Start();
        KeyChainPrefs.SetKeyChain("bedtime", "1200");
        Until(static () => Scenes.Active.BuildIndex == 1, "home is reached");
        Seconds(1);
        return SceneObject.First<MainScene>()!;
    }
}
