using Lumetto.CodingTools;
using Lumetto.Product;

namespace Play.Tests;

/// <summary>An evening in the whole app, with the clock in the test's hand.</summary>
public class BedtimeTests
{
    [GameFact]
    public void TheFinchSaysGoodNightAfterTheRoundAndNotWithinIt()
    {
        using var log = new LogRecorder();
        var clock = new HeldCalendar(new(2026, 3, 3, 19, 59, 0));
        Time.Calendar = clock;
        WholeApp.Start();
        KeyChainPrefs.SetKeyChain("bedtime", "1200");
        Until(static () => Scenes.Active.BuildIndex == 1, "home is reached");
        var home = SceneObject.First<MainScene>()!;
        Seconds(3);
        home.ClickFishEatFish();
        Until(static () => Scenes.Active.BuildIndex < 0, "the game begins");

        clock.Now = clock.Now.AddMinutes(2);
        Seconds(35);
        Assert.True(TimePushManager._isProtocolSleepping);
        Assert.True(Scenes.Active.BuildIndex < 0, "The round was cut off");
        GameEvent.ModuleComplete("a game", static () => { });
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "it is bedtime");
        var finch = SceneObject.First<HomeFinch>()!;
        Until(() => !finch.Object.Active, "the finch has gone in");

        clock.Now = clock.Now.AddHours(11);
        Until(static () => Scenes.Active.BuildIndex == 1, "the morning leads home");
        Seconds(5);
        Assert.Equal(1, Scenes.Active.BuildIndex);
        Assert.Empty(log.Errors);
    }
}
