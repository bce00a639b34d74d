namespace Fernhold.BehaviourEvents;

/// <summary>Tells of the end of every frame.</summary>
public class BehaviourEventLateUpdate : Component
{
    public SimpleEvent LateUpdateEvent { get; } = new();

    protected override void OnLateFrame() => LateUpdateEvent.Trigger();
    protected override void OnDestroyed() => LateUpdateEvent.RemoveAllListeners();
}
