using System.Numerics;
using Lumetto.CodingTools;
using Lumetto.LittleGame.FishEatFish;
using Lumetto.Product;
using static App.Tests.Games.FishEatFish.Reef;

namespace App.Tests.Games.FishEatFish;

public class FishRulesTests
{
    /// <param name="angle">How far from straight away the child flees, in degrees.</param>
    [GameTheory]
    [InlineData(0)]
    [InlineData(55)]
    [InlineData(-55)]
    public void BeginnersLearnToCatchAndToFleeOnceForEver(float angle)
    {
        Enter(isFirstTime: true);
        Manager.StartGame(0, fromSelectFish: false);
        var before = Child.Transform.Position;
        Touch(before + new Vector3(1, 0, 0), 1); // nothing is to be caught yet
        Play.Until(() => UI.guideUI.finishGuideHitPoint != default, "a small fish waits to be caught");
        var prey = UI.guideUI.finishGuideHitPoint;
        Play.Until(() => !Child.isShowTurning, "the fish has shown itself");
        Touch(before - new Vector3(1, 0, 0), 5);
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
        var away = Vector3.Transform(Vector3.Normalize(Child.Transform.Position - danger), Matrix4x4.CreateRotationZ(float.DegreesToRadians(angle)));
        Touch(Child.Transform.Position + away * (UI.guideUI.bigfishGuideMinDistance + 0.02f), 0.1f); // the shortest touch that counts
        Play.Until(() => !Manager.isNeedGuide, "the lesson ends when the child has got away");
        Assert.Equal(0, Prefs.GetInt("EatFishFirstGuide", 1));
    }

    /// <summary>Who eats whom when they touch: levels of the child's fish and of the other one, and the points that it brings; 0 if the child's fish is eaten, -1 if nothing happens.</summary>
    [GameTheory]
    [InlineData(0, 0, "", 5)]
    [InlineData(2, 1, "", 10)]
    [InlineData(2, 2, "", 15)]
    [InlineData(0, 1, "", 0)]
    [InlineData(1, 4, "", 0)]
    [InlineData(1, 4, "golden", 25)]
    [InlineData(1, 2, "invulnerable", -1)]
    [InlineData(1, 2, "suspended", -1)]
    [InlineData(1, 2, "away", 0)]
    [InlineData(1, 0, "won", -1)]
    public void TheSmallerOneIsEaten(int child, int other, string moment, int points)
    {
        Enter();
        Begin();
        Spawner.maxFishCount0 = Spawner.maxFishCount1 = 0; // nobody else comes
        Spawner.goldenCreatInterval = 1000;
        Spawner.UnspawnAllAIFish();
        Play.Seconds(1); // the points of what was eaten on the way are there
        Manager.aiPoint = [1, 2, 3, 4, 5];
        while (Child.level < child)
        {
            Manager.Evolution();
            Play.Until(() => !Child.isInvulnerable && !Spawner.isSuspend, "the fish has grown");
        }
        switch (moment)
        {
            case "golden":
                Manager.AddPoint(Manager.goldenPoint);
                Play.Until(() => Spawner.isInGoldenTime && !Child.isShowTurning, "everything turns to gold");
                break;
            case "invulnerable":
                Manager.playerFish!.Show(Child.size, "", hide: false, playAni: false, turn: false, speed: 1, duration: 1, needEffect: false, playShowVoice: false, maxInvulnerableTime: 9);
                break;
            case "away":
                Play.Seconds(6);
                break;
            case "won":
                Child.canEatFish = false;
                break;
        }
        int before = Manager.currentPoint;
        var fish = Spawner.CreatAIFish(other, Child.Transform.Position, null).Get<AIFish>()!;
        if (moment == "suspended") fish.Suspend(suspendAnimator: false);
        Play.Seconds(0.2f);
        Assert.Equal((points > 0, points == 0), (fish.isEatCall, Child.isBeEaten));
        Play.Seconds(1.5f);
        Assert.Equal(Math.Max(0, points), Manager.currentPoint - before);
    }

    [GameFact]
    public void AnEatenFishHasOneSecondChance()
    {
        Enter();
        Begin();
        Meet(3);
        Assert.True(Child.isBeEaten);
        Play.Until(() => UI.reviveUI.Object.ActiveInScene, "a second chance is offered");
        Fingers.Tap(Screen.Width * 0.2f, Screen.Height * 0.3f);
        Play.Seconds(1);
        Assert.True(UI.reviveUI.Object.ActiveInScene, "A touch beside the button is an answer");
        var button = UI.reviveUI.GetInChildren<ReviveButton>()!;
        var place = button.GetInParents<Canvas>()!.Viewer!.WorldToScreen(button.Transform.Position);
        Fingers.Tap(place.X, place.Y);
        Play.Until(() => !UI.reviveUI.Object.ActiveInScene, "the button brings it back", 1);
        Assert.False(Child.isBeEaten);
        Assert.False(UI.guideUI.finger.Object.ActiveInScene, "The hand still taps where the button was");
        Play.Until(() => !Child.isInvulnerable, "it is in danger again");
        Meet(3);
        Play.Until(() => UI.gameoverUI.Object.ActiveInScene, "the second loss ends the round");
        Assert.False(UI.reviveUI.Object.ActiveInScene);
        Play.Until(() => UI.selectFishUI.selectFishUI.ActiveInScene, "a fish can be chosen again");
    }

    /// <summary>Of everything that may come: which levels do, for a child's fish of this level with so many points.</summary>
    [GameTheory]
    [InlineData(Difficulty.Normal, 0, 10, 0, 0)]
    [InlineData(Difficulty.Normal, 0, 11, 0, 2)]
    [InlineData(Difficulty.Normal, 2, 300, 0, 4)]
    [InlineData(Difficulty.Easy, 2, 150, 0, 3)]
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
        Spawner.UnspawnAllAIFish();
        Manager.Revive();
        Assert.Equal((smallest, level), Drawn()); // the child has just been eaten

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
                Play.Seconds(0.7f);
                if (moment == "party") Play.Until(static () => !Child.canEatFish, "the clock runs out");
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

    [GameFact]
    public void GoldenTimeIsWonWithACrownAndANewFishThatStays()
    {
        Enter();
        Begin();
        Manager.AddPoint(Manager.goldenPoint);
        Play.Until(() => Spawner.isInGoldenTime, "everything turns to gold");
        Play.Until(static () => !Child.isShowTurning, "the fish has shown itself");
        Assert.True(Meet(4).isEatCall, "In golden time, even the largest can be eaten");
        Play.Until(() => !Child.canEatFish, "the clock runs out");
        Assert.Equal("1,1,1,0,0,0,0,0,0,", Prefs.GetText("EatFishOwnedFishKey")); // from now on nothing can take it away
        var place = Child.Transform.Position;
        Touch(new(-place.X, -place.Y, place.Z), 1);
        Assert.True(Vector3.Distance(place, Child.Transform.Position) > 0.5f, "The winner can't swim about");
        var host = new SceneObject("Host").Add<NativePluginEventHandler>();
        host.pause();                                                            // a question comes before the result
        Play.Seconds(10);
        Assert.Equal((0, false), (Time.Scale, UI.gameoverUI.Object.ActiveInScene));
        host.resume();
        Play.Until(() => UI.gameoverUI.crown.ActiveInScene, "the crown is shown");
        Assert.Equal("1,1,1,0,0,0,0,0,0,", Prefs.GetText("EatFishOwnedFishKey"));
        Scenes.Load(EatFishGameManager.SceneName);                               // the child goes home, and comes again
        Play.Frames(2);
        Assert.False(Manager.HasFish(2));
        Fingers.Tap(SceneObject.Find("Cell5")!.Get<Button>()!);                  // still in the joy of the result
        Play.Until(() => Manager.HasFish(2), "the fish wakes up before the child's eyes");
        Assert.Equal(2, Manager.currentFishIndex);
        Play.Until(() => !UI.uIMask.Object.Active, "others can be chosen");
        Manager.currentFishIndex = 0;
        Manager.ToSelectFish();
        Assert.Equal((2, false), (Manager.currentFishIndex, UI.uIMask.Object.Active)); // it is chosen until the next one is won, and needn't wake up again
        Manager.LoadOwnedFish();
        Assert.True(Manager.HasFish(2) && !Manager.needUnlockNewFish);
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
