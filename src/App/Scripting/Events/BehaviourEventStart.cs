namespace Fernhold.BehaviourEvents;

/// <summary>Tells when its object begins to live.</summary>
public class BehaviourEventStart : Component
{
    public SimpleEvent StartEvent { get; } = new();

    protected override void OnStarted() => StartEvent.Trigger();
    protected override void OnDestroyed() => StartEvent.RemoveAllListeners();
}
