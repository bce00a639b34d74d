/*
 * Checks the delayed and repeated calls that a component can start, in the app's own extension and
 * in the one for small games, and how copies of objects are placed. Someone makes the component
 * that owns the waits. Callbacks write to a list or counter while Play moves the frames, so each
 * test can look just before and just after a call is due.
 */
using Lumetto;
using SmallGames = Lumetto.Zorbly.X_SYS.X_BehaviourExtension;

namespace App.Tests.Core;

public class DelayedCallTests
{
    class Owner : Component;

    static Owner Someone() => new SceneObject().Add<Owner>();

    [GameTheory]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(0, 0)]
    [InlineData(-1, 5)] // until it is stopped
    public void RepeatsCount(int count, int expected)
    {
        int calls = 0;
        // The first call comes after a full interval, not at once. In 5.5 seconds five intervals
        // end, so a count of -1 gives 5 calls before Stop, and 0 gives none.
        var routine = Someone().InvokeRepeatingWaitForSeconds(() => calls++, 1, count)!;
        Play.Seconds(0.9f);
        Assert.Equal(0, calls);
        Play.Seconds(4.6f);
        routine.Stop();
        Play.Seconds(3);
        Assert.Equal(expected, calls);
    }

    [GameFact]
    public void ADelayFollowsGameTimeAndEndsWithItsObject()
    {
        var owner = Someone();
        var done = new List<string>();
        Time.Scale = 0;
        owner.InvokeWaitForSeconds(() => done.Add("frozen"), 1);
        Play.Seconds(5);
        Assert.Empty(done);
        Time.Scale = 1;
        Play.Seconds(1.1f);
        Assert.Equal(["frozen"], done);

        owner.InvokeWaitForSeconds(() => done.Add("never"), 1);
        // Switching the object off ends the wait for good. Switching it on again doesn't resume
        // it.
        owner.Object.Active = false;
        owner.Object.Active = true;
        Play.Seconds(2);
        Assert.Equal(["frozen"], done);
    }

    [GameFact]
    public void NothingRunsInsideTheCall()
    {
        var owner = Someone();
        var done = new List<string>();
        // An empty enumerator ends in its first step, so this routine is over before anyone waits
        // for it. Waiting for it must still lead to the callback, which receives the same routine.
        var over = owner.StartRoutine(Array.Empty<int>().GetEnumerator());
        Assert.True(over.IsOver);
        owner.InvokeWaitForYieldInstruction<Routine>(waited => done.Add(ReferenceEquals(waited, over) ? "over" : "wrong"), over);
        owner.InvokeWaitForSeconds(() => done.Add("at once"), 0);
        owner.InvokeWaitForEndOfFrame(() => done.Add("end of frame"));
        owner.InvokeWaitForFixedUpdate(() => done.Add("physics"));
        // Even the wait of zero seconds needs a frame, so a caller can finish its own work before
        // any callback runs.
        Assert.Empty(done);
        Play.Frames(2);
        // Sorted, because the order of the four within the frames is not part of the check.
        Assert.Equal(["at once", "end of frame", "over", "physics"], done.Order());
    }

    /// <summary>In small games. Only what waits by the real clock comes though its object is gone.</summary>
    [GameFact]
    public void AllThatAComponentWaitsForIsCalledOffAtOnce()
    {
        var owner = Someone();
        var done = new List<string>();
        SmallGames.X_WaitForSomething(owner, 0.5f, done.Add, "once", 0, null);
        // With -1 it repeats until cancelled: calls at 1 and 2, after "once" at 0.5.
        SmallGames.InvokeRepeatingWaitForSeconds(owner, () => done.Add("again"), 1, -1);
        Play.Seconds(2.5f);
        SmallGames.CancleInvokeAllWait(owner);
        Play.Seconds(2);
        Assert.Equal(["once", "again", "again"], done);

        // This call doesn't hang on the component, so it still arrives as the fourth entry after
        // the object is destroyed.
        SmallGames.Invoke(owner, () => done.Add("by the clock"), 0);
        owner.Object.DestroyNow();
        Play.Until(() => done.Count == 4, "the last call");
    }

    [GameFact]
    public void ACopyIsPlacedUnderItsParentOnly()
    {
        var owner = Someone();
        var template = new SceneObject("ball") { Transform = { LocalPosition = new(1, 2, 3), LocalScale = new(2, 2, 2) } };
        var parent = new SceneObject("box") { Layer = 5, Transform = { LocalPosition = new(10, 0, 0) } };

        // The position is local to the parent, so (0, 1, 0) under (10, 0, 0) lands at (10, 1, 0).
        // Scale becomes one and the layer becomes the parent's 5.
        var inside = owner.InstantiateAndSetParent(template, parent.Transform, new(0, 1, 0), resetRotationAndScale: true, setSameLayer: true);
        Assert.Equal((new Vector3(10, 1, 0), Vector3.One, 5), (inside.Transform.Position, inside.Transform.LocalScale, inside.Layer));

        // Without a parent the position and both flags have no effect: the copy keeps the
        // template's place, scale and layer.
        var free = owner.InstantiateAndSetParent(template, null, new(0, 1, 0), resetRotationAndScale: true, setSameLayer: true);
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(2, 2, 2), 0), (free.Transform.Position, free.Transform.LocalScale, free.Layer));
    }
}
