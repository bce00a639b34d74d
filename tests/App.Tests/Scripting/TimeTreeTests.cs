/*
 * Drives a tree of VrelTime clocks by hand and records in calls what its timers, loops, checks and
 * coroutines do. The root is in Instructed mode, so its time passes when Tick hands it seconds,
 * and child clocks get their share from there. The test class is made anew for each test, so root,
 * owner and calls start fresh. The expected lists also fix the order of work within one tick.
 */
using Fernhold;

namespace App.Tests.Scripting;

public class TimeTreeTests
{
    readonly VrelTime root = new(null, VrelTime.OperateMode.Instructed);
    readonly SObjectInternal owner = new();
    readonly List<object> calls = [];

    void Tick(float seconds) => root.Operate(VrelTime.OperateType.Update, seconds);

    [GameFact]
    public void AClockRunsAsFastAsItAndThoseAboveItAreSet()
    {
        var twice = root.GetTime(owner);
        twice.TimeScale = 2;
        var still = twice.GetTime(owner);
        still.TimeScale = 0;
        // Two seconds at double speed are one second of the root: after 0.9 this clock stands at
        // 1.8, and 0.1 more makes it due. The clock below runs at 2 × 0 = 0, so not even 0.1
        // seconds pass there.
        twice.AddTimeout(owner, () => calls.Add("twice"), 2);
        still.AddTimeout(owner, () => calls.Add("still"), 0.1f);
        Tick(0.9f);
        Assert.Empty(calls);
        Tick(0.1f);
        Tick(5);
        Assert.Equal(["twice"], calls);
    }

    [GameFact]
    public void AnIntervalCatchesUpWithinLimits()
    {
        var interval = root.AddInterval(owner, count => calls.Add(count), 0.3f);
        Tick(1);
        // One second holds three intervals of 0.3, called in the same tick with their running
        // number; 0.1 is left over.
        Assert.Equal([1, 2, 3], calls);
        interval.Stop();
        interval.Start();
        // Stop and Start drop that remainder, since 0.1 + 0.29 would have been enough, and the
        // count begins at 1 again.
        Tick(0.29f);
        Assert.Equal(3, calls.Count);
        Tick(0.02f);
        Assert.Equal(1, calls[3]);
        interval.Dispose();

        calls.Clear();
        root.AddInterval(owner, () => calls.Add(0), 0.01f);
        Tick(2);
        // Two seconds hold 200 intervals of 0.01, but the tick makes no more than 100 calls.
        Assert.Equal(100, calls.Count);
        Assert.Throws<ArgumentOutOfRangeException>(() => root.AddInterval(owner, () => { }, 0.005f));
    }

    [GameFact]
    public void WhatBelongsToAnOwnerEndsWithIt()
    {
        using var log = new LogRecorder();
        var clock = root.GetTime(owner);
        root.AddFrameLoop(owner, _ => calls.Add("loop"));
        clock.AddFrameLoop(clock, _ => calls.Add("below"));
        clock.GetCoroutineManager().Add(owner, Steps());
        root.AddFrameLoop("a text", _ => calls.Add("never"));
        Assert.Single(log.Errors);
        Tick(0.1f);
        Tick(0.1f);
        // The coroutine is taken in during the first tick and makes its first step in the second,
        // after the loops.
        Assert.Equal(["loop", "below", "loop", "below", "step"], calls);
        // The clock belongs to owner as well, so the loop that has the clock as its owner ends
        // too.
        owner.Dispose();
        Tick(0.1f);
        Assert.Equal(5, calls.Count);

        IEnumerator Steps()
        {
            while (true)
            {
                calls.Add("step");
                yield return null;
            }
        }
    }

    [GameFact]
    public void ACheckSaysWhetherItHappenedInTime()
    {
        bool hasHappened = false;
        root.Check(owner, null, _ => hasHappened, () => calls.Add("done"), () => calls.Add("late"), 1);
        Tick(0.6f);
        hasHappened = true;
        // Now 1.2 seconds have passed and the condition holds, so both callbacks are due.
        Tick(0.6f);
        Tick(1);
        Assert.Equal(["done", "late"], calls); // both in the same tick

        root.Check(owner, null, null, () => calls.Add("at once"), null);
        Tick(0);
        Assert.Equal("at once", calls[2]);

        root.Check(owner, null, static _ => false, null, () => calls.Add("never"), 1);
        for (int i = 0; i < 3; i++) Tick(0.6f);
        Assert.Equal("never", Assert.Single(calls[3..]));
    }

    [GameFact]
    public void WhatFailsStopsNothingElse()
    {
        using var log = new LogRecorder();
        root.AddFrameLoop(owner, static _ => throw new InvalidOperationException());
        root.Check(owner, null, static _ => throw new InvalidOperationException(), null, () => calls.Add("late"), 1);
        var routines = root.GetTime(owner).GetCoroutineManager();
        routines.Add(owner, Steps(Wait.Until(static () => throw new InvalidOperationException())));
        routines.Add(owner, Steps(null));
        for (int i = 0; i < 4; i++) Tick(0.6f);
        // The routine whose wait throws has begun but doesn't go on; the one with the null wait
        // does.
        Assert.Equal(["late", "begun", "begun", "gone on"], calls);

        IEnumerator Steps(object? wait)
        {
            calls.Add("begun");
            yield return wait;
            calls.Add("gone on");
        }
    }

    [GameFact]
    public void RoutinesWaitByTheirClock()
    {
        var clock = root.GetTime(owner);
        clock.TimeScale = 2;
        var operation = new SObjectInternal();
        clock.GetCoroutineManager().Add(owner, Steps());
        Tick(0); // it is taken in
        Tick(0);
        Assert.Equal(["begun"], calls);
        // The wait is 1 second at double speed: 0.8, then 0.9 have passed, and 0.1 more makes 1.1.
        Tick(0.4f);
        Tick(0.05f);
        Assert.Single(calls);
        Tick(0.1f);
        Assert.Equal(["begun", "a second later"], calls);
        Tick(0);
        Assert.Equal(2, calls.Count);
        operation.Dispose();
        Tick(0);
        Assert.Equal("operation over", calls[2]);
        Tick(0);
        Assert.Equal("next frame", calls[3]);
        Tick(9);
        Tick(9);
        Assert.Equal(4, calls.Count);

        IEnumerator Steps()
        {
            calls.Add("begun");
            yield return Wait.Seconds(1);
            calls.Add("a second later");
            yield return Wait.Until(() => operation.Destroyed);
            calls.Add("operation over");
            // A yielded enumerator is just a wait for the next frame; its body isn't entered.
            yield return Others();
            calls.Add("next frame");
            yield return Wait.RealSeconds(0.5f); // by the machine's clock, which stands still here
            calls.Add("never");
        }

        IEnumerator Others()
        {
            calls.Add("isn't run");
            yield break;
        }
    }
}
