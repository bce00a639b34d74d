namespace Lumetto.zorblyV2;

/// <summary>Assets on their way or there, by key.</summary>
public sealed class AsyncAssetsHolder<TAsset> where TAsset : EngineObject
{
    public readonly Dictionary<string, ContentHandle<TAsset>> HandleDic = [];
}
