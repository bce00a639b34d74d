namespace Engine;

/// <summary>
/// A piece of a behaviour tree: an action, unless it derives from <see cref="TreeCondition"/> or <see cref="TreeBranch"/>.
/// Its public fields are saved with the tree.
/// </summary>
[Serializable]
public abstract class TreeTask
{
    /// <summary>The object that carries the tree.</summary>
    protected SceneObject Object { get; private set; } = null!;

    bool hasThrown;

    /// <summary>Its last result since the branch around it began.</summary>
    public TreeStatus Status { get; private protected set; }

    protected T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Called once, before the tree runs for the first time.</summary>
    protected virtual void OnLoaded() { }

    /// <summary>Called each time it begins, just before its first update.</summary>
    protected virtual void OnStarted() { }

    /// <summary>Called each frame as long as it answers <see cref="TreeStatus.Running"/>.</summary>
    protected abstract TreeStatus OnUpdate();

    internal virtual void Load(SceneObject owner)
    {
        Object = owner;
        OnLoaded();
    }

    internal TreeStatus Run()
    {
        try
        {
            if (Status != TreeStatus.Running) OnStarted();
            Status = OnUpdate();
            hasThrown = false;
        }
        catch (Exception error)
        {
            // The tree goes on without it. It would fail again in each frame, so that is told once.
            if (!hasThrown) Log.Exception(error);
            hasThrown = true;
            Status = TreeStatus.Failure;
        }
        return Status;
    }

    /// <summary>Its result by the conditions of this moment. Inactive or running: it has something to do that hasn't had its chance yet.</summary>
    internal virtual TreeStatus Reconsider() => Status;

    /// <summary>It begins anew the next time.</summary>
    internal virtual void Reset() => Status = TreeStatus.Inactive;
}
