using Lumetto.CodingTools;

/// <summary>Names an asset of the content catalogues, which is loaded only when it is asked for.</summary>
[Serializable]
public class ContentReference
{
    public string Key = "";

    public ContentHandle<T> LoadAssetAsync<T>() where T : EngineObject => ContentCatalogManager.LoadAssetAsync<T>(Key);
}
