/*
 * Gives the begin, course and end of a collision an event each, so a listener hears only the phase
 * it asked for. The three lists are emptied when the component is destroyed.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>Tells of solid colliders that touch.</summary>
public class BehaviourEventPhysicsCollision : Component
{
    public SimpleEvent1 OnCollisionEnterEvent { get; } = new();
    public SimpleEvent1 OnCollisionStayEvent { get; } = new();
    public SimpleEvent1 OnCollisionExitEvent { get; } = new();

    /// <summary>
    /// Listeners get the engine's Collision as a plain object and have to cast it.
    /// </summary>
    protected override void OnCollisionEnter(Collision collision) => OnCollisionEnterEvent.Trigger(collision);
    protected override void OnCollisionStay(Collision collision) => OnCollisionStayEvent.Trigger(collision);
    protected override void OnCollisionExit(Collision collision) => OnCollisionExitEvent.Trigger(collision);

    protected override void OnDestroyed()
    {
        OnCollisionEnterEvent.RemoveAllListeners();
        OnCollisionStayEvent.RemoveAllListeners();
        OnCollisionExitEvent.RemoveAllListeners();
    }
}
