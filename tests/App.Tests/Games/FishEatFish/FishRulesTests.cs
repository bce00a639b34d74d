using System.Numerics;
using static App.Tests.Games.FishEatFish.Reef;

namespace App.Tests.Games.FishEatFish;

public class FishRulesTests
{
    [GameFact]
    public void Beginners_learn_to_catch_and_to_flee_once_for_ever()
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
        Play.Until(() => !Child.isShowTurning, "the fish can flee");
        Touch(Child.Transform.Position + (Child.Transform.Position - danger), 1);
        Play.Until(() => !Manager.isNeedGuide, "the lesson ends when the child has got away");
        Assert.Equal(0, Prefs.GetInt("EatFishFirstGuide", 1));
    }

    [GameFact]
    public void The_bigger_one_eats_and_there_is_one_second_chance()
    {
        Enter();
        Begin();
        Assert.True(Meet(0).isEatCall, "An equal can't be eaten");
        Meet(3);
        Assert.True(Child.isBeEaten);
        Play.Until(() => UI.reviveUI.Object.ActiveInScene, "a second chance is offered");
        Manager.Revive();
        Meet(3);
        Assert.False(Child.isBeEaten, "It isn't safe after its return");
        Play.Until(() => !Child.isInvulnerable, "the safe time is over");
        Touch(Child.Transform.Position, 0.1f); // who is away isn't hurt
        Meet(3);
        Play.Until(() => UI.gameoverUI.Object.ActiveInScene, "the second loss ends the round");
        Assert.False(UI.reviveUI.Object.ActiveInScene);
        Play.Until(() => UI.selectFishUI.selectFishUI.ActiveInScene, "a fish can be chosen again");
    }

    [GameFact]
    public void Golden_time_is_won_with_a_crown_and_a_new_fish_that_stays()
    {
        Enter();
        Begin();
        Manager.AddPoint(Manager.goldenPoint);
        Play.Until(() => Spawner.isInGoldenTime, "everything turns to gold");
        Play.Until(static () => !Child.isShowTurning, "the fish has shown itself");
        Assert.True(Meet(4).isEatCall, "In golden time, even the largest can be eaten");
        Play.Until(() => UI.gameoverUI.Object.ActiveInScene, "the clock runs out");
        Assert.False(Manager.HasFish(2));
        Play.Until(() => Manager.HasFish(2), "the next fish wakes up");
        Assert.Equal(2, Manager.currentFishIndex);
        Assert.Equal("1,1,1,0,0,0,0,0,0,", Prefs.GetText("EatFishOwnedFishKey"));
        Manager.LoadOwnedFish();
        Assert.True(Manager.HasFish(2));
    }

    [GameFact]
    public void A_child_who_is_away_finds_its_fish_unhurt()
    {
        Enter();
        Begin();
        Play.Seconds(6);
        Meet(3);
        Play.Seconds(5);
        Assert.False(Child.isBeEaten);
        Assert.False(UI.dangerEffect.isDangerEffectPlaying);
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
    public void Rounds_become_harder_and_easier_with_the_child(string stars, int group, int index, int nextGroup, int nextIndex)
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
    public void A_damaged_list_of_fish_keeps_what_can_be_read(string stored, string owned)
    {
        Enter();
        Prefs.Set("EatFishOwnedFishKey", stored);
        Manager.LoadOwnedFish();
        Assert.Equal(owned, string.Concat(Enumerable.Range(0, 9).Select(static fish => Manager.HasFish(fish) ? '1' : '0')));
    }
}
