namespace Engine;

/// <summary>Runs its tasks until one fails.</summary>
public sealed class TreeSequence : TreeBranch
{
    public TreeSequence() { }
    public TreeSequence(params TreeTask[] tasks) => Tasks = tasks;

    private protected override TreeStatus GoesOnAfter => TreeStatus.Success;
}
