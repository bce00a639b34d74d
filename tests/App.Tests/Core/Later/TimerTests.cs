/*
 * Moves simulated time on and checks when TimerSystem runs its callbacks, how often, and when they
 * stop. Each test registers timers, advances the game with Game.Step, Play.Seconds or Play.Frames,
 * and then compares counters or lists that the callbacks captured. Tests that pack several periods
 * into one step set Time.LongestDelta to 2 before a step of 1.7 s.
 */
using Lumetto.Yiro;

namespace App.Tests.Core;

public class TimerTests
{
    [GameFact]
    public void ATimeoutFiresOnceAndItsSignDoesNotMatter()
    {
        int fired = 0, atOnce = 0;
        // The delay of -2 acts as 2 s: nothing has fired at 1.9 s, and one call has come by 4.9 s,
        // where a repeating timer would have made two.
        var timer = TimerSystem.Timeout(-2, () => fired++);
        TimerSystem.Timeout(0, () => atOnce++);
        Play.Seconds(1.9f);
        Assert.Equal((0, 1), (fired, atOnce));
        Play.Seconds(3);
        Assert.Equal((1, 1), (fired, atOnce));
        Assert.True(timer.Completed);
    }

    [GameFact]
    public void AnIntervalCatchesUpAndCarriesTheRest()
    {
        Time.LongestDelta = 2;
        var counts = new List<int>();
        var timer = TimerSystem.Interval(0.5f, counts.Add);
        Game.Step(1.7f);
        // A step of 1.7 s holds three periods of 0.5 s, and each call gets the running count. The
        // 0.2 s left over is 0.4 of a period.
        Assert.Equal([1, 2, 3], counts);
        Assert.Equal(0.4f, timer.Progress, 0.001f);
    }

    [GameFact]
    public void AnIntervalThatResetsItselfStopsCatchingUp()
    {
        Time.LongestDelta = 2;
        int fired = 0;
        SimpleTimer timer = null!;
        // The lambda captures the variable, so it must exist before Interval returns. Reset in the
        // first call drops the two calls that would follow.
        timer = TimerSystem.Interval(0.5f, _ => { fired++; timer.Reset(); });
        Game.Step(1.7f);
        Assert.Equal(1, fired);
    }

    [GameFact]
    public void LoopsFollowFramesAndPhysicsStepsEvenWhileTimeStandsStill()
    {
        int frames = 0, steps = 0;
        TimerSystem.FrameLoop(() => frames++);
        var physics = TimerSystem.FixedFrameLoop(() => steps++);
        // The loop still counts after Stop, as the range below requires; ten steps of 0.04 s make
        // 0.4 s of physics time.
        physics.Stop();
        for (int i = 0; i < 10; i++) Game.Step(0.04f);
        Assert.Equal(10, frames);
        Assert.InRange(steps, 18, 20);

        int before = steps;
        Time.Scale = 0;
        TimerSystem.RemoveTimer(physics);
        Play.Frames(5);
        Assert.Equal((15, before), (frames, steps));
    }

    [GameFact]
    public void TimersEndWithTheirOwner()
    {
        int fired = 0;
        var owner = new SceneObject();
        object plain = new();
        TimerSystem.FrameLoop(() => fired++, owner);
#pragma warning disable CS0618 // owners that aren't engine objects exist in the old form only
        TimerSystem.FrameLoop(plain, () => fired += 10);
        TimerSystem.FrameLoop(plain, () => fired += 10);
#pragma warning restore CS0618
        Play.Frames();
        // One call from the owned loop and two of 10 from the loops on the plain object. Later
        // frames add 20 once the owner is gone, and nothing once the plain object's timers are
        // removed.
        Assert.Equal(21, fired);

        owner.DestroyNow();
        Play.Frames();
        Assert.Equal(41, fired);
        TimerSystem.RemoveTimer(plain);
        Play.Frames();
        Assert.Equal(41, fired);
    }

    [GameFact]
    public void CallbacksMayRemoveOthersAndAddNewOnes()
    {
        var ran = new List<string>();
        var owner = new SceneObject();
        TimerSystem.FrameLoop(() => ran.Add("oldest"));
        TimerSystem.FrameLoop(() => ran.Add("removed"), owner);
        TimerSystem.FrameLoop(() =>
        {
            ran.Add("newest");
            TimerSystem.RemoveTimer(owner);
            // Newer timers run first, so the count is 1 here only if nothing ran before. Removing
            // by owner also stops "removed", which has not had its turn in this pass.
            if (ran.Count == 1) TimerSystem.Timeout(0, () => ran.Add("added"));
        }, owner);
        Play.Frames();
        Assert.Equal(["newest", "oldest"], ran);
        Play.Frames();
        Assert.Equal(["newest", "oldest", "added", "oldest"], ran);
    }

    [GameFact]
    public void AnErrorInACallbackIsLoggedAndTheTimerGoesOn()
    {
        using var log = new LogRecorder();
        var timer = TimerSystem.Interval(0.1f, _ => throw new InvalidOperationException("ouch"));
        Play.Seconds(0.35f);
        Assert.Equal(3, timer.TriggerTimes);
        Assert.Equal(3, log.Errors.Count());
        Assert.Throws<InvalidOperationException>(() => timer.Start(1));
    }
}
