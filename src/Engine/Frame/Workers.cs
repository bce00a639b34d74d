namespace Engine;

/// <summary>
/// Does many like pieces of work on all processors and waits for them. Only the main thread calls it. Nothing is
/// allocated, so it may be used in every frame.
/// </summary>
sealed class Workers : IThreadPoolWorkItem
{
    static readonly Workers helper = new();
    static Action<int> work = static _ => { };
    static int count, next, inside;
    static volatile bool isOpen;

    Workers() { }

    /// <param name="pieces">How many there are.</param>
    /// <param name="piece">Does the one of that number, on any thread. Keep it, or each call makes a new one.</param>
    public static void Run(int pieces, Action<int> piece)
    {
        work = piece;
        count = pieces;
        next = 0;
        isOpen = true;
        for (int i = Math.Min(pieces, Environment.ProcessorCount) - 1; i > 0; i--) ThreadPool.UnsafeQueueUserWorkItem(helper, preferLocal: false);
        Work();
        isOpen = false;
        // A helper that comes from now on finds the door closed; those inside end their last piece.
        Interlocked.MemoryBarrier();
        var wait = new SpinWait();
        while (Volatile.Read(ref inside) > 0) wait.SpinOnce(sleep1Threshold: -1);
        work = static _ => { };
    }

    void IThreadPoolWorkItem.Execute()
    {
        Interlocked.Increment(ref inside);
        if (isOpen) Work();
        Interlocked.Decrement(ref inside);
    }

    static void Work()
    {
        for (int i; (i = Interlocked.Increment(ref next) - 1) < count;)
        {
            try { work(i); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
