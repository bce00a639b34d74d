namespace Engine;

/// <summary>One loaded file of a store. Any thread may ask; the first one reads, the others wait.</summary>
sealed class KeptAsset
{
    readonly Lock reading = new();
    EngineObject? asset;
    WeakReference<EngineObject>? letGo;
    bool isRead, isReading;

    /// <summary>What it holds now, also if only others keep it alive.</summary>
    public EngineObject? Current => asset ?? (letGo?.TryGetTarget(out var alive) == true ? alive : null);

    public EngineObject? Get(Func<EngineObject?> read)
    {
        lock (reading)
        {
            asset = Current;
            letGo = null;
            // An asset that was unloaded directly is read anew.
            if (asset is { IsDestroyed: false } || asset is null && isRead) return asset;
            if (isReading) throw new InvalidOperationException("it refers to itself");
            isReading = true;
            try { asset = read(); }
            finally { isReading = false; }
            isRead = true;
            return asset;
        }
    }

    /// <summary>Leaves it to the garbage collector, but gives it again as long as it lives.</summary>
    public void LetGo()
    {
        // A load under way needs it.
        if (!reading.TryEnter()) return;
        try
        {
            if (asset is not null) letGo = new(asset);
            asset = null;
            isRead = false;
        }
        finally { reading.Exit(); }
    }
}
