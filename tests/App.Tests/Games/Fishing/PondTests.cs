/*
 * Plays the pond scene through taps and checks casting, biting, fighting, landing and the end of a
 * trip. Most tests walk there with Fish or Hook, then set fields of the fish or static counters by
 * hand to reach a rare case quickly. After that they let frames pass, or let GoOn play as a
 * careful child, and compare the state. Places in the water are given as x and z in the world and
 * become screen points only at the moment of the tap. The catch, the order and the result are
 * static, so they outlive the scene, and some tests depend on that.
 */
using System.Collections;
using Gofishing;
using Zorbly.Fishing;
using static App.Tests.Games.Fishing.FishingVisit;

namespace App.Tests.Games.Fishing;

public class PondTests
{
    [GameFact]
    public void EachKindOfFishComesOnceBeforeAnyComesAgain()
    {
        // The same table serves all three rounds, so the drawing has to start over by itself once
        // 1 to 7 are used up. Zero is entered beforehand and therefore must not turn up.
        var pond = new SceneObject("Pond").Add<ProduceFishs>();
        Hashtable drawn = new() { [0] = null };
        for (int round = 0; round < 3; round++)
            Assert.Equal([1, 2, 3, 4, 5, 6, 7], Enumerable.Range(0, 7).Select(_ => pond.RandomNumber(0, 8, drawn, true, 0)).Order());
        Assert.Equal(0, pond.RandomNumber(0, 1, new() { [0] = null }, true, 0)); // nothing is left, and it still answers
    }

    static GofishingControl Pond => GofishingControl.Instance;

    /// <summary>Where the child sees that place now.</summary>
    static void TapWater(float x, float z)
    {
        // The point is worked out with the camera as it stands now, so the same x and z hit the
        // same water after the view has moved.
        var seen = Camera.Main!.WorldToScreen(new(x, 0, z));
        Fingers.Tap(seen.X, seen.Y);
    }

    [GameFact]
    public void AHastyCastAfterTheFirstFishIsACast()
    {
        // The first game is left on here, unlike in the other tests, because the second cast has
        // to work while its explanations still run.
        Fish(isFirst: true);
        GoOn(static () => FishGameControl.Arrestfish == 1, "the first fish");
        Assert.True(FirstGame.IsOn); // the finch still explains
        Play.Until(static () => Drawfishline.Instance.CanCast, "the line is free");
        TapWater(-3, 1);
        Play.Until(static () => Pond.exclamatoryMark!.Object.Active, "a fish comes", 25);
        // This tap comes while the mark is up. It has to put the mark out at once and still count
        // as a cast, so that a fish bites at the new place.
        TapWater(-1, 3);
        Assert.False(Pond.exclamatoryMark!.Object.Active);
        Play.Until(static () => Pond.isArrival, "a fish bites", 25);
    }

    /// <summary>While the finch is still glad about the last fish.</summary>
    [GameFact]
    public void TwoTapsDuringOneSwingAreOneCast()
    {
        Fish(isFirst: false);
        GoOn(static () => FishGameControl.Arrestfish > 0, "a fish");
        Play.Until(static () => Drawfishline.Instance.CanCast, "the line is free");
        // The second tap follows half a second after the first, at the same place, and must not
        // start another swing.
        for (int tap = 0; tap < 2; tap++)
        {
            TapWater(-3, 1);
            Play.Seconds(0.5f);
        }
        Play.Until(static () => Pond.RangeEffect!.Active, "the bait is in the water");
        for (int frame = 0; frame < 60; frame++)
        {
            Play.Frames();
            Assert.InRange(Drawfishline.Instance.Transform.Position.Z, 0, 5); // and stays there
        }
    }

    /// <summary>A fish on the hook that fights alone.</summary>
    /// <param name="x">Where the child taps the water.</param>
    static FishMoving Hook(float x = -1)
    {
        Fish(isFirst: false);
        // Waiting before the cast lets fish gather, so that the bite comes within the time allowed
        // below.
        Play.Seconds(6); // fish come
        TapWater(x, 1);
        Play.Until(static () => Pond.isArrival, "a bite", 30);
        var fish = GofishingControl.targetFish!.Get<FishMoving>()!;
        // Whatever kind has bitten, the fight begins as this one, so each test starts alike. Tests
        // about another kind change it afterwards.
        fish.fishtype = FishType.鲂鱼;
        Play.Until(() => fish.isReaction, "the fight");
        return fish;
    }

    [GameTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFishThatLeavesThePictureIsGoneUnlessTheBaitCallsIt(bool isCalled)
    {
        Fish(isFirst: false);
        // Only a fish that may already be removed will do; one that still can't be would survive
        // in both cases and prove nothing.
        Play.Until(static () => GofishingControl.Allfishlist.Any(static fish => fish.GetInChildren<FishOutside>()!.CanDestroy), "a fish");
        var fish = GofishingControl.Allfishlist.Find(static fish => fish.GetInChildren<FishOutside>()!.CanDestroy)!;
        // Both cases call the fish to the bait first. The second then sends it back to its own
        // way, so the call is the only difference when the fish is put outside the picture.
        fish.Get<FishMoving>()!.Changedestination(default);
        if (!isCalled) fish.Get<FishMoving>()!.originaldestination(true); // the child has cast elsewhere
        fish.Transform.Position = new(30, 0, 3);
        Play.Frames(3);
        Assert.Equal(isCalled, !fish.IsDestroyed);
    }

    /// <summary>Fish don't swim up to the shore, and the finch doesn't cast onto the meadow.</summary>
    [GameTheory]
    [InlineData(-1, 3, 3f)]
    [InlineData(-1, -2.6f, -0.3f)]
    [InlineData(-1, -8, null)]
    [InlineData(-7, 3, null)]
    public void AllWaterTakesCastsAndNoLand(float x, float z, float? goes)
    {
        Fish(isFirst: false);
        TapWater(x, z);
        // At x -1, z 3 is taken as it is, and z -2.6 is still water but the bait is aimed at -0.3.
        // With z -8, or with x -7, no line may come out at all.
        Assert.Equal(goes is not null, Drawfishline.Instance.haveLine);
        if (goes is { } there) Assert.Equal(there, Drawfishline.Instance.target_z, 0.05f);
    }

    /// <summary>A whirlpool opens on the way to the rod, or beside it.</summary>
    /// <param name="x">Where the child taps.</param>
    [GameTheory]
    [InlineData(-5)]
    [InlineData(-2)]
    [InlineData(0)]
    [InlineData(4)]
    public void WhoWindsWithoutABreakWinsAgainstTheWhirlpool(float x)
    {
        var fish = Hook(x);
        // One fish has to be landed already, because the first of a trip gets no whirlpool.
        FishGameControl.Arrestfish = 1;
        fish.fishtype = FishType.狮子鱼;
        // The order was made for the kind that the fish had before, so it is fetched again for the
        // new one.
        fish.SelffishOrder = Pond.Returnreteation(fish.fishtype);
        fish.Obstaclemoving();
        Assert.NotEmpty(Pond.whirlPools);
        // A lost fish ends the wait too, so a defeat shows up as a wrong count below and not as a
        // round that runs out of time.
        GoOn(() => FishGameControl.Arrestfish == 2 || !Pond.isArrival, "the end of the fight");
        Assert.Equal(2, FishGameControl.Arrestfish);
    }

    /// <summary>What becomes of a fish on the hook, and how soon.</summary>
    /// <param name="happens">Since the fight began.</param>
    [GameTheory]
    [InlineData(FishType.鲂鱼, "the wheel is let go", 0.4f, "fights")]
    [InlineData(FishType.鲂鱼, "the wheel is let go", 0.6f, "swims back")]
    [InlineData(FishType.鲂鱼, "its time is up", 0.1f, "is lost")]
    [InlineData(FishType.狮子鱼, "nothing", 1, "is whirled")]
    [InlineData(FishType.狮子鱼, "another finger taps the held wheel", 0.1f, "is whirled")]
    [InlineData(FishType.狮子鱼, "the wheel is let go", 0.1f, "is lost")]
    [InlineData(FishType.狮子鱼, "its time is up", 0.1f, "is lost")]
    [InlineData(FishType.狮子鱼, "it is far from the whirlpool", 0.1f, "fights")]
    public void WhatFreesAFish(FishType kind, string happens, float seconds, string then)
    {
        // The rows with 0.4 and 0.6 seconds enclose the moment when a fish that is let go turns
        // round: it still fights at the first and swims back at the second. "nothing" matches no
        // case of the switch, so there only time passes.
        var fish = Hook();
        fish.fishtype = kind;
        fish.Obstaclemoving();
        Assert.Equal(ObstacleType.空, Pond.obstacletype); // the first fish of a trip has no whirlpool
        // With one fish landed, the same call may now open a whirlpool, and does so only for 狮子鱼.
        FishGameControl.Arrestfish = 1;
        fish.Obstaclemoving();
        Assert.Equal(kind == FishType.狮子鱼, Pond.whirlPools.Count > 0);
        var wheel = Fingers.PlaceOf(FishingTurntable.Instance.rotateTram!);
        switch (happens)
        {
            // A tap presses and lifts, and the lifting is what lets the wheel go.
            case "the wheel is let go": Fingers.Tap(wheel.X, wheel.Y); break;
            case "another finger taps the held wheel":
                // Finger 0 stays down to the end, so the lifting of finger 1 must not count as
                // letting go.
                InputFeed.Touch(0, TouchPhase.Began, wheel);
                Fingers.Tap(wheel.X, wheel.Y, finger: 1);
                break;
            case "its time is up": fish.reactionCurrent = fish.reactionTime; break;
            case "it is far from the whirlpool":
                // The loop runs over a copy, since the call inside may take a whirlpool out of the
                // list.
                foreach (var whirl in Pond.whirlPools.ToArray())
                {
                    whirl.Transform.Position = fish.Transform.Position + new System.Numerics.Vector3(0, 0, -3.6f);
                    // A pull of 0 lets the fish notice the distance without being drawn nearer to
                    // the rod.
                    fish.HoldbaitMove(0);
                }
                break;
        }
        Play.Seconds(seconds);
        // The order matters: a lost fish is reported as lost even if a whirlpool is still there,
        // and "fights" is left only when nothing else holds.
        string state = !fish.isReaction ? "is lost" : fish.backmove ? "swims back" : Pond.whirlPools.Count > 0 ? "is whirled" : "fights";
        Assert.Equal(then, state);
        Assert.Equal(1, FishGameControl.Arrestfish);
    }

    [GameFact]
    public void TheWheelPullsToWhereTheLineIsToldToBegin()
    {
        var fish = Hook();
        var place = Drawfishline.Instance.origin = new SceneObject("Elsewhere").Transform;
        place.Position = new(-6, 0, 2);
        // Taken before the pull, because the pull moves the fish. With a speed of 0.5 and a pull
        // of 1 it goes half the way: from (-2, 0, 4) to (-4, 0, 3) when the line begins at (-6, 0,
        // 2).
        var half = (fish.Transform.Position + place.Position) / 2;
        fish.HoldSpeed = 0.5f;
        fish.HoldbaitMove(1);
        Assert.True(System.Numerics.Vector3.Distance(half, fish.Transform.Position) < 0.01f);
    }

    /// <summary>Where its way leads under the jetty, or others push it there.</summary>
    [GameFact]
    public void FishStayInTheWater()
    {
        Fish(isFirst: false);
        Play.Seconds(4); // fish come
        Vector3 jetty = new(0, 0, 9);
        int turns = 0;
        for (int frame = 0; frame < 300; frame++)
        {
            // Set again before each frame, so the fish are driven towards z 9 all the time, though
            // they may not get beyond 6.5.
            foreach (var fish in GofishingControl.Allfishlist) fish.Get<GroundAgent>()!.Destination = jetty;
            Play.Frames();
            Assert.All(GofishingControl.Allfishlist, static fish => Assert.InRange(fish.Transform.Position.Z, -3, 6.5f));
            // A destination that differs from the one just set means that the fish was turned
            // round in this frame. The sum runs over all fish and all 300 frames.
            turns += GofishingControl.Allfishlist.Count(fish => fish.Get<GroundAgent>()!.Destination != jetty);
        }
        Assert.InRange(turns, 1, 60); // each costs a search for the way
    }

    /// <summary>While the child still looks for the wheel.</summary>
    [GameFact]
    public void AStrongFishPullsAwayButNotOntoTheMeadow()
    {
        var fish = Hook();
        fish.fishtype = FishType.剑鱼;
        fish.Obstaclemoving();
        Play.Seconds(3);
        // The upper end shows that the fish has pulled away from where it was hooked, the lower
        // one that it has stopped in time.
        Assert.InRange(fish.Transform.Position.Z, -1.5f, -1);
    }

    [GameFact]
    public void WhatAFishBringsAlongCounts()
    {
        var fish = Hook();
        fish.fishtype = FishType.灯笼鱼;
        // Set by hand, so that the extra time doesn't depend on which fish has bitten.
        fish.Awardtime = true;
        fish.Obstaclemoving();
        int seconds = FishingUI.Instance.AllTime;
        // GoOn asks this function again and again whether the round is over, so the check inside
        // follows the fish all the way to the shore.
        GoOn(() =>
        {
            // The planks would cut them in two.
            Assert.DoesNotContain([fish.Object, .. Pond.shoalfish], static each => !each.IsDestroyed && each.Transform[0].Position is { Y: < 0.8f, Z: > 6.95f and < 7.4f });
            return FishGameControl.Arrestfish == 3;
        }, "it is landed with two friends");
        // The friends raise the count to three, but the list of kinds gets a single entry.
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
        // These values lie on both sides of the end of the pull: at 2.4 leaving the picture loses
        // the fish, at 2.5 it stays on the hook.
        fish.reactionCurrent = fought;
        fish.Outofbounds();
        Assert.Equal(isLost, !Pond.isArrival);
    }

    /// <summary>The time runs out while a fish bites.</summary>
    [GameFact]
    public void AFightThatDoesNotComeIsNotHeard()
    {
        Fish(isFirst: false);
        TapWater(-1, 2);
        Play.Until(static () => Pond.isArrival, "a bite", 30);
        // One second is left at the bite, so the round ends before the fight can begin. The frames
        // that follow are there to catch a sound that starts late.
        FishingUI.Instance.currentTime = 1;
        Play.Until(static () => FishingUI.Instance.isGameOver, "the time is up", 2);
        for (int frame = 0; frame < 150; frame++)
        {
            Play.Frames();
            Assert.DoesNotContain(SceneObject.All<AudioSource>(), static sound => sound.IsPlaying && sound.Clip?.Name is Sounds.Fight or Sounds.Struggle);
        }
    }

    /// <summary>The time runs out while the finch lifts the last fish out of the water.</summary>
    [GameFact]
    public void AFishThatIsAshoreStillCounts()
    {
        Fish(isFirst: false);
        // With a target of one, this single fish decides between 成功 and 失败.
        FishGameControl.currentFishType = FishingUI.Instance.Totalnumtarget = 1;
        GoOn(static () => GofishingControl.targetFish is { IsDestroyed: false } fish && fish.Get<FishMoving>()!.IsInReach, "a fish that is pulled ashore");
        // Called while the fish is already in reach, so the landing that follows has to turn the
        // failure into a success.
        Pond.GameOverresult(GameResult.失败); // the time has run out
        Play.Until(static () => FishGameControl.Arrestfish > 0, "the end", 20);
        Assert.Equal(GameResult.成功, FishGameControl.gameresult);
        TapWater(-1, 1);
        Play.Seconds(3);
        Assert.False(Drawfishline.Instance.haveLine); // no cast into the party
    }

    /// <summary>Home from the pond with a fish, and back: the customer still gets it, pays or not, and the next one orders.</summary>
    [GameTheory]
    [InlineData(1, GameResult.成功, true)]
    [InlineData(4, GameResult.失败, false)]
    public void WhatWasCaughtWaitsForTheNextVisit(int ordered, GameResult result, bool isNewStart)
    {
        Fish(isFirst: false);
        // One fish is caught in any case, so an order of 1 is met and an order of 4 is not.
        FishGameControl.currentFishType = ordered;
        GoOn(static () => FishGameControl.Arrestfish > 0, "a fish");
        Fingers.Press(Key.Escape);
        Play.Until(static () => Scenes.Active.BuildIndex == 1 && !Scenes.IsChanging, "home");
        if (isNewStart)
        {
            // Static fields would carry the catch over to the next visit. Emptying them stands for
            // a new start of the app, after which the catch can come only from what was saved.
            FishGameControl.currentGameLevel = FishGameControl.currentFishType = FishGameControl.Arrestfish = FishNpcControl.currentCustomerIndex = 0;
            FishGameControl.Arrestedfish.Clear();
            FishGameControl.gameresult = GameResult.空;
        }
        GoIn();
        Play.Until(static () => FishNpcControl.customer != null, "the customer");
        Assert.Equal((result, ordered, 1), (FishGameControl.gameresult, FishGameControl.currentFishType, FishGameControl.Arrestedfish.Count));
        if (result == GameResult.成功)
        {
            // A known purse makes the sum exact: with 6 coins from this customer the file must say
            // 26. It is read while the coins still lie there, so they have to be saved before
            // anyone collects them.
            Prefs.Set("fishingCoins", 20);
            GoOn(static () => FishSellControl.Instance.goldSum > 0, "the customer pays");
            string coins = $"\"fishingCoins\": {20 + FishSellControl.Instance.Allgold}";
            Assert.Contains(coins, File.ReadAllText(Path.Combine(Folders.Persistent, "prefs.json"))); // whatever happens from here on
        }
        GoOn(static () => FishGameControl.currentGamestate == FishGameState.顾客进入, "the next customer");
        // The old result and catch must be gone by now, or the next order would begin with fish
        // already counted.
        Assert.Equal((GameResult.空, 0), (FishGameControl.gameresult, FishGameControl.Arrestfish));
    }

    [GameTheory]
    [InlineData(0)]
    [InlineData(2)]
    public void WhenTheSunHasSetTheCustomerGetsWhatThereIs(int caught)
    {
        Fish(isFirst: false);
        FishGameControl.Arrestfish = caught;
        // Two different kinds, so that a tub filled with anything but the first would show more
        // than one name.
        if (caught > 0) FishGameControl.Arrestedfish.AddRange([FishType.小丑鱼, FishType.剑鱼]);
        FishingUI.Instance.currentTime = 2;
        Play.Until(static () => !FishSellControl.isNullOfInstance && FishNpcControl.customer != null, "the shop", 20);
        Assert.Equal((GameResult.失败, FishGameState.售卖), (FishGameControl.gameresult, FishGameControl.currentGamestate));
        // Kept now, because the index moves on with the next customer. There are three in turn, so
        // 0 follows 2.
        int customer = FishNpcControl.currentCustomerIndex;
        // With fewer than three fish, the tub is filled with the first.
        var tub = FishNpcControl.customer!.Get<FishNpcexit>()!.fishpos.Where(static place => place != null && place.ChildCount > 0).Select(static place => place[0].Object.Name).ToArray();
        Assert.Equal(caught > 0 ? 3 : 0, tub.Length);
        // Fewer than two names covers both the empty tub and the full one.
        Assert.True(tub.Distinct().Count() < 2);
        GoOn(static () => FishGameControl.currentGamestate == FishGameState.顾客进入, "the next customer");
        Assert.Equal((4, (customer + 1) % 3), (FishGameControl.currentFishType, FishNpcControl.currentCustomerIndex));
    }
}
