using System.Reflection;
using Fernhold;

namespace Zorbly.Scripting;

/// <summary>Frees the memory of script domains that have left, and tells of those that something still holds.</summary>
static class DomainWatch
{
    const float delay = 0.35f; // seconds, for what ends with the frame and with the scene

    sealed record Gone(string Name, WeakReference Library, IReadOnlyList<string> LeftBehind);

    static readonly List<Gone> gone = [];

    /// <param name="name">Of the domain.</param>
    /// <param name="library">It has left.</param>
    /// <param name="leftBehind">What was ended for it.</param>
    public static void Follow(string name, ScriptLibrary library, IReadOnlyList<string> leftBehind)
    {
        gone.RemoveAll(static each => !each.Library.IsAlive);
        gone.Add(new(name, new(library.Assembly), leftBehind));
        if (leftBehind.Count > 0) Log.Info($"The scripts of {name} have left behind: {string.Join(", ", leftBehind)}");
    }

    public static void Collect() => VrelInternal.RootGO?.Get<VrelTimeInstruct>()!.StartRoutine(CollectSoon());

    static IEnumerator CollectSoon()
    {
        for (int tries = 0; tries < 3 && gone.Count > 0; tries++)
        {
            yield return Wait.Seconds(delay + tries); // work that is under way may hold them a little longer
            var left = gone.ToArray();
            var collected = Task.Run(async () =>
            {
                // Each round frees what the one before let go. On a busy machine the runtime's own threads let go up to a second late.
                for (int round = 0; round < 4; round++)
                {
                    GC.Collect();
                    GC.WaitForPendingFinalizers();
                    if (!left.Any(static each => each.Library.IsAlive)) break;
                    await Task.Delay(TimeSpan.FromSeconds(0.1 * (1 << round)));
                }
            });
            yield return Wait.Until(() => collected.IsCompleted);
            gone.RemoveAll(static each => !each.Library.IsAlive);
        }
        foreach (var each in gone)
            Log.Warning($"The scripts of {each.Name} have left, but something still refers to them: {Holder(each.Library) ?? "unknown"}");
        gone.Clear();
    }

    static string? Holder(WeakReference library) => library.Target is Assembly alive ? ScriptHolders.Find(alive) : null;
}
