namespace Lumetto.CodingTools;

/// <summary>Content by key, here and now. What can't be had is an error.</summary>
public static class SyncContentCatalog
{
    /// <summary>Content can be had from the start.</summary>
    public static bool Ready => true;

    public static SceneObject Instantiate(object key, Transform? parent = null, bool instantiateInWorldSpace = false) =>
        ContentCatalogManager.InstantiateAsync(key, parent, instantiateInWorldSpace).WaitForCompletion()
            ?? throw new FileNotFoundException("Sync Instantiate has null result " + key);

    public static T LoadAsset<T>(object key) where T : EngineObject =>
        ContentCatalogManager.LoadAssetSync<T>(key).Result ?? throw new FileNotFoundException("Sync LoadAsset has null result " + key);
}
