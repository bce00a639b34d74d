namespace Lumetto.CodingTools;

/// <summary>Content by key, here and now. What can't be had is an error.</summary>
public static class SyncContentCatalog
{
    /// <summary>Content can be had from the start.</summary>
    public static bool Ready => true;

    public static SceneObject Instantiate(object key, Transform? parent = null, bool instantiateInWorldSpace = false) =>
        Load<SceneObject>(key, "Sync Instantiate has null result ").Copy(parent, instantiateInWorldSpace);

    public static T LoadAsset<T>(object key) where T : EngineObject => Load<T>(key, "Sync LoadAsset has null result ");

    static T Load<T>(object key, string complaint) where T : EngineObject =>
        ContentCatalogManager.LoadAssetSync<T>(key).Result ?? throw new FileNotFoundException(complaint + key);
}
