/*
 * Runs named timers, which tell their listener whole seconds when they end and count on after the
 * app was paused. The list of told seconds starts empty in each test, as the test framework makes
 * a new object for each.
 */
using Lumetto.Zorbly;

namespace App.Tests.Services;

public class TimerTests
{
    readonly List<int> told = [];

    static TimerManage Timers => SceneObject.First<TimerManage>() ?? new SceneObject("Timers").Add<TimerManage>();

    [GameFact]
    public void TimeIsToldInWholeSecondsAndGoesOnAfterAPause()
    {
        Timers.StartAddTime("game", told.Add);
        Play.Seconds(7.4f);
        Game.Pause(true);
        Game.Pause(false);
        Play.Seconds(3);
        Timers.EndTime("game");
        // The pause tells 7 of the 7.4 seconds. The count then goes on to 10.4 and is told as 10,
        // not as 3.
        Assert.Equal([7, 10], told);

        // The next one begins anew, and may begin in the answer of the last.
        Timers.StartAddTime("song", time => Timers.StartAddTime("song", told.Add));
        // These 1.2 seconds belong to the first song. Had the second kept them, it would tell 3 of
        // 3.4 seconds instead of 2.
        Play.Seconds(1.2f);
        Timers.EndTime("song");
        Play.Seconds(2.2f);
        Timers.EndTime("song");
        Assert.Equal([7, 10, 2], told);

        // However long the frames are.
        Timers.StartAddTime("slow", told.Add);
        // These are 101 frames, or 7.07 seconds. A count that dropped the rest at each full second
        // would need 15 frames for each and come only to 6.
        for (int i = 0; i <= 100; i++) Game.Step(0.07f);
        Timers.EndTime("slow");
        Assert.Equal(7, told[^1]);
    }

    [GameFact]
    public void OneThatEndsByItselfIsLeftAloneByPauses()
    {
        Timers.StartAddTime("film", told.Add, autoEndTime: 5);
        Play.Seconds(2);
        Game.Pause(true);
        Game.Pause(false);
        Assert.Empty(told);
        Play.Seconds(4);
        // Six seconds have passed, but the listener hears the 5 that were set.
        Assert.Equal([5], told);
    }

    [GameFact]
    public void OnlyWhatRunsCanEnd()
    {
        using var log = new LogRecorder();
        Timers.EndTime("nothing");
        Assert.Single(log.Errors);
    }
}
