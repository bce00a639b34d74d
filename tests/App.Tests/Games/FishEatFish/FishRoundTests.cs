using System.Numerics;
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
    [InlineData("chaser")]
    [InlineData("circler")]
    [InlineData("drifter")]
    public void EverybodyGetsThroughARoundAndHomeAgain(string player)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        var guide = new FishGuide(flees: player != "chaser");
        // Who touches everywhere would play round after round, unless a grown-up says that it's enough.
        bool isEndless = player == "masher";
        var idle = new Dictionary<AIFish, Idler>();
        var round = Round.Play(guide, Player.Named(player), atMost: isEndless ? 100 : 600, () => Step(idle));
        if (isEndless)
        {
            Assert.InRange(round.Successes, 5, 200);
            Assert.True(Round.Play(new WayHome(), Player.Careful, atMost: 30).IsOver, "The child isn't home");
        }
        else Assert.True(round.IsOver, $"After {round.Seconds} s the round still isn't over: {guide}");
        log.HasNoErrors("A step fails"); // one of this assembly's own steps
    }

    /// <summary>What holds in every moment of every round.</summary>
    /// <param name="idle">Since when each fish has been where it is.</param>
    static void Step(Dictionary<AIFish, Idler> idle)
    {
        Play.Frames();
        if (Manager == null) return;
        Assert.Equal(1, Time.Scale);
        const int ofLesson = 1, golden = 80;
        Assert.True(Spawner.activeAIFishList.Count <= (Spawner.isInGoldenTime ? golden : Spawner.maxFishCount0 + ofLesson), "The sea is too full");
        foreach (var mark in SceneObject.All<AlarmUI>())
            Assert.True(!mark.Object.ActiveInScene || mark.holder is { IsBigger: true, Object.ActiveInScene: true }, "A mark warns of nobody, or of a fish that the child's can eat");
        var depths = new HashSet<int>();
        foreach (var thing in Spawner.activeAIFishList)
        {
            var fish = thing.Get<AIFish>()!;
            Assert.True(depths.Add(fish.zTrackIndex), "Two fish swim through each other");
            var place = thing.Transform.Position;
            bool mayRest = fish.isSuspend || fish.isEatCall || fish.currentState is State.Hide or State.Guide;
            if (mayRest || !idle.TryGetValue(fish, out var last) || Vector3.Distance(last.Place, place) > 0.05f) idle[fish] = new(place, Time.Now);
            else Assert.True(Time.Now - last.Since < 3, $"A fish of level {fish.level} stands still, {fish.currentState}");
        }
    }

    readonly record struct Idler(Vector3 Place, float Since);

    [GameFact]
    public void ManyRoundsInARowLeaveNothingBehind()
    {
        Enter();
        var things = new List<int>(); // without fish: there come to be as many of each kind as ever swam at once, and a few marks for them
        for (int round = 0; round < 10; round++)
        {
            Begin();
            Assert.InRange(Manager.currentPoint, 0, 29);
            Manager.AddPoint(30);
            Play.Seconds(5);
            Manager.AddPoint(Manager.goldenPoint);
            Play.Until(static () => UI.gameoverUI.Object.ActiveInScene, "the round is over", 90);
            Play.Until(static () => UI.selectFishUI.selectFishUI.ActiveInScene, "a fish can be chosen");
            Play.Seconds(4);
            things.Add(SceneObject.All<Transform>().Count(static thing => thing.GetInParents<AIFish>(includeInactive: true) == null && thing.Root.Get<ShadowTrigger>() == null));
        }
        Assert.True(things[^1] <= things[4] + 8, string.Join(' ', things));
    }

    /// <summary>Presses the way home until it works: not while a page opens.</summary>
    sealed class WayHome : IGuide
    {
        public int Successes => 0;
        public int News => 0;
        public bool IsOver => Scenes.Active.BuildIndex == 1 && !Scenes.IsChanging;

        public Gesture? Next()
        {
            if (EatFishGameManager.Instance != null) UI.backButton.OnBackButtonClick();
            return null;
        }
    }
}
