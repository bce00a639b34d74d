namespace Engine;

/// <summary>A question that a tree asks. Branches that can abort ask again each frame, without starting it anew.</summary>
public abstract class TreeCondition : TreeTask
{
    protected abstract bool IsMet();

    protected sealed override TreeStatus OnUpdate() => IsMet() ? TreeStatus.Success : TreeStatus.Failure;

    internal override TreeStatus Reconsider() => Status == TreeStatus.Inactive ? Status : Status = OnUpdate();
}
