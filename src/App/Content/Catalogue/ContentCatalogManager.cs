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

    static string PathOf(object key) => Find(key.ToString()!) ?? key.ToString()!;
    static string? Find(string key) => Array.Find(roots, root => Resources.Store.Peek(typeof(AudioClip), root + key) is not null) is { } root ? root + key : null;
}
