using Lumetto.LittleGame.FishEatFish;
using static App.Tests.Games.FishEatFish.Reef;

namespace App.Tests.Games.FishEatFish;

/// <summary>Test players play the packed game from home to home.</summary>
public class FishRoundTests
{
    [GameTheory]
    [InlineData("careful")]
    [InlineData("clumsy")]
    [InlineData("masher")]
    [InlineData("away")]
    public void Everybody_gets_through_a_round_and_home_again(string player)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        Chance.Seed = 5;
        var guide = new FishGuide();
        var round = Round.Play(guide, Player.Named(player), frame: () =>
        {
            // Who touches everywhere would play round after round, unless a grown-up says that it's enough.
            bool isEnough = player == "masher" && guide.Stars >= 0 && EatFishGameManager.Instance != null && UI.selectFishUI.selectFishUI.ActiveInScene;
            InputFeed.TurnKey(Key.Escape, isEnough);
            Play.Frames();
        });
        Assert.True(round.IsOver, $"After {round.Seconds} s the round still isn't over: {guide}");
        Assert.DoesNotContain(log.Errors, static line => !line.Contains("A step fails")); // one of this assembly's own steps
    }

    [GameFact]
    public void Many_rounds_in_a_row_leave_nothing_behind()
    {
        Enter();
        var things = new List<int>(); // without fish: there come to be as many of each kind as ever swam at once, and a few marks for them
        for (int round = 0; round < 10; round++)
        {
            Begin();
            Manager.AddPoint(30);
            Play.Seconds(5);
            Manager.AddPoint(Manager.goldenPoint);
            Play.Until(static () => UI.gameoverUI.Object.ActiveInScene, "the round is over");
            Play.Until(static () => UI.selectFishUI.selectFishUI.ActiveInScene, "a fish can be chosen");
            Play.Seconds(4);
            things.Add(SceneObject.All<Transform>().Count(static thing => thing.GetInParents<AIFish>(includeInactive: true) == null && thing.Root.Get<ShadowTrigger>() == null));
        }
        Assert.True(things[^1] <= things[4] + 8, string.Join(' ', things));
    }
}
