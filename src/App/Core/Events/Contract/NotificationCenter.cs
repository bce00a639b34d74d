/*
 * Passes events by text key to a single listener, through one instance made on first use. The
 * dispatch overloads wrap their arguments in a NotificationContent and end in the last one, which
 * ignores unknown keys and logs a listener's exception.
 */
namespace zorbly.Common;

public delegate void OnNotification(NotificationContent? content);

/// <summary>A hub with text keys and one listener for each: the first stays.</summary>
public class NotificationCenter
{
    static NotificationCenter? instance;
    readonly Dictionary<string, OnNotification> eventListeners = [];

    public static NotificationCenter Get() => instance ??= new();

    /// <summary>
    /// A second listener for a key is dropped without a word; to replace one, remove the key first.
    /// </summary>
    public void AddEventListener(string eventKey, OnNotification listener) => eventListeners.TryAdd(eventKey, listener);
    public void RemoveEventListener(string eventKey) => eventListeners.Remove(eventKey);
    public bool HasEventListener(string eventKey) => eventListeners.ContainsKey(eventKey);

    /// <summary>
    /// The listener gets null here, not an empty content, so it must allow for that.
    /// </summary>
    public void DispatchEvent(string eventKey) => DispatchEvent(eventKey, content: null);
    public void DispatchEvent(string eventKey, SceneObject? sender, object? param) => DispatchEvent(eventKey, new NotificationContent(sender, param));
    public void DispatchEvent(string eventKey, object? param) => DispatchEvent(eventKey, new NotificationContent(param));

    public void DispatchEvent(string eventKey, NotificationContent? content)
    {
        if (!eventListeners.TryGetValue(eventKey, out var listener)) return;
        try
        {
            listener(content);
        }
        catch (Exception error)
        {
            Log.Exception(error); // the sender can't help it
        }
    }
}
