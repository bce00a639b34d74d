using System.Runtime.CompilerServices;

namespace Testing;

public static class Memory
{
    /// <summary>
    /// Whether the collector takes it. On a busy machine the runtime's own threads may hold libraries for a second longer,
    /// however often one collects; what something truly refers to is still there after half a minute.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static bool Frees(WeakReference thing)
    {
        long end = Environment.TickCount64 + 30_000;
        while (thing.IsAlive && Environment.TickCount64 < end)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            if (thing.IsAlive) Thread.Sleep(TimeSpan.FromMilliseconds(20));
        }
        return !thing.IsAlive;
    }
}
