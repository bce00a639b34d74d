/*
 * Checks tasks that can be held, stopped and restarted, and the managers whose lifetime they
 * share. A task is made from a function and its arguments, or from a bare routine, and its state
 * lists what is running in RunningCo. That list must be empty after a normal end, a stop, a
 * restart and a failure alike. Routines and delays write to marks, which shows what ran and in
 * what order.
 */
using static DeLayWantToExtenSion;

namespace App.Tests.Core;

public class TaskTests
{
    readonly List<string> marks = [];

    IEnumerator Steps(string who, float wait)
    {
        marks.Add(who + " begins");
        yield return Wait.Seconds(wait);
        marks.Add(who + " goes on");
    }

    [GameFact]
    public void ATaskIsHeldStoppedAndRestarted()
    {
        // With an empty name the task takes the name of the method.
        var task = CoroutineTask.SetCoroutineTask(Steps, "a", 1f, "", true);
        Assert.Equal(nameof(Steps), task.taskName);
        Assert.Empty(marks); // its first step comes a frame later
        Play.Seconds(0.5f);
        // Pause holds the steps but not the clock of a wait already begun. The second ends during
        // the pause, so two frames after Unpause are enough to finish.
        task.Pause();
        Play.Seconds(1);
        Assert.Equal(["a begins"], marks); // the wait is over, the next step is held
        task.Unpause();
        Play.Frames(2);
        Assert.Equal(["a begins", "a goes on"], marks);
        Assert.False(task.Running);
        Assert.Empty(task.GeTaskState().Singleton.RunningCo!);

        // A routine that has ended can't be rewound, so the restart needs a new one from Steps,
        // and "a begins" is marked again.
        task.Start(true);
        Play.Seconds(0.5f);
        task.Stop();
        Play.Seconds(1);
        Assert.Equal(["a begins", "a goes on", "a begins"], marks);
        Assert.Empty(task.GeTaskState().Singleton.RunningCo!);
    }

    [GameFact]
    public void ARestartInTheMiddleOfAWaitDrivesTheRoutineOnce()
    {
        var task = CoroutineTask.SetCoroutineTask(Steps, "a", 1f, "", true);
        Play.Seconds(0.5f);
        // The first wait would end at 1.0 and the new one ends at 1.5. At 1.4 nothing may have
        // gone on, or the old wait would still be driving the task.
        task.Start(true);
        Play.Seconds(0.9f); // the first start's wait ends here
        Assert.Equal(["a begins", "a begins"], marks);
        Play.Seconds(1);
        Assert.Equal(["a begins", "a begins", "a goes on"], marks);
        Assert.Empty(task.GeTaskState().Singleton.RunningCo!);
    }

    [GameFact]
    public void ATaskWhoseInnerRoutineFailsIsOver()
    {
        using var log = new LogRecorder();
        // The failure happens one level down and a frame later. It must end the outer task too, or
        // Running would stay true for good.
        IEnumerator Outer() { yield return Inner(); }
        static IEnumerator Inner()
        {
            yield return null;
            throw new InvalidOperationException("on purpose");
        }
        var task = CoroutineTask.SetCoroutineTask(Outer, "", true);
        Play.Frames(4);
        Assert.Single(log.Errors);
        Assert.False(task.Running);
        Assert.Empty(task.GeTaskState().Singleton.RunningCo!);
    }

    [GameFact]
    public void AManagerRunsBareRoutinesToo()
    {
        // CreateTask gets a routine that already exists and does not run it before Start is
        // called.
        var state = CrossSceneCorotineManage.Ins.CreateTask(Steps("a", 0));
        state.Start(false);
        Play.Frames(4);
        Assert.Equal(["a begins", "a goes on"], marks);
        Assert.False(state.Running);
    }

    [GameFact]
    public void TasksLiveAsLongAsTheirManagers()
    {
        using var log = new LogRecorder();
        Scenes.Build.Add(SceneSource.InCode("Next", () => { }));
        InvokeWaitForSeconds(1, () => marks.Add("shared"));
        var single = SingleInvokeWaitForSeconds(1, () => marks.Add("scene's"));
        DontDestoryInvokeWaitForSeconds(1, () => marks.Add("kept"));
        // The manager of this delay survives the scene change, but the delay is tied to the scene
        // and ends with it.
        DontDestoryInvokeWaitForSeconds(1, () => marks.Add("kept, of this scene")).AddActiveSceneLife();
        var thing = new SceneObject();
        // Kept through the scene change, so only the Destroy about 1.5 seconds later can end the
        // delay of two seconds.
        thing.Keep();
        DontDestoryInvokeWaitForSeconds(2, () => marks.Add("of an object")).AddBehaviourLife(thing);
        // An owner that was never active doesn't let its delay run, though half a second passes
        // long before the end.
        DontDestoryInvokeWaitForSeconds(0.5f, () => marks.Add("of one never shown")).AddBehaviourLife(new SceneObject { Active = false });
        Play.Frames(5);
        Scenes.Load("Next");
        Play.Seconds(1.5f);
        thing.Destroy();
        Play.Seconds(1);
        Assert.Equal(["kept"], marks);

        single.Start(true); // its manager is gone
        Assert.False(single.Running);
        // A new manager is made for the new scene, so single delays work again after the old one
        // is gone.
        SingleInvokeWaitForSeconds(0, () => marks.Add("new"));
        Play.Frames(4);
        Assert.Equal(["kept", "new"], marks);
    }

    [GameFact]
    public void DelaysFollowTheirClocks()
    {
        Time.Scale = 0.5f;
        InvokeWaitForSeconds(1, () => marks.Add("game"));
        InvokeWaitForRealtimeSeconds(1, () => marks.Add("real"));
        int early = 0, late = 0;
        InvokeRepeating(() => early++, 1, false);
        InvokeRepeating(() => late++, 1, true);
        // At half speed 1.1 real seconds are 0.55 of game time, so only the real delay is over.
        // After 2.1 the game's clock stands at 1.05 and its delay ends too. At both points early
        // is one call ahead of late.
        Play.Seconds(1.1f);
        Assert.Equal(["real"], marks);
        Assert.Equal((1, 0), (early, late));
        Play.Seconds(1);
        Assert.Equal(["real", "game"], marks);
        Assert.Equal((2, 1), (early, late));
    }
}
