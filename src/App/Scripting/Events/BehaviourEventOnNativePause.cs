namespace Fernhold.BehaviourEvents;

/// <summary>Tells what the host says of pauses.</summary>
public class BehaviourEventOnNativePause : Component
{
    public SimpleEvent1 OnNativePauseEvent { get; } = new();

    /// <summary>The host's message.</summary>
    public void OnNativePause(object? state) => OnNativePauseEvent.Trigger(state);

    protected override void OnDestroyed() => OnNativePauseEvent.RemoveAllListeners();
}
