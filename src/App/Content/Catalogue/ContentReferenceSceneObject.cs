using Lumetto.CodingTools;

/// <summary>Names a template of the content catalogues.</summary>
[Serializable]
public sealed class ContentReferenceSceneObject : ContentReference
{
    public ContentHandle<SceneObject> LoadAssetAsync() => LoadAssetAsync<SceneObject>();
}
