using System.Collections.Concurrent;

namespace Engine;

/// <summary>Brings work of other threads to the frame loop. An <c>await</c> in game code resumes here.</summary>
public static class MainThread
{
    static readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> posted = new();
    static readonly Context context = new();
    static int id;

    public static bool IsCurrent => id == 0 || id == Environment.CurrentManagedThreadId;

    /// <summary>Runs at the start of the next frame. Any thread may call it.</summary>
    public static void Post(Action work) => posted.Enqueue((static state => ((Action)state!)(), work));

    internal static void RunPosted()
    {
        id = Environment.CurrentManagedThreadId;
        if (!ReferenceEquals(SynchronizationContext.Current, context)) SynchronizationContext.SetSynchronizationContext(context);
        // What is posted while these run waits for the next frame, so a chain of awaits can't hold the picture.
        for (int left = posted.Count; left > 0 && posted.TryDequeue(out var next); left--)
        {
            try { next.Work(next.State); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    sealed class Context : SynchronizationContext
    {
        public override void Post(SendOrPostCallback work, object? state) => posted.Enqueue((work, state));

        public override void Send(SendOrPostCallback work, object? state)
        {
            if (IsCurrent) { work(state); return; }
            using var done = new ManualResetEventSlim();
            posted.Enqueue((_ => { try { work(state); } finally { done.Set(); } }, null));
            done.Wait();
        }

        public override SynchronizationContext CreateCopy() => this;
    }
}
