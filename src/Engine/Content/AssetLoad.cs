namespace Engine;

/// <summary>Assets on their way.</summary>
public sealed class AssetLoad<T> : Operation where T : EngineObject
{
    readonly Task<Func<IReadOnlyList<T>>> reading;

    /// <param name="read">Runs in the background. What it gives runs on the main thread and hands over the asset.</param>
    internal AssetLoad(Func<Func<T?>> read) : this(Task.Run(() =>
    {
        var give = read();
        return (Func<IReadOnlyList<T>>)(() => give() is { } asset ? [asset] : []);
    })) { }

    /// <param name="readAll">Runs in the background.</param>
    internal AssetLoad(Func<IReadOnlyList<T>> readAll) : this(Task.Run(() =>
    {
        var all = readAll();
        return (Func<IReadOnlyList<T>>)(() => all);
    })) { }

    AssetLoad(Task<Func<IReadOnlyList<T>>> reading)
    {
        this.reading = reading;
        reading.ContinueWith(_ => MainThread.Post(() => Finish()), TaskScheduler.Default);
    }

    /// <summary>Empty until it is done, or if it failed.</summary>
    public IReadOnlyList<T> All { get; private set; } = [];

    /// <summary>The first, which is the only one unless all of a bundle were asked for.</summary>
    public T? Asset => All is [var first, ..] ? first : null;

    /// <summary>Blocks until it is loaded, for code that can't wait for a frame.</summary>
    public T? Finish()
    {
        if (IsDone) return Asset;
        try { All = reading.GetAwaiter().GetResult()(); }
        catch (Exception error) { Log.Exception(error); }
        Complete();
        return Asset;
    }
}
