/*
 * Checks the managers that run actions after a wait, in a loop or in each frame. Actions write to
 * times, which shows when and how often they ran. The wait and loop managers are also expected to
 * be gone once their last action is done.
 */
using Lumetto.CodingTools;

namespace App.Tests.Core;

public class ActionManagerTests
{
    readonly List<float> times = [];

    [GameFact]
    public void AWaitRunsOnceAndTheManagerEndsWithIt()
    {
        using var log = new LogRecorder();
        // The inner wait takes the same name, so the outer one must have given it up before its
        // callback runs. It ends at 1 + 0.5 = 1.5 seconds.
        WaitActionManager.Ins.Add("nap", 1, () => WaitActionManager.Ins.Add("nap", 0.5f, () => times.Add(Time.Now)));
        // With "nap" pending, this one is refused with an error and its -1 never shows up.
        WaitActionManager.Ins.Add("nap", 0, () => times.Add(-1));
        Assert.Single(log.Errors);

        Play.Seconds(1.4f);
        Assert.Empty(times);
        Assert.True(WaitActionManager.HasInstance);
        Play.Seconds(0.2f);
        Assert.Equal(1.5f, Assert.Single(times), 0.05f);
        Assert.False(WaitActionManager.HasInstance);
    }

    [GameFact]
    public void ALoopMayGrowAndEnd()
    {
        // The first wait is 1, the second 3 and the third 3 + 0.5, so the calls come at 1, 4 and
        // 7.5. The third is the last, and the manager's object goes with it.
        LoopActionManager.Ins.Add("tick", 1, () => times.Add(Time.Now), isDoNow: false, interval2: 3, add: 0.5f, times: 3);
        Play.Seconds(20);
        Assert.Equal([1, 4, 7.5f], times.Select(time => MathF.Round(time * 2) / 2));
        Assert.Null(SceneObject.Find("[LoopActionManager]"));
    }

    [GameFact]
    public void ALoopRunsAtOnceAndStandsStillWithTheClock()
    {
        LoopActionManager.Ins.Add("tick", 2, () => times.Add(Time.Now));
        Play.Seconds(1);
        // The loop ran once when it was added. Starting its two seconds anew at 1 moves the next
        // call to 3, so at 2.9 there is still one.
        LoopActionManager.Ins.ResetTime("tick");
        Play.Seconds(1.9f);
        Assert.Single(times);
        Time.Scale = 0;
        Play.Seconds(5);
        Assert.Single(times);
        Time.Scale = 1;
        Play.Seconds(0.2f);
        Assert.Equal(2, times.Count);
    }

    [GameFact]
    public void FrameActionsAreUniqueAndMayRemoveThemselves()
    {
        using var log = new LogRecorder();
        // The lambda names the variable it is stored in, so the variable must be assigned before.
        Action<float> once = null!;
        once = delta =>
        {
            times.Add(delta);
            UpdateActionManager.Ins.Remove(once);
        };
        UpdateActionManager.Ins.Add(once);
        UpdateActionManager.Ins.Add(once);
        Play.Frames(3);
        Assert.Equal([Play.Frame], times);
        Assert.Single(log.Errors, "不允许添加重复Action!!!");
    }

    [GameFact]
    public void OneThatFailsInEveryFrameKeepsNoneOfTheOthersFromTheirTurn()
    {
        using var log = new LogRecorder();
        UpdateActionManager.Ins.Add(times.Add);
        UpdateActionManager.Ins.Add(static _ => throw new InvalidOperationException("on purpose"));
        LoopActionManager.Ins.Add("tick", 0, () => times.Add(Time.Now), isDoNow: false);
        LoopActionManager.Ins.Add("fail", 0, static () => throw new InvalidOperationException("on purpose"), isDoNow: false);
        Play.Frames(3);
        // Three frames with two working actions make six entries, because an interval of 0 runs in
        // each frame.
        Assert.Equal(6, times.Count);
    }
}
