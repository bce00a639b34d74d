namespace Engine;

/// <summary>An asset on its way.</summary>
public sealed class AssetLoad<T> : Operation where T : EngineObject
{
    readonly Task<Func<T?>> reading;

    /// <param name="read">Runs in the background. What it gives runs on the main thread and hands over the asset.</param>
    internal AssetLoad(Func<Func<T?>> read)
    {
        reading = Task.Run(read);
        reading.ContinueWith(_ => MainThread.Post(() => Finish()), TaskScheduler.Default);
    }

    /// <summary>Null until it is done, or if it failed.</summary>
    public T? Asset { get; private set; }

    /// <summary>Blocks until it is loaded, for code that can't wait for a frame.</summary>
    public T? Finish()
    {
        if (IsDone) return Asset;
        try { Asset = reading.GetAwaiter().GetResult()(); }
        catch (Exception error) { Log.Exception(error); }
        Complete();
        return Asset;
    }
}
