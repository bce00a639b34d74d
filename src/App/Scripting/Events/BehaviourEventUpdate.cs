/*
 * Passes each frame from the engine to its listeners until the component is destroyed, which
 * clears them.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>Tells of every frame.</summary>
public class BehaviourEventUpdate : Component
{
    public SimpleEvent UpdateEvent { get; } = new();

    protected override void OnFrame() => UpdateEvent.Trigger();
    protected override void OnDestroyed() => UpdateEvent.RemoveAllListeners();
}
