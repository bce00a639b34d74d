using Gofishing;
using Zorbly.Fishing;
using static App.Tests.Games.Fishing.FishingVisit;

namespace App.Tests.Games.Fishing;

public class PondTests
{
    [GameFact]
    public void EachKindOfFishComesOnceBeforeAnyComesAgain()
    {
        var pond = new SceneObject("Pond").Add<ProduceFishs>();
        HashSet<int> drawn = [0];
        for (int round = 0; round < 3; round++)
            Assert.Equal([1, 2, 3, 4, 5, 6, 7], Enumerable.Range(0, 7).Select(_ => pond.RandomNumber(0, 8, drawn, true, 0)).Order());
        Assert.Equal(0, pond.RandomNumber(0, 1, [0], true, 0)); // nothing is left, and it still answers
    }

    static GofishingControl Pond => GofishingControl.Instance;

    [GameFact]
    public void AHastyCastAfterTheFirstFishIsACast()
    {
        Fish(isFirst: true);
        GoOn(static () => FishGameControl.Arrestfish == 1, "the first fish");
        Assert.True(FirstGame.IsOn); // the finch still explains
        Play.Until(static () => Drawfishline.Instance.canLunchbait, "the line is free");
        var water = Camera.Main!.WorldToScreen(new(-1, 0, 1));
        Fingers.Tap(water.X, water.Y);
        Play.Until(static () => Pond.isArrival, "a fish bites", 25);
    }

    [GameFact]
    public void WhoDrumsOnTheBaitStillGetsABite()
    {
        Fish(isFirst: false);
        GoOn(static () => Drawfishline.Instance.haveLine, "a cast");
        Play.Until(static () =>
        {
            // Where the rings are, many times a second.
            if (Pond.RangeEffect!.Active && Camera.Main!.WorldToScreen(Pond.RangeEffect.Transform.Position) is var bait) Fingers.Tap(bait.X, bait.Y);
            return Pond.isArrival;
        }, "a fish bites", 20);
    }

    /// <summary>A fish on the hook that fights alone.</summary>
    static FishMoving Hook()
    {
        Fish(isFirst: false);
        GoOn(static () => Pond.isArrival, "a bite");
        var fish = GofishingControl.targetFish!.Get<FishMoving>()!;
        fish.fishtype = FishType.鲂鱼;
        Play.Until(() => fish.isReaction, "the fight");
        return fish;
    }

    [GameTheory]
    [InlineData("turns")]
    [InlineData("taps")]
    [InlineData("looks on")]
    public void AWhirlpoolTiresIfTheChildHoldsOn(string child)
    {
        var fish = Hook();
        fish.fishtype = FishType.狮子鱼;
        fish.Obstaclemoving();
        Assert.Equal(ObstacleType.空, Pond.obstacletype); // the first fish of a trip has no whirlpool
        FishGameControl.Arrestfish = 1;
        fish.Obstaclemoving();
        Assert.NotEmpty(Pond.whirlPools);
        if (child == "turns") GoOn(static () => FishGameControl.Arrestfish == 2, "it is landed");
        else
        {
            float next = 0;
            Play.Until(() =>
            {
                if (child == "taps" && FishingTurntable.Instance.CanDrag && Time.Now > next)
                {
                    next = Time.Now + 1.2f;
                    Fingers.Tap(FishingTurntable.Instance.rotateTram!);
                }
                return !Pond.isArrival && Drawfishline.Instance.canLunchbait;
            }, "the next cast", 40);
            Assert.Equal(child == "taps" ? 2 : 1, FishGameControl.Arrestfish);
        }
    }

    [GameFact]
    public void WhatAFishBringsAlongCounts()
    {
        var fish = Hook();
        fish.fishtype = FishType.灯笼鱼;
        fish.Awardtime = true;
        fish.Obstaclemoving();
        int seconds = FishingUI.Instance.AllTime;
        GoOn(static () => FishGameControl.Arrestfish == 3, "it is landed with two friends");
        Assert.Equal([FishType.灯笼鱼], FishGameControl.Arrestedfish);
        Play.Until(() => FishingUI.Instance.AllTime == seconds + 20, "more time");
        Assert.Equal(3, FishingUI.Instance.fillImage.Count(static place => place.Active));
    }

    /// <summary>It pulls out of the picture.</summary>
    [GameTheory]
    [InlineData(2.4f, true)]
    [InlineData(2.5f, false)]
    public void AStrongFishIsLostOnlyWhileItPulls(float fought, bool isLost)
    {
        var fish = Hook();
        fish.fishtype = FishType.剑鱼;
        fish.Obstaclemoving();
        fish.reactionCurrent = fought;
        fish.Outofbounds();
        Assert.Equal(isLost, !Pond.isArrival);
    }

    /// <summary>The time runs out while the last fish is on its way out of the water.</summary>
    [GameFact]
    public void AFishThatIsNearlyAshoreStillCounts()
    {
        Fish(isFirst: false);
        FishGameControl.currentFishType = FishingUI.Instance.Totalnumtarget = 1;
        GoOn(static () => Pond.IsLanding, "a fish over the line");
        FishingUI.Instance.currentTime = 1;
        Play.Until(static () => Pond.IsEnding, "the end", 20);
        Assert.Equal(GameResult.成功, FishGameControl.gameresult);
        var water = Camera.Main!.WorldToScreen(new(-1, 0, 1));
        Fingers.Tap(water.X, water.Y);
        Play.Seconds(3);
        Assert.False(Drawfishline.Instance.haveLine); // no cast into the party
    }

    [GameTheory]
    [InlineData(0)]
    [InlineData(2)]
    public void WhenTheSunHasSetTheCustomerGetsWhatThereIs(int caught)
    {
        Fish(isFirst: false);
        FishGameControl.Arrestfish = caught;
        if (caught > 0) FishGameControl.Arrestedfish.AddRange([FishType.小丑鱼, FishType.剑鱼]);
        FishingUI.Instance.currentTime = 2;
        Play.Until(static () => !FishSellControl.isNullOfInstance && FishNpcControl.customer != null, "the shop", 20);
        Assert.Equal((GameResult.失败, FishGameState.售卖), (FishGameControl.gameresult, FishGameControl.currentGamestate));
        int customer = FishNpcControl.currentCustomerIndex;
        // With fewer than three fish, the tub is filled with the first.
        var tub = FishNpcControl.customer!.Get<FishNpcexit>()!.fishpos.Where(static place => place != null && place.ChildCount > 0).Select(static place => place[0].Object.Name).ToArray();
        Assert.Equal(caught > 0 ? 3 : 0, tub.Length);
        Assert.True(tub.Distinct().Count() < 2);
        GoOn(static () => FishGameControl.currentGamestate == FishGameState.顾客进入, "the next customer");
        Assert.Equal((4, (customer + 1) % 3), (FishGameControl.currentFishType, FishNpcControl.currentCustomerIndex));
    }
}
