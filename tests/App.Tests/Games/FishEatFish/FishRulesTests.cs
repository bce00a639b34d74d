using System.Numerics;
using Lumetto.LittleGame.FishEatFish;
using static App.Tests.Games.FishEatFish.Reef;

namespace App.Tests.Games.FishEatFish;

public class FishRulesTests
{
    [GameFact]
    public void BeginnersLearnToCatchAndToFleeOnceForEver()
    {
        Enter(isFirstTime: true);
        Manager.StartGame(0, fromSelectFish: false);
        Play.Until(() => UI.guideUI.finishGuideHitPoint != default, "a small fish waits to be caught");
        var prey = UI.guideUI.finishGuideHitPoint;
        var before = Child.Transform.Position;
        Touch(before - new Vector3(1, 0, 0), 0.5f);
        Assert.True(Vector3.Distance(before, Child.Transform.Position) < 0.01f, "It heeds what the lesson isn't about");
        Touch(prey, 0.2f);
        Play.Until(() => !Manager.isInGuide, "the lesson ends with the catch");
        Assert.True(Manager.currentPoint > 0);
        Assert.NotEmpty(Spawner.activeAIFishList);

        Manager.AddPoint(Manager.currentEvolutionPoint);
        Play.Until(() => UI.guideUI.finishGuideHitPoint != default, "a big fish comes");
        Manager.AddPoint(5);
        Assert.True(Manager.isInGuide, "Points end the lesson about fleeing");
        var danger = UI.guideUI.finishGuideHitPoint;
        Play.Seconds(12);
        Assert.True(Manager.isNeedGuide, "The lesson is over though the child did nothing");
        Touch(Child.Transform.Position + (Child.Transform.Position - danger), 1);
        Play.Until(() => !Manager.isNeedGuide, "the lesson ends when the child has got away");
        Assert.Equal(0, Prefs.GetInt("EatFishFirstGuide", 1));
    }

    [GameFact]
    public void TheBiggerOneEatsAndThereIsOneSecondChance()
    {
        Enter();
        Begin();
        Assert.True(Meet(0).isEatCall, "An equal can't be eaten");
        Assert.True(Meet(3).IsDazed, "The first snap doesn't miss");
        Assert.False(Child.isBeEaten);
        GrowUp();
        BeCaught();
        InputFeed.Touch(0, TouchPhase.Began, new(300, 300)); // held since before the offer
        Play.Until(() => UI.reviveUI.Object.ActiveInScene, "a second chance is offered");
        Play.Until(() => !UI.reviveUI.Object.ActiveInScene, "a held finger means yes", 2);
        InputFeed.Touch(0, TouchPhase.Ended, new(300, 300));
        Assert.False(Child.isBeEaten);
        Meet(3);
        Assert.False(Child.isBeEaten, "It isn't safe after its return");
        BeCaught();
        Play.Until(() => UI.gameoverUI.Object.ActiveInScene, "the second loss ends the round");
        Assert.False(UI.reviveUI.Object.ActiveInScene);
        Play.Until(() => UI.selectFishUI.selectFishUI.ActiveInScene, "a fish can be chosen again");
    }

    static void GrowUp()
    {
        while (Child.level < 2)
        {
            Manager.AddPoint(Manager.currentEvolutionPoint - Manager.currentPoint);
            Play.Seconds(6);
        }
    }

    /// <summary>A child that steers, but never away, is caught in the end.</summary>
    static void BeCaught()
    {
        Spawner.CreatAIFish(3, Child.Transform.Position + new Vector3(1.5f, 0.5f, 0), null);
        Play.Until(() =>
        {
            Touch(Child.Transform.Position, 0.1f);
            return Child.isBeEaten;
        }, "a hunter catches the fish", 120);
    }

    [GameFact]
    public void GoldenTimeIsWonWithACrownAndANewFishThatStays()
    {
        Enter();
        Begin();
        Manager.AddPoint(Manager.goldenPoint);
        Play.Until(() => Spawner.isInGoldenTime, "everything turns to gold");
        Play.Until(static () => !Child.isShowTurning, "the fish has shown itself");
        Assert.True(Meet(4).isEatCall, "In golden time, even the largest can be eaten");
        Play.Until(() => UI.gameoverUI.Object.ActiveInScene, "the clock runs out");
        Play.Until(() => UI.gameoverUI.crown.ActiveInScene, "the crown is shown");
        Assert.Equal("1,1,1,0,0,0,0,0,0,", Prefs.GetText("EatFishOwnedFishKey")); // from now on nothing can take it away
        Scenes.Load(EatFishGameManager.SceneName);                               // the child goes home, and comes again
        Play.Frames(2);
        Assert.False(Manager.HasFish(2));
        Play.Until(() => Manager.HasFish(2), "the fish wakes up before the child's eyes");
        Assert.Equal(2, Manager.currentFishIndex);
        Manager.LoadOwnedFish();
        Assert.True(Manager.HasFish(2) && !Manager.needUnlockNewFish);
    }

    [GameFact]
    public void AChildWhoIsAwayFindsItsFishUnhurt()
    {
        Enter();
        Begin();
        Play.Seconds(6);
        Meet(3);
        int about = Spawner.activeAIFishList.Count;
        Play.Seconds(5);
        Assert.True(Spawner.activeAIFishList.Count <= about, "New ones come though nobody plays");
        Assert.False(Child.isBeEaten);
        Assert.False(UI.dangerEffect.isDangerEffectPlaying);
    }

    [GameFact]
    public void WhoDrumsOnTheSeaDoesNotFindTheWayHomeByChance()
    {
        Enter();
        Begin();
        var way = UI.backButton.GetInParents<Canvas>()!.Viewer!.WorldToScreen(UI.backButton.Transform.Position);
        for (int touch = 0; touch < 6; touch++)
        {
            Fingers.Tap(Screen.Width / 2, Screen.Height / 2);
            Play.Seconds(0.3f);
            Fingers.Tap(way.X, way.Y);
            Play.Seconds(0.3f);
        }
        Assert.NotNull(EatFishGameManager.Instance);
        Play.Seconds(0.8f);
        Fingers.Tap(way.X, way.Y);
        Play.Until(static () => EatFishGameManager.Instance == null, "a touch of its own leads home", 2);
    }

    /// <summary>Stars of the last rounds, the group they were played in, and which group and place come next.</summary>
    [GameTheory]
    [InlineData("3", 1, 0, 1, 1)]
    [InlineData("3,0", 1, 2, 1, 0)]
    [InlineData("0,1", 1, 1, 0, 0)]
    [InlineData("3,2,4", 1, 2, 2, 0)]
    [InlineData("3,3,0,3,3", 1, 1, 2, 0)]
    [InlineData("0,3,0,3,0", 1, 0, 0, 0)]
    [InlineData("2,2,2", 2, 1, 2, 2)]
    [InlineData("what,3", 7, -4, 2, 1)] // a damaged store
    public void RoundsBecomeHarderAndEasierWithTheChild(string stars, int group, int index, int nextGroup, int nextIndex)
    {
        Enter();
        string[] rounds = stars.Split(',');
        Prefs.Set("FishEatFishGameRes", string.Concat(rounds[..^1].Select(static round => round + ",")));
        Prefs.Set("FishEatFishGameDifficultyGroup", group);
        Prefs.Set("FishEatFishGameDifficultyIndex", index);
        Manager.SaveGameRes(int.Parse(rounds[^1]));
        Assert.Equal((nextGroup, nextIndex), (Prefs.GetInt("FishEatFishGameDifficultyGroup"), Prefs.GetInt("FishEatFishGameDifficultyIndex")));
    }

    [GameTheory]
    [InlineData("", "110000000")]
    [InlineData("0,0,0,1,", "110100000")]
    [InlineData("1,1,x,9,1,1,1,1,1,1,1,1,", "110011111")]
    public void ADamagedListOfFishKeepsWhatCanBeRead(string stored, string owned)
    {
        Enter();
        Prefs.Set("EatFishOwnedFishKey", stored);
        Manager.LoadOwnedFish();
        Assert.Equal(owned, string.Concat(Enumerable.Range(0, 9).Select(static fish => Manager.HasFish(fish) ? '1' : '0')));
    }
}
