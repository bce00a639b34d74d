using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Assets by path without ending, in bundles also by their file's bare name; read once and shared. A missing or damaged
/// file gives nothing and a log line. Any thread may load.
/// </summary>
public sealed class AssetStore
{
    static readonly ConcurrentDictionary<string, AssetStore> open = new();

    readonly ConcurrentDictionary<(string File, Func<byte[], EngineObject?> Reader), KeptAsset> loaded = new();
    readonly Lazy<ILookup<string, string>> files, names;
    readonly IFileSource source;
    readonly string prefix;

    /// <param name="name">How scene files refer to this store ("name:path"); empty for the built-in resources.</param>
    /// <param name="source">Where its files come from.</param>
    public AssetStore(string name, IFileSource source)
    {
        this.source = source;
        prefix = name == "" ? "" : name + ":";
        files = new(() => source.Paths.ToLookup(static path => Key(Path.ChangeExtension(path, null)), StringComparer.Ordinal));
        names = new(() => source.Paths.ToLookup(static path => Key(Path.GetFileNameWithoutExtension(path)), StringComparer.Ordinal));
        open[prefix] = this;
    }

    public T? Load<T>(string path) where T : EngineObject => (T?)Load(typeof(T), path);

    public EngineObject? Load(Type type, string path)
    {
        if (Peek(type, path) is { } found) return found;
        Log.Error($"There is no {type.Name} at {prefix}{path}");
        return null;
    }

    /// <summary>The same, without a log line when it isn't there.</summary>
    public EngineObject? Peek(Type type, string path) => Find(type, path, files.Value) ?? (prefix == "" ? null : Find(type, path, names.Value));

    EngineObject? Find(Type type, string path, ILookup<string, string> files)
    {
        string key = Key(path);
        string? ending = null;
        if (!files.Contains(key) && Path.GetExtension(key) is { Length: > 0 } given && files.Contains(key[..^given.Length]))
        {
            ending = given;
            key = key[..^given.Length];
        }
        foreach (string file in files[key])
        {
            string fileEnding = Path.GetExtension(file).ToLowerInvariant();
            if (ending is not null && ending != fileEnding || AssetReaders.For(fileEnding, type) is not { } read) continue;
            var asset = Read(file, read);
            if (asset is SceneObject template && type != typeof(SceneObject)) return template.Get(type);
            if (type.IsInstanceOfType(asset)) return asset;
        }
        return null;
    }

    /// <summary>Reads in the background; the result is there when the operation is done.</summary>
    public AssetLoad<T> LoadInBackground<T>(string path) where T : EngineObject => new(() =>
    {
        var asset = Load<T>(path);
        return () => asset;
    });

    /// <summary>All assets of a type below a folder, in order of their paths.</summary>
    public List<T> LoadAll<T>(string folder = "") where T : EngineObject
    {
        string start = folder == "" ? "" : Key(folder).TrimEnd('/') + "/";
        return [.. files.Value.Select(static entry => entry.Key).Where(key => key.StartsWith(start, StringComparison.Ordinal))
            .Order(StringComparer.Ordinal).Select(key => (T?)Find(typeof(T), key, files.Value)).OfType<T>()];
    }

    /// <summary>What has been read of a type and is still there, in all open stores.</summary>
    public static IEnumerable<T> Loaded<T>() => open.Values.SelectMany(static store => store.loaded.Values).Select(static kept => kept.Current).OfType<T>();

    /// <summary>Forgets an asset, so that the next load reads it anew, and frees what it holds.</summary>
    public void Unload(EngineObject asset)
    {
        foreach (var (key, kept) in loaded)
            if (ReferenceEquals(kept.Current, asset)) loaded.TryRemove(key, out _);
        (asset as Asset)?.Unload();
    }

    /// <summary>Keeps an asset no longer than others refer to it.</summary>
    public void LetGo(EngineObject asset)
    {
        foreach (var kept in loaded.Values)
            if (ReferenceEquals(kept.Current, asset)) kept.LetGo();
    }

    /// <summary>
    /// Unloads what is no longer referred to, in all open stores, with its memory and its place on the graphics card.
    /// Whatever is still in use stays shared.
    /// </summary>
    public static Operation UnloadUnused()
    {
        foreach (var store in open.Values)
            foreach (var kept in store.loaded.Values) kept.LetGo();
        var done = new Operation();
        Task.Run(() =>
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            MainThread.Post(done.Complete);
        });
        return done;
    }

    /// <summary>Closes the store. What was loaded from it lives on, or is freed too.</summary>
    public void Close(bool withAssets)
    {
        open.TryRemove(new(prefix, this));
        if (withAssets)
            foreach (var kept in loaded.Values) (kept.Current as Asset)?.Unload();
        loaded.Clear();
    }

    /// <summary>Finds what a scene file refers to.</summary>
    internal static EngineObject? Resolve(Type type, string reference)
    {
        int colon = reference.IndexOf(':');
        string prefix = reference[..(colon + 1)];
        if (prefix == "") return Resources.Store.Load(type, reference);
        if (open.TryGetValue(prefix, out var store)) return store.Load(type, reference[(colon + 1)..]);
        Log.Error($"{reference} is in a bundle that isn't loaded");
        return null;
    }

    EngineObject? Read(string file, Func<byte[], EngineObject?> read) => loaded.GetOrAdd((file, read), static _ => new()).Get(() =>
    {
        try
        {
            var asset = read(source.Read(file));
            string reference = prefix + file;
            if (asset is Asset shared)
            {
                shared.Source = reference;
                if (shared.Name == "") shared.Name = Path.GetFileNameWithoutExtension(file);
            }
            else if (asset is SceneObject template) template.Source = reference;
            return asset;
        }
        catch (Exception error)
        {
            Log.Error($"{prefix}{file} can't be read: {error.Message}");
            return null;
        }
    });

    static string Key(string path) => path.Replace('\\', '/').Trim('/').ToLowerInvariant();
}
