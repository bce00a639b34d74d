/*
 * Checks the app's countdowns, timers and random pools. TimeManage runs named countdowns as frames
 * pass, DvekTimer moves only when Run is given a time step, and BehaviourTimer drives such a timer
 * from a component and can freeze it. RandomPool draws values without repeating one before the
 * others had their turn. Reminders are counted or listed, so a call too many shows as clearly as a
 * missing one.
 */
using Lumetto.zorblyV2;

namespace App.Tests.Core;

public class AppTimerTests
{
    [GameFact]
    public void CountdownsEndByThemselvesOneByOne()
    {
        var ended = new List<string>();
        new SceneObject().Add<TimeManage>();
        var manager = TimeManage.Instance!;
        manager.AddTimeItem(2, "twin", () => ended.Add("slow"));
        // AddTimeItem allows a second countdown of the same name, and both run on their own.
        // AddTimeItemIsHave below adds nothing, because the name is taken.
        manager.AddTimeItem(1, "twin", () => ended.Add("quick"));
        manager.AddTimeItemIsHave(1, "twin", () => ended.Add("never"));
        Play.Seconds(0.9f);
        Assert.Empty(ended);
        Play.Seconds(0.5f);
        Assert.Equal(["quick"], ended);
        Assert.True(manager.IsHaveTimeItem("twin")); // the slow one goes on
        Play.Seconds(1.5f);
        Assert.Equal(["quick", "slow"], ended);
        Assert.True(manager.HaveIsStopTimeItemForName("twin"));
        Assert.Null(SceneObject.Find("twin"));

        // Without a name the countdown is called TimeItem0. Once it is stopped the next unnamed
        // one gets that name again.
        manager.AddTimeItem(1, "", () => ended.Add("never"));
        manager.StopTimeItemForName("TimeItem0", isDirectFinish: false);
        manager.AddTimeItem(1, "", () => ended.Add("early"));
        // isDirectFinish decides whether the callback of a stopped countdown still runs: "never"
        // was dropped, "early" is called once.
        manager.StopTimeItemForName("TimeItem0", isDirectFinish: true);
        Play.Seconds(2);
        Assert.Equal(["quick", "slow", "early"], ended);
    }

    [GameFact]
    public void ACountdownMayStopItselfOnceMoreAndBeginAnother()
    {
        new SceneObject().Add<TimeManage>();
        var manager = TimeManage.Instance!;
        int ended = 0;
        manager.AddTimeItem(0.2f, "bell", () =>
        {
            ended++;
            // The countdown is already finishing, so this must not call its callback again. It
            // must leave the name free, or the next line would add nothing. One call and the new
            // countdown's ten make 11.
            manager.StopTimeItemForName("bell", isDirectFinish: true);
            manager.AddTimeItemIsHave(0.2f, "bell", () => ended += 10);
        });
        Play.Seconds(1);
        Assert.Equal(11, ended);
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void AReminderMayStartItsTimerAgainOrFail(bool fails, int expected)
    {
        int reminders = 0;
        var timer = new DvekTimer();
        timer.Init(1, () =>
        {
            if (++reminders == 3) return;
            if (fails) throw new InvalidOperationException("on purpose");
            // Each round takes two runs, 0.6 and 1.2. A restart from within the reminder must
            // outlast the end of the round that called it, so reminders come in runs 2, 4 and 6,
            // and the third doesn't restart.
            timer.ReStart();
        });
        timer.Start();
        // Record.Exception keeps a failing reminder from ending the loop. The timer must have
        // stopped before it called the reminder, or later runs would call it again.
        for (int i = 0; i < 10; i++) Record.Exception(() => timer.Run(0.6f));
        Assert.Equal(expected, reminders);
    }

    [Fact]
    public void ATimerReportsProgressAndStopsPastItsTarget()
    {
        var reports = new List<float>();
        int reminders = 0;
        var timer = new DvekTimer();
        timer.Init(1, () => reminders++);
        timer.SetProgressCallback(reports.Add);
        timer.Run(5); // not started
        timer.Start();
        for (int i = 0; i < 5; i++) timer.Run(0.5f);
        Assert.Equal([0.5f, 1, 1.5f], reports); // reaching the target exactly isn't passing it
        Assert.Equal((1, false, 0f), (reminders, timer.IsTimerWorking, timer.Timer));
        // UnPause doesn't bring a finished timer back to work; that takes a start.
        timer.UnPause();
        Assert.False(timer.IsTimerWorking);
    }

    [GameFact]
    public void AFrozenTimerMakesUpForRealTimeOnce()
    {
        int reminders = 0;
        var owner = new SceneObject().Add<BehaviourTimer>();
        owner.InitTimer(5, () => reminders++, loop: true);
        owner.timer!.Start();
        owner.FreezeTimer();
        Play.Seconds(11);
        Assert.Equal(0, reminders);
        // The eleven frozen seconds count as one step. They pass the target of 5 once, not twice,
        // and the surplus is dropped, so after one more second the timer stands near 1.
        owner.UnFreezeTimer();
        Play.Seconds(1);
        Assert.Equal(1, reminders);
        Assert.InRange(owner.timer.Timer, 0.9f, 1.1f);
    }

    /// <summary>
    /// A clock moved by hand. Timestamps are counted in units of TimestampFrequency, so Seconds has
    /// to be multiplied by it to be read as seconds.
    /// </summary>
    sealed class Hand : TimeProvider
    {
        public long Seconds;
        public override long GetTimestamp() => Seconds * TimestampFrequency;
    }

    [GameFact]
    public void AFrozenTimerMakesUpForTheTimeWithoutFramesToo()
    {
        var clock = new Hand();
        Time.Calendar = clock;
        int reminders = 0;
        var owner = new SceneObject().Add<BehaviourTimer>();
        owner.InitTimer(5, () => reminders++);
        owner.timer!.Start();
        owner.FreezeTimer();
        clock.Seconds = 60;
        // No frame has run since the freeze, so the time made up comes from the clock alone, and
        // the reminder is called inside this call.
        owner.UnFreezeTimer();
        Assert.Equal(1, reminders);
    }

    [GameFact]
    public void APoolOfNumbersMayBeginWithZero()
    {
        var pool = new RandomPool<int>();
        pool.InitPool([0]);
        // Zero is the default of int but still a value to draw. The nullable pool below, given 0
        // as second argument, has nothing to draw and returns null.
        Assert.Equal(1, Enumerable.Range(0, 1).Count(_ => pool.GetRandom((_, _) => true) == 0));
        var zeros = new RandomPool<int?>();
        zeros.InitPool([0], 0);
        Assert.Null(zeros.GetRandom((_, _) => true));
    }

    [GameFact]
    public void APoolDrawsEverythingOnceInEachCycle()
    {
        var pool = new RandomPool<string>();
        pool.InitPool(["a", "b", "c"]);
        for (int cycle = 0; cycle < 5; cycle++)
            Assert.Equal(["a", "b", "c"], Enumerable.Range(0, 3).Select(_ => pool.GetRandom()).Order());
        string? last = null;
        // Arguments are evaluated from left to right, so the first is the previous draw and the
        // second stores the new one. Limited to two values, the pool must alternate between them.
        for (int i = 0; i < 50; i++) Assert.NotEqual(last, last = pool.GetRandom(["a", "b"]));
        Assert.Null(pool.GetRandom(["d"]));
    }
}
