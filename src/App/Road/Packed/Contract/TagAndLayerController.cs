namespace IOSPacker;

/// <summary>Finds the tags and layers here that those of a packed game have become.</summary>
public class TagAndLayerController : Lumetto.Zorbly.Singleton<TagAndLayerController>
{
    /// <summary>Packed games have the layers from here on for themselves.</summary>
    const int firstOfGames = 8;

    public TagAndLayerObject? TagAndLayerObject;

    /// <summary>The one on the shared loader counts. Those that packed games bring along go.</summary>
    protected override void OnCreated()
    {
        if (Object.Name.Contains(PackerAssetBundleLoader.TemplateName, StringComparison.Ordinal)) base.OnCreated();
        else Object.Destroy();
    }

    /// <summary>An unknown tag stays as it is.</summary>
    public string GetTagString(GameType gameType, string tagName)
    {
        if (TagAndLayerObject is not { } all || all.DefaulTagAndLayer.TagList.Contains(tagName)) return tagName;
        var own = Of(gameType)?.TagList;
        int at = own?.IndexOf(tagName) ?? -1;
        if (at >= 0 && at < all.BaseGameTagAndLayer.TagList.Count) return all.BaseGameTagAndLayer.TagList[at];
        DebugBuild.LogError(own is null ? $"{gameType}的tag:{tagName}不存在" : $"{gameType}的tag: {own.Count}-不存在{tagName}");
        return tagName;
    }

    /// <summary>-1 for an unknown layer.</summary>
    public int GetLayerNumber(GameType gameType, string layerName)
    {
        if (TagAndLayerObject is not { } all) return -1;
        foreach (var known in (ReadOnlySpan<TagAndLayer>)[all.DefaulTagAndLayer, all.BaseGameTagAndLayer])
            if (known.LayerList.IndexOf(layerName) is >= 0 and var layer) return layer;
        if (Of(gameType)?.LayerList.IndexOf(layerName) is >= 0 and var own) return own + firstOfGames;
        DebugBuild.LogError($"{gameType}的layerName:{layerName}不存在");
        return -1;
    }

    TagAndLayer? Of(GameType gameType) => TagAndLayerObject!.TagAndLayers.Find(one => one.GameType == gameType);
}
