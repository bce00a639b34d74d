namespace Fernhold.BehaviourEvents;

/// <summary>For scene tools, which draw their marks then. The game never does.</summary>
public class BehaviourEventOnDrawGizmos : Component
{
    public SimpleEvent OnDrawGizmosEvent { get; } = new();
    public SimpleEvent OnDrawGizmosSelectedEvent { get; } = new();

    protected override void OnDestroyed()
    {
        OnDrawGizmosEvent.RemoveAllListeners();
        OnDrawGizmosSelectedEvent.RemoveAllListeners();
    }
}
