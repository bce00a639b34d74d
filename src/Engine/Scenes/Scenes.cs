namespace Engine;

/// <summary>Loads, unloads and lists scenes. A new scene takes its place at the start of a frame, never in the middle of one.</summary>
public static class Scenes
{
    /// <summary>Progress at which a load waits for leave to activate.</summary>
    public const float HeldProgress = 0.9f;

    static readonly List<Scene> loaded = [];
    static readonly List<SceneLoad> loads = [];
    static readonly List<(Scene Scene, Operation Done)> unloads = [];
    static readonly List<SceneSource> extra = [];
    static Scene active = Begin();

    /// <summary>A load is complete. For a single load the new scene is already the active one.</summary>
    public static event Action<Scene, SceneMode>? Loaded;
    public static event Action<Scene>? Unloaded;

    /// <summary>Old scene, new scene.</summary>
    public static event Action<Scene, Scene>? ActiveChanged;

    /// <summary>The scenes of the build: 0 is the first scene, 1 the home scene.</summary>
    public static List<SceneSource> Build { get; } = [];

    /// <summary>Fills <see cref="Build"/> with what the packed content lists, one name in each line.</summary>
    public static void ReadBuild()
    {
        string list = Path.Combine(Folders.Scenes, "build.txt");
        var files = new FolderSource(Folders.Scenes);
        if (File.Exists(list)) Build.AddRange(File.ReadLines(list).Select(name => SceneSource.In(files, name + ".scene")));
        if (Build.Count == 0) Log.Error($"There is no content in {Folders.Content}");
    }

    /// <summary>The place of objects that survive scene changes.</summary>
    public static Scene Kept { get; } = new("Kept") { IsLoaded = true };

    /// <summary>Loaded scenes in order of loading, the kept objects last.</summary>
    public static IEnumerable<Scene> All => loaded.Append(Kept);

    /// <summary>Where new objects go.</summary>
    public static Scene Active
    {
        get => active;
        set
        {
            if (ReferenceEquals(active, value) || !value.IsLoaded) return;
            var old = active;
            active = value;
            ActiveChanged.Tell(old, value);
        }
    }

    public static int Count => loaded.Count;
    public static Scene? Find(string name) => loaded.Find(scene => Matches(scene.Name, scene.Path, name));

    /// <summary>A scene is on its way that will take the place of all others.</summary>
    public static bool IsChanging => loads.Exists(static load => load.Mode == SceneMode.Single);

    /// <summary>Adds a scene that came with a bundle and leaves with it. Of several with one name, the last one is found.</summary>
    public static void Offer(SceneSource source) => extra.Insert(0, source);
    public static void Withdraw(SceneSource source) => extra.Remove(source);

    /// <summary>Whether a scene of that name or path can be loaded.</summary>
    public static bool Has(string name) => Locate(name) is not null;

    /// <summary>Loads at the start of the next frame. An unknown scene gives nothing and a log line.</summary>
    /// <remarks>A single load calls off whatever was asked for before it and is still held back.</remarks>
    public static SceneLoad? Load(string name, SceneMode mode = SceneMode.Single) => Order(Locate(name), name, mode);
    public static SceneLoad? Load(int buildIndex, SceneMode mode = SceneMode.Single) => Order(At(buildIndex), buildIndex, mode);

    public static SceneLoad? Load(SceneSource source, SceneMode mode = SceneMode.Single) => Order(source, source.Name, mode);

    /// <summary>Reads the scene in the background. Its objects appear at the start of a later frame.</summary>
    public static SceneLoad? LoadInBackground(string name, SceneMode mode = SceneMode.Single) => Start(Order(Locate(name), name, mode));
    public static SceneLoad? LoadInBackground(int buildIndex, SceneMode mode = SceneMode.Single) => Start(Order(At(buildIndex), buildIndex, mode));
    public static SceneLoad? LoadInBackground(SceneSource source, SceneMode mode = SceneMode.Single) => Start(Order(source, source.Name, mode));

    public static Operation? Unload(Scene scene)
    {
        if (!CanUnload(scene)) return null;
        var done = new Operation();
        unloads.Add((scene, done));
        return done;
    }

    /// <summary>Gives up whatever is on its way, but for one load.</summary>
    public static void CallOffAllBut(SceneLoad? load)
    {
        for (int i = loads.Count - 1; i >= 0; i--)
            if (i < loads.Count && !ReferenceEquals(loads[i], load)) CallOff(loads[i]);
    }

    internal static void Activate()
    {
        while (unloads.Count > 0)
        {
            var (scene, done) = unloads[0];
            unloads.RemoveAt(0);
            if (CanUnload(scene)) Remove(scene); // asked again, since others may have gone meanwhile
            done.Complete();
        }
        if (loads.Count == 0) return;
        // In the order asked for. Those that are held back are passed by; what is asked for meanwhile has its turn in the next frame.
        foreach (var load in loads.ToArray())
        {
            if (load.IsDone) continue;
            if (load.Reading is { IsCompleted: false }) return;
            load.BeReady();
            if (load.AllowActivation) Enter(load);
        }
    }

    internal static void CallOff(SceneLoad load)
    {
        if (loads.Remove(load)) load.Complete();
    }

    static void Enter(SceneLoad load)
    {
        // It would come up later, in the middle of the new scene.
        while (load.Mode == SceneMode.Single && loads.IndexOf(load) > 0) CallOff(loads[0]);
        if (!loads.Remove(load)) return; // a listener has cancelled it
        SceneObject[] objects;
        try { objects = load.Reading is { } reading ? reading.GetAwaiter().GetResult() : load.Source.Read(); }
        catch (Exception error)
        {
            Log.Error($"Scene {load.Source.Name} can't be read");
            Log.Exception(error);
            load.IsBroken = true;
            load.Complete();
            return;
        }
        Enter(load, objects);
    }

    static void Enter(SceneLoad load, SceneObject[] objects)
    {
        var scene = new Scene(load.Source.Name, load.Source.Path, Build.IndexOf(load.Source)) { IsLoaded = true };
        var before = active;
        active = scene; // what its objects make while they wake belongs to it
        if (load.Mode == SceneMode.Single)
            foreach (var old in loaded.ToArray()) Remove(old);
        loaded.Add(scene);
        try { load.Source.Build?.Invoke(); }
        catch (Exception error) { Log.Exception(error); }
        scene.Take(objects);
        load.Scene = scene;
        if (load.Mode == SceneMode.Single) ActiveChanged.Tell(before, scene);
        else if (ReferenceEquals(active, scene)) active = before;
        Loaded.Tell(scene, load.Mode);
        Callbacks.Tell(Callback.SceneLoaded, component => component.CallSceneLoaded(scene));
        load.Complete();
    }

    static bool CanUnload(Scene scene)
    {
        if (loaded.Count > 1 && loaded.Contains(scene)) return true;
        Log.Error($"Scene {scene.Name} can't be unloaded: it is the only one or not loaded");
        return false;
    }

    static void Remove(Scene scene)
    {
        loaded.Remove(scene);
        if (ReferenceEquals(active, scene)) Active = loaded[0]; // first, so that last callbacks make their new objects there
        scene.Clear();
        Unloaded.Tell(scene);
    }

    static SceneLoad? Order(SceneSource? source, object asked, SceneMode mode)
    {
        if (source is null)
        {
            Log.Error($"There is no scene {asked}");
            return null;
        }
        var load = new SceneLoad(source, mode);
        loads.Add(load);
        return load;
    }

    static SceneLoad? Start(SceneLoad? load)
    {
        // On a thread of its own: each thread keeps the megabytes that it borrows for reading as long as it lives.
        if (load is { Source.Build: null })
            load.Reading = Task.Factory.StartNew(load.Source.Read, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        return load;
    }

    static SceneSource? At(int index) => index >= 0 && index < Build.Count ? Build[index] : null;

    static SceneSource? Locate(string name) =>
        Build.Find(source => Matches(source.Name, source.Path, name)) ?? extra.Find(source => Matches(source.Name, source.Path, name));

    static bool Matches(string name, string path, string asked) => name == asked || path == asked;

    static Scene Begin()
    {
        var scene = new Scene("") { IsLoaded = true };
        loaded.Add(scene);
        return scene;
    }
}
