namespace Engine;

/// <summary>Runs its tasks one after the other, as long as each has the result that lets it go on.</summary>
public abstract class TreeBranch : TreeTask
{
    public TreeTask[] Tasks = [];

    /// <summary>
    /// Each frame it asks the conditions of the tasks before the running one again, and changes over at once when they
    /// would decide otherwise. Without it, what runs isn't disturbed by them.
    /// </summary>
    public bool IsWatchful;

    int current;

    /// <summary>The result after which the next task has its turn. Any other is the result of the branch.</summary>
    private protected abstract TreeStatus GoesOnAfter { get; }

    protected override void OnStarted()
    {
        current = 0;
        ResetFrom(0);
    }

    protected override TreeStatus OnUpdate()
    {
        if (IsWatchful && FirstChange(current) is { } changed && changed != TreeStatus.Running) return changed;
        for (; current < Tasks.Length; current++)
        {
            var result = Tasks[current].Run();
            if (result != GoesOnAfter) return result;
            if (Object.IsEnding) return TreeStatus.Failure; // by that task
        }
        return GoesOnAfter;
    }

    /// <summary>Looks for a task that would no longer let the branch go on to where it was, and goes back to it.</summary>
    TreeStatus? FirstChange(int end)
    {
        for (int i = 0; i < end; i++)
        {
            var result = Tasks[i].Reconsider();
            if (result == GoesOnAfter) continue;
            current = i;
            // What comes after it gets a new chance once it lets the branch go on again.
            ResetFrom(i + 1);
            return result == TreeStatus.Inactive ? TreeStatus.Running : result;
        }
        return null;
    }

    internal override void Load(SceneObject owner)
    {
        base.Load(owner);
        foreach (var task in Tasks) task.Load(owner);
    }

    internal override TreeStatus Reconsider() =>
        Status == TreeStatus.Inactive ? Status : Status = FirstChange(Tasks.Length) ?? GoesOnAfter;

    internal override void Reset()
    {
        base.Reset();
        ResetFrom(0);
    }

    void ResetFrom(int first)
    {
        for (int i = first; i < Tasks.Length; i++) Tasks[i].Reset();
    }
}
