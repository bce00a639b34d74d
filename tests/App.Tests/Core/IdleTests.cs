/*
 * Checks that StaticCoroutine tells whole seconds without a touch and starts counting again after
 * one.
 */
using Lumetto.CodingTools;

namespace App.Tests.Core;

public class IdleTests
{
    readonly List<int> seconds = [];

    [GameFact]
    public void EachIdleSecondIsToldOnceAndATouchBeginsAnew()
    {
        int resets = 0;
        var idle = StaticCoroutine.Ins;
        idle.StaticEvent.Listen(seconds.Add);
        idle.ResetEvent.Listen(() => resets++);
        // Two and a half seconds hold two whole ones, so 1 and 2 are told.
        Play.Seconds(2.5f);
        Assert.Equal([1, 2], seconds);

        Fingers.Tap(100, 100);
        Assert.NotEqual(0, resets);
        Play.Seconds(1.5f);
        Assert.Equal([1, 2, 1], seconds);

        resets = 0;
        InputFeed.Touch(0, TouchPhase.Began, new(100, 100));
        // A finger that stays down resets the count in each of the 120 frames, so no second is
        // told.
        Play.Frames(120);
        Assert.Equal(120, resets);
        Assert.Equal(3, seconds.Count);
    }
}
