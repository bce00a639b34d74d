namespace Engine;

/// <summary>The content built into the app, by path without ending.</summary>
public static class Resources
{
    // Two threads may be the first to ask, and must share what they load.
    static readonly Lazy<AssetStore> store = new(static () => new("", new FolderSource(Folders.Resources)));

    public static AssetStore Store => store.Value;

    public static T? Load<T>(string path) where T : EngineObject => Store.Load<T>(path);
    public static AssetLoad<T> LoadInBackground<T>(string path) where T : EngineObject => Store.LoadInBackground<T>(path);
    public static List<T> LoadAll<T>(string folder = "") where T : EngineObject => Store.LoadAll<T>(folder);
    public static void Unload(EngineObject asset) => Store.Unload(asset);

    /// <summary>Lets go of everything that was loaded, from bundles too, and is in use no more.</summary>
    public static Operation UnloadUnused() => AssetStore.UnloadUnused();
}
