namespace Fernhold.BehaviourEvents;

/// <summary>Tells when particles meet its object, or its particles another one.</summary>
public class BehaviourEventParticleCollisionEvent : Component
{
    public SimpleEvent1 OnParticleCollisionEvent { get; } = new();

    protected override void OnParticleHit(SceneObject other) => OnParticleCollisionEvent.Trigger(other);
    protected override void OnDestroyed() => OnParticleCollisionEvent.RemoveAllListeners();
}
