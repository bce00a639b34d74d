namespace Lumetto.CodingTools;

// Locations, several assets at once, and copies of templates.
public static partial class ContentCatalogManager
{
    /// <param name="keys">Those that no project has are left out.</param>
    /// <param name="mode">What they mean together.</param>
    /// <param name="type">For callers: a key leads to one thing, whatever its type.</param>
    public static ContentHandle<IList<ContentLocation>> LoadResourceLocationsAsync(IList<object> keys, MergeMode mode, Type? type = null) =>
        ContentSystem.Done<IList<ContentLocation>>(Locate(keys, mode));
    public static ContentHandle<IList<ContentLocation>> LoadResourceLocationsAsync(object key, Type? type = null) => LoadResourceLocationsAsync([key], MergeMode.Union, type);

    /// <summary>Not shared with others, and released alone.</summary>
    public static ContentHandle<T> LoadAssetAsync<T>(ContentLocation location) where T : EngineObject => ContentSystem.LoadAsset<T>(location);

    /// <param name="keys">Of the assets.</param>
    /// <param name="callback">Gets each as soon as it is there.</param>
    /// <param name="mode">What the keys mean together.</param>
    public static ContentHandle<IList<T>> LoadAssetsAsync<T>(IList<object> keys, Action<T>? callback, MergeMode mode) where T : EngineObject => LoadAssetsAsync(Locate(keys, mode), callback);
    public static ContentHandle<IList<T>> LoadAssetsAsync<T>(object key, Action<T>? callback) where T : EngineObject => Join([ContentSystem.LoadAsset<T>(key.ToString()!)], callback);
    public static ContentHandle<IList<T>> LoadAssetsAsync<T>(IList<ContentLocation> locations, Action<T>? callback) where T : EngineObject =>
        Join([.. locations.Select(ContentSystem.LoadAsset<T>)], callback);

    /// <summary>Copies a template into the scene. The copy goes when its handle is released, and the other way round.</summary>
    /// <param name="key">Of the template.</param>
    /// <param name="parameters">Where the copy goes.</param>
    /// <param name="trackHandle">Lets <see cref="ReleaseInstance(SceneObject)"/> find it.</param>
    public static ContentHandle<SceneObject> InstantiateAsync(object key, InstantiationParameters parameters, bool trackHandle = true) =>
        Copy(ContentSystem.LoadAsset<SceneObject>(key.ToString()!), parameters, trackHandle);
    public static ContentHandle<SceneObject> InstantiateAsync(ContentLocation location, InstantiationParameters parameters, bool trackHandle = true) =>
        Copy(ContentSystem.LoadAsset<SceneObject>(location), parameters, trackHandle);

    public static ContentHandle<SceneObject> InstantiateAsync(object key, Transform? parent = null, bool instantiateInWorldSpace = false, bool trackHandle = true) =>
        InstantiateAsync(key, new InstantiationParameters(parent, instantiateInWorldSpace), trackHandle);
    public static ContentHandle<SceneObject> InstantiateAsync(ContentLocation location, Transform? parent = null, bool instantiateInWorldSpace = false, bool trackHandle = true) =>
        InstantiateAsync(location, new InstantiationParameters(parent, instantiateInWorldSpace), trackHandle);
    public static ContentHandle<SceneObject> InstantiateAsync(object key, Vector3 position, Quaternion rotation, Transform? parent = null, bool trackHandle = true) =>
        InstantiateAsync(key, new InstantiationParameters(parent, Position: position, Rotation: rotation), trackHandle);
    public static ContentHandle<SceneObject> InstantiateAsync(ContentLocation location, Vector3 position, Quaternion rotation, Transform? parent = null, bool trackHandle = true) =>
        InstantiateAsync(location, new InstantiationParameters(parent, Position: position, Rotation: rotation), trackHandle);

    /// <summary>False for an object that didn't come from here, which stays.</summary>
    public static bool ReleaseInstance(SceneObject instance) => instance.Get<ContentInstance>() is { Handle: { } handle } && ReleaseInstance(handle);
    public static bool ReleaseInstance(ContentHandle handle)
    {
        handle.Release();
        return true;
    }

    static List<ContentLocation> Locate(IList<object> keys, MergeMode mode)
    {
        var found = keys.Select(static key => ContentSystem.Find(key.ToString()!)).ToArray();
        if (mode == MergeMode.Intersection && found.Distinct().Count() > 1) return [];
        var known = found.OfType<ContentLocation>().Distinct();
        return [.. mode == MergeMode.UseFirst ? known.Take(1) : known];
    }

    static ContentHandle<IList<T>> Join<T>(ContentHandle<T>[] parts, Action<T>? callback) where T : EngineObject
    {
        foreach (var part in parts)
            part.Completed += _ => { if (part.Result is { } asset) callback?.Invoke(asset); };
        return ContentSystem.Join(parts);
    }

    static ContentHandle<SceneObject> Copy(ContentHandle<SceneObject> template, InstantiationParameters parameters, bool isTracked)
    {
        ContentInstance? instance = null;
        var handle = template.Then(found =>
        {
            if (parameters.Parent is { IsDestroyed: true }) return null; // the place that wanted it has gone
            var copy = parameters.Copy(found);
            if (copy == null) return null; // it has ended itself as it woke
            instance = copy.Add<ContentInstance>();
            return copy;
        });
        handle.Completed += _ => instance?.Follow(handle, isTracked);
        return handle;
    }
}
