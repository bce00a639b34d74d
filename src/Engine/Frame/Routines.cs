using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Resumes the waiting routines, in the order in which they were started.</summary>
static class Routines
{
    static readonly List<Routine> running = [];
    static readonly bool[] expected = [true, false, false];

    public static IReadOnlyList<Routine> Running => running;

    public static Routine Start(Component owner, IEnumerator steps, string name)
    {
        var routine = new Routine(owner, steps, name);
        if (owner.IsDestroyed || !owner.Object.ActiveInScene)
        {
            Log.Error($"{owner} is not active, so its routine {name} can't start");
            routine.Stop();
            return routine;
        }
        (owner.Running ??= new()).Add(routine);
        routine.Advance();
        if (!routine.IsOver) running.Add(routine);
        return routine;
    }

    public static void Run(RoutineMoment moment)
    {
        if (!expected[(int)moment]) return;
        expected[(int)moment] = moment == RoutineMoment.Frame;
        bool hasOver = false;
        // With the routines of before: those started meanwhile have had their first step.
        var all = CollectionsMarshal.AsSpan(running);
        for (int i = 0; i < all.Length;)
        {
            // One try around the loop, not one for each: an error costs only the routine that made it.
            try
            {
                while (i < all.Length)
                {
                    var routine = all[i++];
                    if (routine.Moment == moment && !routine.IsOver)
                    {
                        if (routine.IsDue()) routine.Advance();
                        if (routine.Moment == moment) expected[(int)moment] = true;
                    }
                    hasOver |= routine.IsOver;
                }
            }
            catch (Exception error)
            {
                Log.Exception(error);
                all[i - 1].Stop();
                hasOver = true;
            }
        }
        if (hasOver) running.RemoveAll(static routine => routine.IsOver);
    }

    /// <summary>Routines will wait for that moment. The rare moments cost nothing until then.</summary>
    public static void Expect(RoutineMoment moment) => expected[(int)moment] = true;
}
