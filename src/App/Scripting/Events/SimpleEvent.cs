namespace Fernhold.BehaviourEvents;

/// <summary>Calls its listeners in turn. Those that come or go meanwhile count from the next time on.</summary>
public class SimpleEvent
{
    readonly EventListeners<Action> _listeners = new();

    public void AddListener(Action? action) => _listeners.Add(action);
    public void RemoveListener(Action? action) => _listeners.Remove(action);
    public void RemoveAllListeners() => _listeners.Clear();
    public void Trigger() => _listeners.Call(0, static (listener, _) => listener());
}
