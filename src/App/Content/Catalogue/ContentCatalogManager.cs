namespace Lumetto.CodingTools;

/// <summary>
/// Content by key. So far the packed sounds are all there is: "effects/pop", "music/home", and voices by their language,
/// "en/home_hello".
/// </summary>
public static class ContentCatalogManager
{
    static readonly string[] roots = ["sound/voice/", "sound/"];

    public static bool HasKey(string key) => Find(key) is not null;

    public static AssetLoad<T> LoadAssetAsync<T>(object key) where T : EngineObject => Resources.LoadInBackground<T>(PathOf(key));

    /// <summary>Here and now.</summary>
    public static T? LoadAssetSync<T>(object key) where T : EngineObject => Resources.Load<T>(PathOf(key));

    /// <summary>None if there is no such scene.</summary>
    public static SceneLoad? LoadSceneAsync(object key, SceneMode loadMode = SceneMode.Single, bool activateOnLoad = true, int priority = 100)
    {
        var load = Scenes.LoadInBackground(key.ToString()!, loadMode);
        load?.AllowActivation = activateOnLoad;
        return load;
    }

    public static Operation? UnloadSceneAsync(SceneLoad handle, bool autoReleaseHandle = true) => handle.Scene is { } scene ? Scenes.Unload(scene) : null;

    static string PathOf(object key) => Find(key.ToString()!) ?? key.ToString()!;
    static string? Find(string key) => Array.Find(roots, root => Resources.Store.Peek(typeof(AudioClip), root + key) is not null) is { } root ? root + key : null;
}
