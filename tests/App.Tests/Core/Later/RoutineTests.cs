/*
 * Checks the toolkit's tasks and single routines and the shared wait objects. Count writes a
 * number before each wait, and OnComplete adds true for a task that ran to its end or false for a
 * stopped one, so told holds the whole course in order.
 */
using Lumetto.CodingTools;
using ToolkitYielders = Lumetto.CodingTools.Yielders; // the app's own has the same name

namespace App.Tests.Core;

public class RoutineTests
{
    readonly List<object> told = [];

    IEnumerator Count(int to, object? wait = null)
    {
        for (int i = 1; i <= to; i++)
        {
            told.Add(i);
            yield return wait;
        }
    }

    [GameFact]
    public void ATaskPausesGoesOnAndTellsThatItCameToItsEnd()
    {
        // The task takes its first step while it is created, so 1 is told although Pause follows
        // at once.
        var task = CoroutineManager.CreateTask(Count(3));
        task.OnComplete(isEnd => told.Add(isEnd));
        task.Pause();
        Play.Frames(5);
        Assert.Equal([1], told);
        task.Unpause();
        Play.Frames(5);
        Assert.Equal([1, 2, 3, true], told);
    }

    [GameFact]
    public void AStoppedTaskTellsItWhenItsWaitIsOver()
    {
        var task = CoroutineManager.CreateTask(Count(3, Wait.Seconds(1)));
        task.OnComplete(isEnd => told.Add(isEnd));
        // Stop doesn't cut the wait short. The task notices it when the second is over, so false
        // comes between 0.9 and 1.1 and no 2 is told.
        task.Stop();
        Play.Seconds(0.9f);
        Assert.Equal([1], told);
        Play.Seconds(0.2f);
        Assert.Equal([1, false], told);
    }

    [GameFact]
    public void TasksEndWithTheirSceneAndSingleRoutinesDoNot()
    {
        Scenes.Build.Add(SceneSource.InCode("next", static () => { }));
        // The scene change ends this task silently: neither "late" nor a completion value is told.
        CoroutineManager.CreateTask(() => told.Add("late"), 0.5f).OnComplete(isEnd => told.Add(isEnd));
        // Three waits of 0.2 end after 0.6 seconds, within the second played in the next scene.
        // Then the routine's object is gone as well.
        MyCoroutine.OnceCoroutine(Count(3, ToolkitYielders.GetWaitForSeconds(0.2f)));
        var shared = ToolkitYielders.GetWaitForSeconds(0.3f);
        Assert.Same(shared, ToolkitYielders.GetWaitForSeconds(0.3f));

        Scenes.Load("next");
        Play.Seconds(1);
        Assert.Equal([1, 2, 3], told);
        Assert.Null(SceneObject.Find("[OnceCoroutine]"));
        // The scene change emptied the store of waits, so the same duration gives a new object.
        Assert.NotSame(shared, ToolkitYielders.GetWaitForSeconds(0.3f));
    }

    [GameFact]
    public void TheAppsWaitsAreSharedByNearlyEqualDurations()
    {
        var half = Yielders.GetWaitForSeconds(0.5f);
        // Durations this close share one wait, so tiny float differences don't fill the store.
        // With Enabled off, a new one is made.
        Assert.Same(half, Yielders.GetWaitForSeconds(0.500001f));
        Yielders.Enabled = false;
        Assert.NotSame(half, Yielders.GetWaitForSeconds(0.5f));
    }
}
