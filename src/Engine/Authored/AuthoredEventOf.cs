/*
 * Raise runs the authored calls first, in the order of the list, then the listeners that code
 * added, and hands the value to both.
 */
namespace Engine;

/// <summary>An event that gives its listeners a value.</summary>
[Serializable]
public class AuthoredEvent<T>
{
    public List<AuthoredCall> Calls = [];
    readonly List<Action<T>> listeners = [];

    public void Listen(Action<T> listener) => listeners.Add(listener);
    public void Unlisten(Action<T> listener) => listeners.Remove(listener);
    public void UnlistenAll() => listeners.Clear();

    public void Raise(T value)
    {
        foreach (var call in Calls) call.Run(value);
        // Goes through a copy, so a listener may add or remove listeners while it is being told.
        foreach (var listener in listeners.ToArray())
        {
            try { listener(value); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
