namespace Engine;

/// <summary>A loaded bundle: its assets by path, and its scenes, which can be loaded by name as long as it is open.</summary>
public sealed class Bundle : EngineObject
{
    static readonly HashSet<string> open = [];

    readonly AssetStore store;

    Bundle(BundleFile file)
    {
        Name = file.Name;
        store = new(Name, file);
        Scenes = [.. file.Paths.Where(static path => path.EndsWith(".scene", StringComparison.Ordinal)).Select(path => SceneSource.In(file, path))];
        AssetNames = [.. file.Paths.Where(static path => !path.EndsWith(".scene", StringComparison.Ordinal))];
        foreach (var scene in Scenes) Engine.Scenes.Offer(scene);
    }

    /// <summary>To be loaded by name, or as they are here where another bundle has a scene with the same name.</summary>
    public IReadOnlyList<SceneSource> Scenes { get; }

    /// <summary>Paths of everything but scenes.</summary>
    public IEnumerable<string> AssetNames { get; }

    /// <summary>Opens the bundle in a file. If it is missing, damaged or open already, the result is null and a line in the log.</summary>
    public static Bundle? Load(string path) => Open(path, () => new(() => File.OpenRead(path)));

    /// <summary>Opens a bundle from memory.</summary>
    public static Bundle? Load(byte[] bytes) => Open("The bundle", () => new(() => new MemoryStream(bytes, writable: false)));

    /// <summary>Reads the file's index in the background.</summary>
    public static AssetLoad<Bundle> LoadInBackground(string path) => OpenInBackground(path, () => new(() => File.OpenRead(path)));
    public static AssetLoad<Bundle> LoadInBackground(byte[] bytes) => OpenInBackground("The bundle", () => new(() => new MemoryStream(bytes, writable: false)));

    /// <param name="path">Of the asset, or the bare name of its file. Both also without ending.</param>
    public T? Load<T>(string path) where T : EngineObject => IsDestroyed ? null : store.Load<T>(path);

    /// <inheritdoc cref="Load{T}(string)"/>
    public AssetLoad<T> LoadInBackground<T>(string path) where T : EngineObject => store.LoadInBackground<T>(path);
    public List<T> LoadAll<T>(string folder = "") where T : EngineObject => IsDestroyed ? [] : store.LoadAll<T>(folder);
    public AssetLoad<T> LoadAllInBackground<T>(string folder = "") where T : EngineObject => new(() => LoadAll<T>(folder));

    /// <summary>Closes it. What came from it lives on, or is freed too.</summary>
    public void Unload(bool withAssets)
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        open.Remove(Name);
        foreach (var scene in Scenes) Engine.Scenes.Withdraw(scene);
        store.Close(withAssets);
    }

    static AssetLoad<Bundle> OpenInBackground(string what, Func<BundleFile> read) => new(() =>
    {
        var file = Read(what, read);
        return () => file is null ? null : Open(what, () => file);
    });

    static Bundle? Open(string what, Func<BundleFile> read)
    {
        if (Read(what, read) is not { } file) return null;
        if (open.Add(file.Name)) return new(file);
        Log.Error($"{what} can't be loaded: bundle {file.Name} is open already");
        return null;
    }

    static BundleFile? Read(string what, Func<BundleFile> read)
    {
        try { return read(); }
        catch (Exception error) // a damaged index can mean anything
        {
            Log.Error($"{what} can't be loaded: {error.Message}");
            return null;
        }
    }
}
