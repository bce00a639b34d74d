/*
 * Checks when routines go on, what they wait for and how they end. Runner's routines note a name
 * and the rounded game time in Marks, and the tests play some time and compare the whole list, so
 * a missing, early or extra step shows up as well.
 */
namespace Engine.Tests.Frame;

public class RoutineTests
{
    class Runner : Component
    {
        public readonly List<(string Who, float When)> Marks = [];

        public IEnumerator Waiting(string who, object wait, int times)
        {
            for (int i = 0; i < times; i++)
            {
                yield return wait;
                Marks.Add((who, MathF.Round(Time.Now, 1)));
            }
        }

        public IEnumerator Outer()
        {
            yield return Waiting("inner", Wait.Seconds(1), 1);
            yield return StartRoutine(Waiting("other", Wait.Seconds(1), 1));
            Marks.Add(("outer", MathF.Round(Time.Now, 1)));
        }

        /// <summary>
        /// Calls end from inside the running routine, so the routine is stopped while its own code
        /// is still on the stack. It must run on to the next yield, never reach "too far", and
        /// still go through the finally block once.
        /// </summary>
        public IEnumerator Ending(Action end)
        {
            try
            {
                yield return null;
                end();
                yield return null;
                Marks.Add(("too far", 0));
            }
            finally { Marks.Add(("cleaned up", 0)); }
        }

        public IEnumerator Failing() { yield return null; throw new InvalidOperationException("on purpose"); }
    }

    [GameFact]
    public void RoutinesThatShareAWaitKeepTheirOwnDeadlines()
    {
        var runner = new SceneObject().Add<Runner>();
        var shared = Wait.Seconds(1);
        runner.StartRoutine(runner.Waiting("a", shared, 2));
        Play.Seconds(0.5f);
        runner.StartRoutine(runner.Waiting("b", shared, 1));
        // Now 2.5 seconds have passed in all: a was due at 1 and again at 2, while b began at 0.5
        // and was due at 1.5.
        Play.Seconds(2);
        Assert.Equal([("a", 1), ("b", 1.5f), ("a", 2)], runner.Marks);
    }

    [GameFact]
    public void ARoutineWaitsForOthersAndForFrozenTime()
    {
        var runner = new SceneObject().Add<Runner>();
        var outer = runner.StartRoutine(runner.Outer());
        runner.StartRoutine(runner.Waiting("real", Wait.RealSeconds(1), 1));
        // With the scale at 0, Time.Now stays at 0, so the real wait ends with the mark 0 and the
        // scaled ones don't move. Afterwards inner takes until 1, other starts only then and takes
        // until 2, and outer goes on at once.
        Time.Scale = 0;
        Play.Seconds(3);
        Assert.Equal([("real", 0)], runner.Marks);
        Time.Scale = 1;
        Play.Seconds(2.5f);
        Assert.Equal([("real", 0), ("inner", 1), ("other", 2), ("outer", 2)], runner.Marks);
        Assert.True(outer.IsOver);
    }

    [GameFact]
    public void ARoutineCleansUpHoweverItEnds()
    {
        var runner = new SceneObject().Add<Runner>();
        // DestroyNow has to come last, as the rounds share one runner; the round before it leaves
        // the object inactive, which is why each begins by switching it on.
        foreach (var end in new Action[] { runner.StopAllRoutines, () => runner.StopRoutine("Ending"), () => runner.Object.Active = false, runner.Object.DestroyNow })
        {
            runner.Object.Active = true;
            runner.Marks.Clear();
            runner.StartRoutine(runner.Ending(end));
            Play.Frames(3);
            Assert.Equal([("cleaned up", 0)], runner.Marks);
        }
    }

    [GameFact]
    public void ARoutineEndsWithItsObjectAndWithItsError()
    {
        using var log = new LogRecorder();
        var runner = new SceneObject().Add<Runner>();
        runner.StartRoutine(runner.Failing());
        runner.StartRoutine("Waiting", "never");
        var waiting = runner.StartRoutine(runner.Waiting("never", Wait.Seconds(0), 5));
        Assert.Empty(runner.Marks); // a wait of no time isn't over within the call
        // Switching the object off ends its routines for good; switching it on again must not
        // resume them.
        runner.Object.Active = false;
        runner.Object.Active = true;
        Play.Seconds(1);
        Assert.True(waiting.IsOver);
        Assert.Empty(runner.Marks);
    }
}
