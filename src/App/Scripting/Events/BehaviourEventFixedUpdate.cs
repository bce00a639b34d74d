/*
 * Passes each physics step from the engine to its listeners, and drops them when it is destroyed.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>Tells of every physics step.</summary>
public class BehaviourEventFixedUpdate : Component
{
    public SimpleEvent FixedUpdateEvent { get; } = new();

    protected override void OnPhysicsStep() => FixedUpdateEvent.Trigger();
    protected override void OnDestroyed() => FixedUpdateEvent.RemoveAllListeners();
}
