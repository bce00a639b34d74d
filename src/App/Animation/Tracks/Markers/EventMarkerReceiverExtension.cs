/*
 * Forwards to the receiver's own methods of the same names and parameters. C# prefers instance
 * methods to extensions, so these calls don't come back here.
 */
namespace Lumetto.CodingTools;

/// <summary>The receiver's operations as scripts call them.</summary>
public static class EventMarkerReceiverExtension
{
    public static void AddEvent(this EventMarkerReceiver receiver, string key, Action? action, bool canOverride) => receiver.AddEvent(key, action, canOverride);
    public static void RemoveEvent(this EventMarkerReceiver receiver, string key) => receiver.RemoveEvent(key);
    public static void InvokeEvent(this EventMarkerReceiver receiver, string key) => receiver.InvokeEvent(key);
}
