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

    /// <summary>Stops the routines of that method, whether it was started by name or called.</summary>
    public void Stop(string method)
    {
        string compiled = $"<{method}>"; // begins the name of the type that the compiler makes of it
        foreach (var routine in routines.ToArray())
            if (routine.Name == method || routine.Name.StartsWith(compiled, StringComparison.Ordinal)) routine.Stop();
    }

    public void StopAll()
    {
        foreach (var routine in routines.ToArray()) routine.Stop();
        routines.Clear();
    }
}
