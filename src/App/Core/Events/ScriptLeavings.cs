using System.Runtime.CompilerServices;

namespace Lumetto;

/// <summary>Takes the listeners and timers of a script library out of all hubs when the library leaves.</summary>
static class ScriptLeavings
{
    static readonly ConditionalWeakTable<IHub, object?> hubs = [];

    static ScriptLeavings() => ScriptLibrary.Leaving += static sweep =>
    {
        foreach (var (hub, _) in hubs)
            hub.RemoveAll(item =>
            {
                if (!sweep.Holds(item)) return false;
                sweep.Note(item is Delegate listener ? $"the listener {listener.Method.Name}" : $"a {item.GetType().Name}");
                return true;
            });
    };

    public static void Watch(IHub hub) => hubs.Add(hub, null);
}
