namespace Engine;

/// <summary>Runs its tasks until one succeeds: what matters most stands first.</summary>
public sealed class TreeSelector : TreeBranch
{
    public TreeSelector() { }
    public TreeSelector(params TreeTask[] tasks) => Tasks = tasks;

    private protected override TreeStatus GoesOnAfter => TreeStatus.Failure;
}
