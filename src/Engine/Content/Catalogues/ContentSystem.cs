using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Content by key, from the catalogues loaded so far. Bundles open with the first handle that needs them and close with
/// the last. What can't be had gives a handle without a result, and a log line.
/// </summary>
public static class ContentSystem
{
    static readonly List<ContentCatalogue> catalogues = [];
    static readonly Dictionary<string, (Bundle Bundle, int Users)> open = [];

    /// <summary>Which handles have given an asset.</summary>
    static readonly ConditionalWeakTable<EngineObject, List<ContentHandle>> givers = [];

    public static IReadOnlyList<ContentCatalogue> Catalogues => catalogues;

    /// <summary>Turns the bundle's name in a catalogue into the path of its file.</summary>
    public static Func<ContentLocation, string>? Locate { get; set; }

    /// <summary>Knows keys that no catalogue has: gives their path among the built-in resources, or null.</summary>
    public static Func<string, string?>? BuiltIn { get; set; }

    public static bool Has(string? key) => key is not null && (Find(key) is not null || BuiltIn?.Invoke(key) is not null);
    public static ContentLocation? Find(string key) => catalogues.Select(catalogue => catalogue.Find(key)).FirstOrDefault(static found => found is not null);

    /// <summary>Catalogues added later are asked later.</summary>
    public static void Add(ContentCatalogue catalogue) => catalogues.Add(catalogue);
    public static void Remove(ContentCatalogue catalogue) => catalogues.Remove(catalogue);
    public static void Forget() => catalogues.Clear();

    public static ContentHandle<ContentCatalogue> LoadCatalogue(string path) => Follow(new AssetLoad<ContentCatalogue>(() =>
    {
        ContentCatalogue? catalogue = null;
        try { catalogue = ContentCatalogue.Read(File.ReadAllBytes(path)); }
        catch (Exception error) { Log.Error($"{path} can't be loaded: {error.Message}"); }
        return () =>
        {
            if (catalogue is not null) Add(catalogue);
            return catalogue;
        };
    }));

    public static ContentHandle<T> LoadAsset<T>(string key) where T : EngineObject =>
        Find(key) is { } location ? LoadAsset<T>(location) : Follow(Resources.LoadInBackground<T>(BuiltIn?.Invoke(key) ?? key));

    public static ContentHandle<T> LoadAsset<T>(ContentLocation location) where T : EngineObject
    {
        if (Open(location) is not { } bundle) return Done<T>(null);
        var handle = Follow(bundle.LoadInBackground<T>(location.File));
        Bind(handle, location);
        return handle;
    }

    /// <summary>Releases all handles that have given this asset.</summary>
    public static void Release(EngineObject? asset)
    {
        if (asset is null || !givers.TryGetValue(asset, out var handles)) return;
        givers.Remove(asset);
        foreach (var handle in handles) handle.Release();
    }

    /// <summary>Gives all of them together, in their order, when the last one is there. What can't be had is left out.</summary>
    public static ContentHandle<IList<T>> Join<T>(IReadOnlyList<ContentHandle<T>> parts)
    {
        var all = new ContentHandle<IList<T>>
        {
            Finish = () => { foreach (var part in parts) part.WaitForCompletion(); },
            Freed = () => { foreach (var part in parts) part.Release(); },
        };
        int missing = parts.Count;
        if (missing == 0) all.Give([]);
        foreach (var part in parts)
            part.Completed += _ => { if (--missing == 0) all.Give([.. parts.Where(static part => part.Succeeded).Select(static part => part.Result!)]); };
        return all;
    }

    /// <summary>For what needn't be waited for.</summary>
    public static ContentHandle<T> Done<T>(T? result)
    {
        var handle = new ContentHandle<T>();
        handle.Give(result);
        return handle;
    }

    /// <summary>Also finds scenes of the build and of open bundles, by name.</summary>
    /// <param name="activates">If false, the handle is done as soon as the scene is read, and <see cref="SceneInstance.Activate"/> enters it.</param>
    public static ContentHandle<SceneInstance> LoadScene(string key, SceneMode mode = SceneMode.Single, bool activates = true) =>
        Find(key) is { } location ? LoadScene(location, mode, activates) : LoadSceneByName(key, mode, activates);

    /// <summary>Looks only among the scenes of the build and of open bundles.</summary>
    /// <inheritdoc cref="LoadScene(string, SceneMode, bool)"/>
    public static ContentHandle<SceneInstance> LoadSceneByName(string name, SceneMode mode = SceneMode.Single, bool activates = true) =>
        Enter(Scenes.LoadInBackground(name, mode), null, activates);

    /// <inheritdoc cref="LoadScene(string, SceneMode, bool)"/>
    public static ContentHandle<SceneInstance> LoadScene(ContentLocation location, SceneMode mode = SceneMode.Single, bool activates = true)
    {
        if (Open(location) is not { } bundle) return Done<SceneInstance>(null);
        var source = bundle.Scenes.FirstOrDefault(scene => scene.Path == location.File);
        if (source is null) Log.Error($"There is no scene {location.File} in {location.Bundle}");
        return Enter(source is null ? null : Scenes.LoadInBackground(source, mode), location, activates);
    }

    static ContentHandle<SceneInstance> Enter(SceneLoad? load, ContentLocation? location, bool activates)
    {
        var handle = new ContentHandle<SceneInstance>();
        if (location is not null) Bind(handle, location, load);
        if (load is null)
        {
            handle.Give(null);
            return handle;
        }
        load.AllowActivation = activates;
        handle.CallOff = load.CallOff;
        var scene = new SceneInstance(load);
        load.Ready += () =>
        {
            handle.Tell(Scenes.HeldProgress);
            if (load.IsBroken) load.AllowActivation = true; // which tells why
            else if (!activates) handle.Give(scene);
        };
        load.Completed += _ =>
        {
            handle.Give(load.Scene is null ? null : scene);
            if (load.Scene is null) handle.Release(); // it was read, but called off
        };
        Scenes.Unloaded += ReleaseWithScene;
        handle.Released += _ => Scenes.Unloaded -= ReleaseWithScene;
        return handle;

        void ReleaseWithScene(Scene gone)
        {
            if (ReferenceEquals(gone, scene.Scene) && !handle.OutlivesScene) handle.Release();
        }
    }

    /// <summary>Leaves the scene, or gives it up if it isn't entered yet.</summary>
    /// <param name="releases">The handle goes with the scene.</param>
    /// <returns>Done when the scene is gone.</returns>
    public static ContentHandle<SceneInstance> UnloadScene(ContentHandle<SceneInstance> handle, bool releases = true)
    {
        handle.OutlivesScene = !releases;
        if (handle.Result?.Scene is { IsLoaded: true }) return UnloadScene(handle.Result);
        handle.CallOff?.Invoke();
        if (releases) handle.Release();
        return Done(handle.Result);
    }

    /// <inheritdoc cref="UnloadScene(ContentHandle{SceneInstance}, bool)"/>
    public static ContentHandle<SceneInstance> UnloadScene(SceneInstance instance)
    {
        if (instance.Scene is not { IsLoaded: true } scene || Scenes.Unload(scene) is not { } leaving) return Done(instance);
        var gone = new ContentHandle<SceneInstance>();
        leaving.Completed += _ => gone.Give(instance);
        return gone;
    }

    static ContentHandle<T> Follow<T>(AssetLoad<T> load) where T : EngineObject
    {
        var handle = new ContentHandle<T> { Finish = () => load.Finish() };
        load.Completed += _ =>
        {
            if (load.Asset is { } asset) givers.GetOrCreateValue(asset).Add(handle); // sooner than listeners, who may release it
            handle.Give(load.Asset);
        };
        return handle;
    }

    static Bundle? Open(ContentLocation location)
    {
        if (open.TryGetValue(location.Bundle, out var known))
        {
            open[location.Bundle] = (known.Bundle, known.Users + 1);
            return known.Bundle;
        }
        string path = Locate?.Invoke(location) ?? location.Bundle;
        var bundle = path.Split('/', '\\').Contains("..") ? null : Bundle.Load(path);
        if (bundle is not null) open[location.Bundle] = (bundle, 1);
        else Log.Error($"The bundle {location.Bundle} can't be had");
        return bundle;
    }

    /// <param name="scene">What is still being read needs the bundle, also when the load was given up.</param>
    static void Bind(ContentHandle handle, ContentLocation location, SceneLoad? scene = null)
    {
        if (!handle.IsValid) Close(location);
        else if (scene is null) handle.Freed = () => Close(location);
        else handle.Freed = () => scene.AfterReading(() => Close(location));
    }

    static void Close(ContentLocation location)
    {
        var (bundle, users) = open[location.Bundle];
        if (users > 1) open[location.Bundle] = (bundle, users - 1);
        else
        {
            open.Remove(location.Bundle);
            bundle.Unload(withAssets: false); // others may still show what came from it
        }
    }
}
