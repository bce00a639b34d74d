namespace Engine;

/// <summary>The routines of one component.</summary>
sealed class RoutineList
{
    readonly List<Routine> routines = [];

    public void Add(Routine routine)
    {
        routines.RemoveAll(static routine => routine.IsOver);
        routines.Add(routine);
    }

    public void Stop(string name)
    {
        foreach (var routine in routines.ToArray())
            if (routine.Name == name) routine.Stop();
    }

    public void StopAll()
    {
        foreach (var routine in routines.ToArray()) routine.Stop();
        routines.Clear();
    }
}
