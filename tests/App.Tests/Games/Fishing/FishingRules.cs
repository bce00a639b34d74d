/*
 * Checks a running fishing game after every frame, whoever plays it. Step is handed to Round.Play
 * as its frame callback, so it has to move the game on itself before it asserts anything. The
 * checks for the pond, the customer, the food and the hand run only while the control they read
 * exists. The guide must be the one that the round plays with, since its news tells whether the
 * game still goes on.
 */
using Gofishing;

namespace App.Tests.Games.Fishing;

/// <summary>What holds in every frame of a round, with any player.</summary>
sealed class FishingRules(FishingGuide guide)
{
    /// <summary>Seconds in which something new happens, whenever it isn't the child's turn.</summary>
    const float patience = 9;
    int news;
    float since;

    public void Step()
    {
        Play.Frames();
        // The clock also starts again while the guide has a gesture to offer, so a slow player
        // never fails here; only waiting for the game counts.
        if (guide.News != news || guide.Next() is not null) (news, since) = (guide.News, Time.RealNow);
        Assert.True(Time.RealNow - since < patience, $"Nothing happens, and there is nothing to do: {guide.Seen}");
        if (!GofishingControl.isNullOfInstance && FishGameControl.currentGamestate == FishGameState.钓鱼) CheckPond(GofishingControl.Instance);
        if (!FishSellControl.isNullOfInstance && FishSellControl.Instance.goldSum > 0) CheckCustomer();
        if (!MakeFoodcontrol.isNullOfInstance) Assert.InRange(MakeFoodcontrol.Instance.selectfood.Count, 0, 3);
        if (!Fishtip.isNullOfInstance && Camera.Main is { } camera) CheckHand(camera);
    }

    /// <summary>It stays until all its coins are taken.</summary>
    static void CheckCustomer() =>
        Assert.False(FishNpcControl.customer?.Get<FishNpcexit>()?.customerAniamtor!.CurrentState().Name is "xiadun" or "zoulu", "the customer leaves its coins behind");

    static void CheckPond(GofishingControl pond)
    {
        bool hasFish = GofishingControl.targetFish is { IsDestroyed: false };
        // While the line is out, a mark may outlast its fish for a moment. Once the pond is
        // ending, no mark may show, fish or not.
        Assert.False(pond.exclamatoryMark!.Object.Active && (pond.IsEnding || !hasFish && Drawfishline.Instance.IsAtRod), "a mark without a fish");
        Assert.False(FishingTurntable.Instance.turntable!.Active && !hasFish, "a wheel without a fish");
        int lit = FishingUI.Instance.fillImage.Count(static place => place.Active);
        // The display may lag behind the catch, but never run ahead of it.
        Assert.InRange(lit, 0, FishGameControl.Arrestfish);
        if (pond.IsEnding) Assert.Equal(GofishingControl.IsComplete ? GameResult.成功 : GameResult.失败, FishGameControl.gameresult);
    }

    /// <summary>A hand that shows something is seen.</summary>
    static void CheckHand(Camera camera)
    {
        foreach (var hand in Fishtip.Instance.Mousetip)
        {
            if (hand is not { ActiveInScene: true }) continue;
            var tip = camera.WorldToScreen(hand.Transform.Position);
            Assert.True(tip.X > 0 && tip.X < Screen.Width && tip.Y > 0 && tip.Y < Screen.Height, $"a hand at {tip} in {FishGameControl.currentGamestate}");
        }
    }
}
