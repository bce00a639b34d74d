/*
 * Swaps Success and Failure of one task; Running and Inactive pass through, so an unfinished task
 * keeps this one running too.
 */
namespace Engine;

/// <summary>Turns the result of another task round.</summary>
public sealed class TreeInverter : TreeTask
{
    public TreeTask? Task;

    public TreeInverter() { }
    public TreeInverter(TreeTask task) => Task = task;

    /// <summary>
    /// A missing task counts as Success, which gives Failure here.
    /// </summary>
    protected override TreeStatus OnUpdate() => Inverted(Task?.Run() ?? TreeStatus.Success);

    internal override void Load(SceneObject owner)
    {
        base.Load(owner);
        Task?.Load(owner);
    }

    /// <summary>
    /// Asks the task again without running it, but only once this one has a status.
    /// </summary>
    internal override TreeStatus Reconsider() => Task is null || Status == TreeStatus.Inactive ? Status : Status = Inverted(Task.Reconsider());

    internal override void Reset()
    {
        base.Reset();
        Task?.Reset();
    }

    static TreeStatus Inverted(TreeStatus status) => status switch
    {
        TreeStatus.Success => TreeStatus.Failure,
        TreeStatus.Failure => TreeStatus.Success,
        _ => status,
    };
}
