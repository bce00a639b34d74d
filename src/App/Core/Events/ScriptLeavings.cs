using System.Runtime.CompilerServices;

namespace Lumetto;

/// <summary>Takes the listeners and timers of a script library out of all hubs when the library leaves.</summary>
static class ScriptLeavings
{
    static readonly ConditionalWeakTable<ILiveList, object?> lists = [];

    static ScriptLeavings() => ScriptLibrary.Leaving += static sweep =>
    {
        foreach (var (list, _) in lists)
            list.RemoveAll(item =>
            {
                if (!sweep.Holds(item)) return false;
                sweep.Note(item is Delegate listener ? $"the listener {listener.Method.Name}" : $"a {item.GetType().Name}");
                return true;
            });
    };

    public static void Watch(ILiveList list) => lists.Add(list, null);
}
