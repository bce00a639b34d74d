using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>Loads assets ahead by their keys and hands them out at once later.</summary>
public abstract class ContentCatalogPoolBase<TPool, TAsset> : LazyBehaviourSingleton<TPool> where TPool : ContentCatalogPoolBase<TPool, TAsset>, new() where TAsset : EngineObject
{
    protected AsyncAssetsHolder<TAsset> _asyncAssetsHolder = new();

    Dictionary<string, ContentHandle<TAsset>> Handles => _asyncAssetsHolder.HandleDic;

    /// <param name="key">An asset that is loaded or on its way isn't loaded again.</param>
    /// <param name="onComplete">Called when it is there.</param>
    public void LoadAssetAsync(string key, Action? onComplete = null)
    {
        if (Handles.ContainsKey(key)) return;
        var handle = Handles[key] = ContentCatalogManager.LoadAssetAsync<TAsset>(key);
        handle.Released += _ => Handles.Remove(key);
        handle.Completed += _ =>
        {
            if (handle.Succeeded && Handles.ContainsKey(key)) onComplete?.Invoke();
            else Handles.Remove(key);
        };
    }

    /// <summary>None, and a log line, before it is there.</summary>
    public TAsset? GetAsset(string key)
    {
        if (Handles.GetValueOrDefault(key) is not { } handle) DebugHelper.LogError("异步加载列表不含有：" + key);
        else if (handle.Result is { } asset) return asset;
        else DebugHelper.LogError("进度" + handle.Progress);
        return null;
    }

    protected override void OnAwake() => Object.Keep();
}
