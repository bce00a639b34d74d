namespace Engine;

/// <summary>A thing in a scene: a place in space and any number of components that make it look and act.</summary>
public sealed class SceneObject : EngineObject
{
    readonly List<Component> components = [];
    bool active = true;

    /// <summary>Makes an object in the active scene, or under a parent.</summary>
    public SceneObject(string name = "", Transform? parent = null) : this(name, isRect: parent is RectTransform, parent) { }

    internal SceneObject(string name, bool isRect, Transform? parent, bool asTemplate = false)
    {
        Name = name;
        Transform = isRect ? new RectTransform() : new Transform();
        Transform.Attach(this);
        Transform.IsAwake = true;
        components.Add(Transform);
        if (parent != null) Transform.SetParent(parent, keepWorldPlace: false);
        else if (!asTemplate) Scenes.Active.Take(this);
    }

    /// <summary>Makes an object outside of every scene, to be authored and saved: nothing on it or below it ever wakes.</summary>
    public static SceneObject NewTemplate(string name, bool isRect = false) => new(name, isRect, null, asTemplate: true);

    public Transform Transform { get; private set; }
    public string Tag { get; set; } = "";

    /// <summary>0 to 31: what cameras draw and ray casts meet. See <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>Null for templates and destroyed objects.</summary>
    public Scene? Scene { get; internal set; }
    public bool IsTemplate => Root.Scene is null;

    /// <summary>For a template, where it was loaded from, as scene files write it.</summary>
    public string Source { get; internal set; } = "";

    /// <summary>Its own switch; an inactive parent switches it off too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (IsLeaving)
            {
                IsLeaving = false;
                Active = false; // also if it is shown again: then it begins anew
            }
            if (active == value) return;
            active = value;
            WakeTree();
        }
    }

    public bool ActiveInScene { get; private set; }

    /// <summary>The last call before it is switched off is under way.</summary>
    public bool IsLeaving { get; private set; }

    public IReadOnlyList<Component> Components => components;

    SceneObject Root
    {
        get
        {
            var top = Transform;
            while (top.Parent is { } parent) top = parent;
            return top.Object;
        }
    }

    /// <summary>Switches it off after a last call, which still finds it active. If that call shows it again, it stays.</summary>
    public void SwitchOffAfter(Action? lastCall)
    {
        IsLeaving = true;
        lastCall.Tell();
        if (IsLeaving) Active = false;
    }

    // ---- components ----

    /// <summary>Adds a component. On an active object its created and enabled callbacks run inside this call, started comes later.</summary>
    public T Add<T>() where T : Component, new() => (T)AddReady(new T());

    /// <summary>Adds a component that is set up already: <c>Add(new Spring { Force = 3 })</c>.</summary>
    public T Add<T>(T component) where T : Component => (T)AddReady(component);

    public Component Add(Type type) => AddReady((Component)Activator.CreateInstance(type)!);

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of that type or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed) return found;
        return null;
    }

    public Component? Get(Type type) => components.Find(component => type.IsInstanceOfType(component) && !component.IsDestroyed);

    public IEnumerable<T> GetAll<T>() where T : class => components.ToArray().OfType<T>();

    /// <summary>On this object or below it, depth first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInScene && !IsTemplate) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in Transform.Children)
        {
            if (!includeInactive && !child.Object.active) continue;
            if (child.Object.GetInChildren<T>(includeInactive) is { } found) return found;
        }
        return null;
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        if (includeInactive || ActiveInScene || IsTemplate) Collect(found, includeInactive);
        return found;
    }

    /// <summary>On this object or above it, the nearest first.</summary>
    public T? GetInParents<T>(bool includeInactive = false) where T : class
    {
        for (var level = Transform; level is not null; level = level.Parent)
            if ((includeInactive || level.Object.ActiveInScene) && level.Object.Get<T>() is { } found) return found;
        return null;
    }

    // ---- finding ----

    /// <summary>The first active object of that name, or at that path ("Street/House/Door").</summary>
    public static SceneObject? Find(string path)
    {
        string[] names = path.Trim('/').Split('/');
        bool onlyRoots = path.StartsWith('/');
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Roots)
                if (Find(root, names, onlyRoots) is { } found) return found;
        return null;
    }

    public static SceneObject? FindWithTag(string tag) =>
        Everything().FirstOrDefault(thing => thing.Tag == tag && thing.ActiveInScene);

    /// <summary>All loaded components of a type or interface, inactive ones included, in order of creation. Templates are never among them.</summary>
    public static List<T> All<T>() where T : class
    {
        var found = new List<T>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Roots) root.Collect(found, includeInactive: true);
        found.Sort(static (a, b) => ((Component)(object)a).Id.CompareTo(((Component)(object)b).Id));
        return found;
    }

    /// <summary>The first active component of a type.</summary>
    public static T? First<T>() where T : class => All<T>().Find(static found => ((Component)(object)found).IsActiveAndEnabled);

    /// <summary>Every object of every loaded scene, parents before their children.</summary>
    public static List<SceneObject> Everything()
    {
        var found = new List<SceneObject>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Roots) root.Collect(found);
        return found;
    }

    public List<SceneObject> WithAllBelow()
    {
        var found = new List<SceneObject>();
        Collect(found);
        return found;
    }

    void Collect(List<SceneObject> found)
    {
        found.Add(this);
        foreach (var child in Transform.Children) child.Object.Collect(found);
    }

    void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !active) return;
        foreach (var component in components)
            if (component is T wanted && !component.IsDestroyed) found.Add(wanted);
        foreach (var child in Transform.Children) child.Object.Collect(found, includeInactive);
    }

    // ---- messages by text ----

    /// <summary>Calls the method of that name, public or not, on every component. Unknown names are ignored.</summary>
    public void Send(string method) => Send(method, null, hasArgument: false);
    public void Send(string method, object? argument) => Send(method, argument, hasArgument: true);

    /// <summary>The same on this object and everything active below it.</summary>
    public void Broadcast(string method, object? argument = null)
    {
        foreach (var thing in WithAllBelow())
            if (thing.ActiveInScene) thing.Send(method, argument, argument is not null);
    }

    internal void Send(string method, object? argument, bool hasArgument)
    {
        foreach (var component in components.ToArray())
            if (!component.IsDestroyed) component.Receive(method, argument, hasArgument);
    }

    // ---- copying and lasting ----

    /// <summary>Copies this object or template with all below it. The copy wakes inside this call, so set a template inactive to prepare it first.</summary>
    public SceneObject Copy(Transform? parent = null, bool keepWorldPlace = false) =>
        Copying.Copy(this, parent, keepWorldPlace ? copy => copy.SetWorld(Transform.Position, Transform.Rotation, Transform.Scale) : null);

    public SceneObject Copy(Vector3 position, Quaternion? rotation = null, Transform? parent = null) =>
        Copying.Copy(this, parent, transform =>
        {
            transform.Position = position;
            if (rotation is { } turned) transform.Rotation = turned;
        });

    /// <summary>Keeps this root object when the scene changes.</summary>
    public void Keep() => Scenes.Kept.Take(Root);

    // ---- destruction ----

    /// <summary>Ends this object with all below it at the end of the frame, or after some seconds.</summary>
    public void Destroy(float seconds = 0) => Destruction.Plan(this, seconds);

    public void DestroyNow()
    {
        if (IsDestroyed) return;
        EndTree();
        Transform.LeaveParent();
        Scene?.Lose(this);
        Transform.Adopt(null);
    }

    void EndTree()
    {
        if (IsDestroyed) return;
        IsDying = true;
        ActiveInScene = false; // first, so that nothing wakes any more that the last callbacks add
        bool isEmpty;
        do
        {
            isEmpty = true;
            foreach (var component in components.ToArray())
            {
                if (component is Engine.Transform || component.IsDestroyed) continue;
                component.EndLife();
                isEmpty = false;
            }
            foreach (var child in Transform.Children.ToArray())
            {
                if (child.IsDestroyed || !ReferenceEquals(child.Parent, Transform)) continue; // a callback has just saved it
                child.Object.EndTree();
                isEmpty = false;
            }
        }
        while (!isEmpty);
        IsDestroyed = true;
        Transform.EndLife();
    }

    // ---- what the engine calls ----

    /// <summary>Its last callbacks are running: it can't go anywhere any more.</summary>
    internal bool IsDying { get; private set; }

    /// <summary>Puts a component in place without waking it.</summary>
    internal void Place(Component component)
    {
        if (component is Engine.Transform transform) Replace(transform);
        else
        {
            component.Attach(this);
            components.Add(component);
        }
    }

    internal void PresetActive(bool value) => active = value;

    internal void Forget(Component component) => components.Remove(component);

    /// <summary>Brings everything below in line with its own and its parents' switches: parents first, then execution order.</summary>
    internal void WakeTree() => Wake([this]);

    /// <summary>The same for all roots of a scene at once, so that execution order holds across them.</summary>
    internal static void Wake(IEnumerable<SceneObject> things)
    {
        var changed = new List<Component>();
        foreach (var thing in things) thing.Spread(changed);
        if (changed.Exists(static component => component.Order != 0))
            changed = [.. changed.OrderBy(static component => component.Order)];
        // Wakes what was switched on and ends the run of what was switched off.
        foreach (var component in changed)
        {
            if (!component.Object.ActiveInScene) component.Running?.StopAll();
            component.Wake();
            component.UpdateRunning();
        }
    }

    void Spread(List<Component> changed)
    {
        bool now = active && !IsDestroyed && (Transform.Parent is { } parent ? parent.Object.ActiveInScene : Scene is not null);
        if (now == ActiveInScene) return;
        ActiveInScene = now;
        Transform.OnActivity();
        foreach (var component in components)
            if (component is not Engine.Transform) changed.Add(component);
        foreach (var child in Transform.Children) child.Object.Spread(changed);
    }

    Component AddReady(Component component)
    {
        if (IsDestroyed) throw new InvalidOperationException($"{Name} is destroyed: it can't get a {component.GetType().Name}");
        if (ComponentKind.Of(component.GetType()).Needs is { } needed && Get(needed) is null) Add(needed);
        Place(component);
        component.Wake();
        return component;
    }

    /// <summary>A plain transform gives way to a rectangle's, with its place, parent and children.</summary>
    void Replace(Transform transform)
    {
        transform.Attach(this);
        transform.IsAwake = true;
        transform.TakeOver(Transform);
        components[0] = transform;
        Transform = transform;
    }

    static SceneObject? Find(SceneObject thing, string[] path, bool onlyRoots)
    {
        if (!thing.ActiveInScene) return null;
        if (Follow(thing, path) is { } found) return found;
        if (onlyRoots) return null;
        foreach (var child in thing.Transform.Children)
            if (Find(child.Object, path, false) is { } below) return below;
        return null;
    }

    static SceneObject? Follow(SceneObject thing, ReadOnlySpan<string> path)
    {
        if (!thing.ActiveInScene || thing.Name != path[0]) return null;
        if (path.Length == 1) return thing;
        foreach (var child in thing.Transform.Children)
            if (Follow(child.Object, path[1..]) is { } found) return found;
        return null;
    }
}
