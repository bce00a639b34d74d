/*
 * Keeps three lists of listeners, for colliders that enter, stay in and leave a trigger, and
 * empties them when the component is destroyed.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>Tells of colliders that come into its object's trigger.</summary>
public class BehaviourEventPhysicsTrigger : Component
{
    public SimpleEvent1 OnTriggerEnterEvent { get; } = new();
    public SimpleEvent1 OnTriggerStayEvent { get; } = new();
    public SimpleEvent1 OnTriggerExitEvent { get; } = new();

    /// <summary>
    /// The value passed on is the other Collider, not a Collision as with solid colliders.
    /// </summary>
    protected override void OnTriggerEnter(Collider other) => OnTriggerEnterEvent.Trigger(other);
    protected override void OnTriggerStay(Collider other) => OnTriggerStayEvent.Trigger(other);
    protected override void OnTriggerExit(Collider other) => OnTriggerExitEvent.Trigger(other);

    protected override void OnDestroyed()
    {
        OnTriggerEnterEvent.RemoveAllListeners();
        OnTriggerStayEvent.RemoveAllListeners();
        OnTriggerExitEvent.RemoveAllListeners();
    }
}
