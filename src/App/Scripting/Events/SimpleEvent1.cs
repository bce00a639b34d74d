/*
 * Passes one value, null included, to its listeners, which have to cast it from object. If one
 * throws, EventListeners logs it and calls the next.
 */
namespace Fernhold.BehaviourEvents;

/// <summary>The same with something to tell.</summary>
public class SimpleEvent1
{
    readonly EventListeners<Action<object?>> _listeners = new();

    public void AddListener(Action<object?>? action) => _listeners.Add(action);
    public void RemoveListener(Action<object?>? action) => _listeners.Remove(action);
    public void RemoveAllListeners() => _listeners.Clear();
    public void Trigger(object? data) => _listeners.Call(data, static (listener, data) => listener(data));
}
