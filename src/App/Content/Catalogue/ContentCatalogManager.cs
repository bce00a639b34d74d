using Zorbly.Content;

namespace Lumetto.CodingTools;

/// <summary>
/// Content by key: from the catalogues of projects, and the packed sounds. An asset stays loaded, shared by all who ask
/// for its key, until <see cref="UnloadAll"/>.
/// </summary>
public static partial class ContentCatalogManager
{
    static readonly Dictionary<(object Key, Type Type), ContentHandle> _assetHandles = [];
    static string _oldUrl = "", _newUrl = "";

    static ContentCatalogManager() => ContentSystem.BuiltIn = BuiltInSounds.Find;

    /// <summary>Loads a project's catalogue beside those loaded before.</summary>
    /// <param name="autoReleaseHandle">The handle is released at the end. The keys stay known either way.</param>
    public static ContentHandle<ContentCatalogue> LoadContentCatalogAsync(string catalogPath, bool autoReleaseHandle, string? providerSuffix = null)
    {
        string hash = Path.ChangeExtension(catalogPath, ".hash"); // it would vouch for an older one
        if (File.Exists(hash)) File.Delete(hash);
        var handle = ContentSystem.LoadCatalogue(catalogPath);
        if (autoReleaseHandle) handle.Completed += _ => handle.Release();
        return handle;
    }

    public static ContentHandle<ContentCatalogue> LoadContentCatalogAsync(string catalogPath, string? providerSuffix = null) =>
        LoadContentCatalogAsync(catalogPath, autoReleaseHandle: false, providerSuffix);

    /// <summary>Replaces all other projects by one that came with the app or was downloaded.</summary>
    public static ContentHandle<ContentCatalogue> Open(string project)
    {
        string folder = ProjectStore.FolderOf(project) ?? Folders.Streaming;
        ClearResourceLocators();
        ReplaceUrl(ContentCatalogDesc.DataFolder, Path.Combine(folder, ContentCatalogDesc.DataFolder));
        return LoadContentCatalogAsync(ContentCatalogDesc.CatalogueIn(folder, project), autoReleaseHandle: true);
    }

    /// <summary>Forgets all projects' catalogues.</summary>
    public static void ClearResourceLocators() => ContentSystem.Forget();

    /// <summary>From now on bundles are looked for where their location says, with one text replaced by the other.</summary>
    public static void ReplaceUrl(string oldUrl, string newUrl)
    {
        (_oldUrl, _newUrl) = (oldUrl, newUrl);
        ContentSystem.Locate = CustomTransform;
    }

    public static void ResetUrl() => ContentSystem.Locate = null;

    public static string CustomTransform(ContentLocation location) =>
        _oldUrl == "" ? location.Bundle : location.Bundle.Replace(_oldUrl, _newUrl, StringComparison.Ordinal);

    public static bool HasKey(string? key) => ContentSystem.Has(key);
    public static bool HasKey(object? key) => HasKey(key?.ToString());

    public static ContentHandle<T> LoadAssetAsync<T>(object key) where T : EngineObject
    {
        if (_assetHandles.GetValueOrDefault((key, typeof(T))) is ContentHandle<T> { IsValid: true } known) return known;
        var handle = ContentSystem.LoadAsset<T>(key.ToString()!);
        _assetHandles[(key, typeof(T))] = handle;
        return handle;
    }

    /// <summary>Here and now.</summary>
    public static ContentHandle<T> LoadAssetSync<T>(object key) where T : EngineObject
    {
        var handle = LoadAssetAsync<T>(key);
        handle.WaitForCompletion();
        return handle;
    }

    public static void UnloadAll()
    {
        var handles = _assetHandles.Values.ToArray();
        _assetHandles.Clear();
        foreach (var handle in handles) handle.Release();
    }

    public static void Release(ContentHandle handle) => handle.Release();

    /// <summary>Releases all handles that gave this asset.</summary>
    public static void Release<T>(T? asset) where T : EngineObject => ContentSystem.Release(asset);

    /// <param name="activateOnLoad">If false, the caller activates the result.</param>
    /// <param name="priority">Nothing competes for the disk here.</param>
    public static ContentHandle<SceneInstance> LoadSceneAsync(object key, SceneMode loadMode = SceneMode.Single, bool activateOnLoad = true, int priority = 100) =>
        ContentSystem.LoadScene(key.ToString()!, loadMode, activateOnLoad);

    public static ContentHandle<SceneInstance> LoadSceneAsync(ContentLocation location, SceneMode loadMode = SceneMode.Single, bool activateOnLoad = true, int priority = 100) =>
        ContentSystem.LoadScene(location, loadMode, activateOnLoad);

    /// <param name="autoReleaseHandle">If false, its bundle stays open until the caller releases the handle.</param>
    public static ContentHandle<SceneInstance> UnloadSceneAsync(ContentHandle<SceneInstance> handle, bool autoReleaseHandle = true) =>
        ContentSystem.UnloadScene(handle, autoReleaseHandle);
    public static ContentHandle<SceneInstance> UnloadSceneAsync(ContentHandle handle, bool autoReleaseHandle = true) =>
        UnloadSceneAsync((ContentHandle<SceneInstance>)handle, autoReleaseHandle);
    public static ContentHandle<SceneInstance> UnloadSceneAsync(SceneInstance scene, bool autoReleaseHandle = true) => ContentSystem.UnloadScene(scene);
}
