namespace Engine;

/// <summary>Game code that follows states of an animator. Each animator makes its own from the types that the states name.</summary>
public abstract class StateHook
{
    /// <summary>The state begins, while the one before may still fade out.</summary>
    public virtual void OnEntered(Animator animator, StateInfo state, int layer) { }

    /// <summary>Each frame in which it plays, but the one it begins in.</summary>
    public virtual void OnUpdated(Animator animator, StateInfo state, int layer) { }
    public virtual void OnLeft(Animator animator, StateInfo state, int layer) { }

    /// <summary>A state of a group plays, and before it none of that group did.</summary>
    public virtual void OnGroupEntered(Animator animator, int groupPathId) { }
    public virtual void OnGroupLeft(Animator animator, int groupPathId) { }
}
