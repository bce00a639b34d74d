using System.Numerics;
using Lumetto.CodingTools;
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

    /// <summary>Of everything that may come: which levels do, for a child's fish of this level with so many points.</summary>
    [GameTheory]
    [InlineData(Difficulty.Normal, 0, 10, 0, 0)]
    [InlineData(Difficulty.Normal, 0, 11, 0, 2)]
    [InlineData(Difficulty.Normal, 2, 300, 0, 4)]
    [InlineData(Difficulty.Easy, 2, 400, 0, 3)]
    [InlineData(Difficulty.Easy, 2, 1300, 0, 3)] // golden
    [InlineData(Difficulty.Normal, 1, 1400, 0, 4)]
    public void BiggerFishComeWhenAChildCanCopeWithThem(Difficulty difficulty, int level, int points, int smallest, int largest)
    {
        Enter();
        Prefs.Set("FishEatFishGameDifficultyGroup", difficulty == Difficulty.Easy ? 0 : 1);
        Begin();
        Manager.AddPoint(points);
        Spawner.UnspawnAllAIFish();
        Assert.Equal((difficulty, points), (Manager.difficulty, Manager.currentPoint));
        Assert.Equal((smallest, largest), Drawn());
        if (points >= Manager.goldenPoint) return;
        for (int i = 0; i < Spawner.maxBiggerCount; i++) Spawner.CreatAIFish(4, new(50, 0, 0), null);
        Assert.Equal((smallest, level), Drawn()); // enough big ones are about

        (int, int) Drawn()
        {
            var levels = Enumerable.Range(0, 400).Select(_ => Spawner.GetCreatFishLevel(level)).ToArray();
            return (levels.Min(), levels.Max());
        }
    }

    [GameFact]
    public void AGainGrowsTheFishByOneLevelHoweverLargeItIs()
    {
        Enter();
        Begin();
        Manager.AddPoint(Manager.evolutionPoints[1] + 1);
        Assert.Equal(1, Child.level);
        Manager.AddPoint(1);
        Assert.Equal(2, Child.level);
    }

    /// <summary>Whoever has started the game alone chooses no fish, and decides what follows a loss.</summary>
    [GameFact]
    public void AGameThatWasStartedFromOutsideBeginsAtOnceAndTellsOfALoss()
    {
        Lumetto.zorblyV2.GlobalData.IsPush = true;
        var told = new List<string>();
        NotificationManager<string, string, string, Action>.Ins.AddEventListener(GameEvent.MODULE_COMPLETE, (_, _, how, _) => told.Add(how));
        Enter();
        Assert.True(Manager.isGameStart);
        Assert.False(UI.selectFishUI.selectFishUI.ActiveInScene);
        Play.Until(static () => !Child.isShowTurning, "the fish is ready");
        Child.BeEaten(Meet(3));
        Play.Until(() => told.Count > 0, "the loss is told");
        Play.Seconds(2);
        Assert.Equal(["fail"], told);
        Assert.False(UI.reviveUI.Object.ActiveInScene || UI.gameoverUI.Object.ActiveInScene);
    }

    [GameFact]
    public void WhoWinsAtTheEndOfTheReefSwimsBackToBeCheeredInTheMiddleOfIt()
    {
        Enter();
        Begin();
        float end = Manager.cameraController.mapRightUpPoint.Position.X;
        Child.Transform.Position = Manager.cameraController.boundaryRightUpPoint;
        Play.Seconds(2);
        Child.Cheer();
        Play.Seconds(2);
        Assert.InRange(FishTools.ScreenToSea(new(Screen.Width, 0)).X, -end, end + 0.01f);
        Assert.Equal(Screen.Width / 2, Manager.MainCamera!.WorldToScreen(Child.Transform.Position).X, Screen.Width * 0.05f);
    }

    /// <summary>The back key, pressed at any moment, leads home and leaves no error behind.</summary>
    [GameTheory]
    [InlineData("lesson")]
    [InlineData("question")]
    [InlineData("gold")]
    [InlineData("party")]
    [InlineData("result")]
    public void TheWayHomeIsAlwaysOpen(string moment)
    {
        Enter(isFirstTime: moment == "lesson");
        if (moment == "lesson")
        {
            Manager.StartGame(0, fromSelectFish: false);
            Play.Until(static () => UI.guideUI.finishGuideHitPoint != default, "a small fish waits to be caught");
        }
        else Begin();
        switch (moment)
        {
            case "question":
                Child.BeEaten(Meet(3));
                Play.Until(static () => UI.reviveUI.Object.ActiveInScene, "a second chance is offered");
                break;
            case "gold" or "party":
                Manager.AddPoint(Manager.goldenPoint);
                Play.Seconds(moment == "gold" ? 0.7f : 21.5f);
                break;
            case "result":
                Manager.GameOver(isWin: false);
                Play.Seconds(1);
                break;
        }
        using var log = new LogRecorder();
        UI.backButton.OnBackButtonClick();
        Play.Seconds(8); // longer than anything that had been going to happen
        Assert.Null(EatFishGameManager.Instance);
        log.HasNoErrors("scene 1", "can't be loaded: 1"); // home isn't here
    }

    [GameFact]
    public void AChildWhoDoesNothingIsSpokenToEverySevenSeconds()
    {
        Enter();
        Begin();
        Child.canEatFish = false; // nothing else happens
        Touch(Child.Transform.Position, 0.1f);
        Assert.Equal([7, 14, 21], Spoken(24));
        Touch(Child.Transform.Position, 0.1f);
        Assert.Equal([7], Spoken(10));

        static int[] Spoken(int seconds)
        {
            var moments = new List<int>();
            bool was = false;
            for (int frame = 0; frame < seconds * 60; frame++)
            {
                Play.Frames();
                bool now = GameAudio.Voice.IsCurrentAudioValid();
                if (now && !was) moments.Add((int)MathF.Round(frame * Play.Frame));
                was = now;
            }
            return [.. moments];
        }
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
