namespace Fernhold;

/// <summary>
/// Plays an engine scene. Mark the class with <c>[SceneEntrance("name of the scene")]</c>: it is made and assembled when
/// the scene is entered, and disposed when it is left.
/// </summary>
public abstract class SScene : SObject
{
    readonly Dictionary<string, SceneObject> ids = [];
    readonly Dictionary<string, List<SceneObject>> names = [], groups = [];

    protected SScene()
    {
        Clock = SWorld.RootTime.GetTime(this);
        Routines = Clock.GetCoroutineManager();
    }

    /// <summary>The scene's own clock. Its timers end with the scene.</summary>
    public VrelTime Clock { get; }
    public VrelCoroutine Routines { get; }

    /// <summary>The engine's scene.</summary>
    public Scene Scene { get; } = Scenes.Active;

    /// <summary>The scene has been entered, and all of its objects are awake.</summary>
    public abstract void Assemble();

    /// <summary>Starts a routine that ends with the scene. It follows <see cref="Clock"/>, and waits for routines that it yields.</summary>
    public VrelCoroutine.CoroutineID StartRoutine(IEnumerator steps) => Routines.Add(this, WithInner(steps));

    /// <summary>The first component of a type in this scene, switched on or not.</summary>
    public T Find<T>() where T : class =>
        Scene.Roots.Select(static root => root.GetInChildren<T>(includeInactive: true)).FirstOrDefault(static found => found is not null)
        ?? throw new InvalidOperationException($"Scene {Scene.Name} has no {typeof(T).Name}");

    // ---- scene objects by the names that others give them ----

    public SceneObject? GetByID(string id) => ids.GetValueOrDefault(id);
    public IReadOnlyList<SceneObject> GetByName(string name) => names.GetValueOrDefault(name) ?? [];
    public IReadOnlyList<SceneObject> GetGroup(string groupName) => groups.GetValueOrDefault(groupName) ?? [];

    public void RegisterID(string id, SceneObject go) => ids.TryAdd(id, go);

    public void UnRegisterID(string id, SceneObject go)
    {
        if (ReferenceEquals(GetByID(id), go)) ids.Remove(id);
    }

    public void RegisterName(string name, SceneObject go) => Add(names, name, go);
    public void UnRegisterName(string name, SceneObject go) => names.GetValueOrDefault(name)?.Remove(go);
    public void RegisterGroup(string groupName, SceneObject go) => Add(groups, groupName, go);
    public void UnRegisterGroup(string groupName, SceneObject go) => groups.GetValueOrDefault(groupName)?.Remove(go);

    protected override void OnDispose()
    {
        Routines.Dispose();
        Clock.Dispose();
    }

    /// <summary>The runner itself doesn't run routines that others yield.</summary>
    static IEnumerator WithInner(IEnumerator steps)
    {
        while (steps.MoveNext())
        {
            if (steps.Current is not IEnumerator inner)
            {
                yield return steps.Current;
                continue;
            }
            for (var all = WithInner(inner); all.MoveNext();) yield return all.Current;
        }
    }

    static void Add(Dictionary<string, List<SceneObject>> lists, string name, SceneObject go)
    {
        if (!lists.TryGetValue(name, out var list)) lists[name] = list = [];
        list.Add(go);
    }
}
