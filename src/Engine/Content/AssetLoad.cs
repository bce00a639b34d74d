namespace Engine;

/// <summary>An asset on its way.</summary>
public sealed class AssetLoad<T> : Operation where T : EngineObject
{
    /// <summary>None until it is done, or when it can't be had.</summary>
    public T? Asset { get; private set; }

    internal void Finish(T? asset)
    {
        Asset = asset;
        Complete();
    }
}
