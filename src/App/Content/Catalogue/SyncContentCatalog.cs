namespace Lumetto.CodingTools;

/// <summary>Content by key, here and now. What can't be had is an error.</summary>
public static class SyncContentCatalog
{
    public static SceneObject Instantiate(object key, Transform? parent = null, bool instantiateInWorldSpace = false)
    {
        var copy = LoadAsset<SceneObject>(key).Copy();
        if (parent != null) copy.Transform.SetParent(parent, instantiateInWorldSpace);
        return copy;
    }

    public static T LoadAsset<T>(object key) where T : EngineObject =>
        ContentCatalogManager.LoadAssetSync<T>(key).Result ?? throw new FileNotFoundException("Sync LoadAsset has null result " + key);
}
