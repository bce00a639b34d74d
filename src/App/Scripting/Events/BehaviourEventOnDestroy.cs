/*
 * Calls its listeners when it is destroyed, and clears them only afterwards, or none would hear.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>Tells when its object ends.</summary>
public class BehaviourEventOnDestroy : Component
{
    public SimpleEvent OnDestroyEvent { get; } = new();

    protected override void OnDestroyed()
    {
        OnDestroyEvent.Trigger();
        OnDestroyEvent.RemoveAllListeners();
    }
}
