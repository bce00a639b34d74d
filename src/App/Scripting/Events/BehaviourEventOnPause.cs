/*
 * Passes the engine's pause flag on as a boxed bool, which listeners have to cast from object.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>Tells whether the app is paused.</summary>
public class BehaviourEventOnPause : Component
{
    public SimpleEvent1 OnPauseEvent { get; } = new();

    protected override void OnPaused(bool paused) => OnPauseEvent.Trigger(paused);
    protected override void OnDestroyed() => OnPauseEvent.RemoveAllListeners();
}
