namespace Engine;

/// <summary>Resumes the waiting routines, in the order in which they were started.</summary>
static class Routines
{
    static readonly List<Routine> running = [];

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
        // By index and with the count of before: routines started meanwhile have had their first step.
        for (int i = 0, count = running.Count; i < count; i++)
        {
            var routine = running[i];
            if (routine.Moment == moment && !routine.IsOver && IsDue(routine)) routine.Advance();
        }
        if (moment == RoutineMoment.EndOfFrame) running.RemoveAll(static routine => routine.IsOver);
    }

    static bool IsDue(Routine routine)
    {
        try { return routine.IsDue(); }
        catch (Exception error)
        {
            Log.Exception(error);
            routine.Stop();
            return false;
        }
    }
}
