/*
 * Turns the engine's calls for enabling and disabling into two events, each with its own
 * listeners, and empties both when the component is destroyed.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>Tells when its object is switched on or off.</summary>
public class BehaviourEventOnEnableDisable : Component
{
    public SimpleEvent OnEnableEvent { get; } = new();
    public SimpleEvent OnDisableEvent { get; } = new();

    protected override void OnEnabled() => OnEnableEvent.Trigger();
    protected override void OnDisabled() => OnDisableEvent.Trigger();

    protected override void OnDestroyed()
    {
        OnEnableEvent.RemoveAllListeners();
        OnDisableEvent.RemoveAllListeners();
    }
}
