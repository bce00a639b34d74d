namespace Engine;

/// <summary>
/// Decides each frame what its object does, by a tree of tasks. When the tree is done, it begins anew with the next frame.
/// While the object is inactive it waits, and goes on from there.
/// </summary>
public sealed class BehaviourTree : Component
{
    [Authored] TreeTask? root;

    /// <summary>May be exchanged while it runs.</summary>
    public TreeTask? Root
    {
        get => root;
        set
        {
            root = value;
            if (HasStarted) root?.Load(Object);
        }
    }

    protected override void OnStarted() => root?.Load(Object);
    protected override void OnFrame() => root?.Run();

    /// <summary>Drops what runs and begins at the root: for objects that are used again.</summary>
    public void Restart() => root?.Reset();
}
