namespace Engine;

/// <summary>A loaded scene: its root objects and where it came from.</summary>
public sealed class Scene
{
    readonly List<SceneObject> roots = [];

    internal Scene(string name, string path = "", int buildIndex = -1)
    {
        Name = name;
        Path = path;
        BuildIndex = buildIndex;
    }

    public string Name { get; }
    public string Path { get; }

    /// <summary>Place in the build list, -1 for scenes outside it.</summary>
    public int BuildIndex { get; }
    public bool IsLoaded { get; internal set; }
    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>Makes the object a root of this scene.</summary>
    public void Take(SceneObject thing)
    {
        if (thing.IsDying) return;
        AddRoot(thing);
        thing.WakeTree();
    }

    /// <summary>The same without waking it, for who still has to put it in its place.</summary>
    internal void AddRoot(SceneObject thing)
    {
        if (thing.Transform.Parent is not null) thing.Transform.LeaveParent();
        else if (ReferenceEquals(thing.Scene, this)) return;
        else thing.Scene?.Lose(thing);
        roots.Add(thing);
        thing.Transform.Adopt(this);
    }

    /// <summary>Takes freshly read objects and wakes them together.</summary>
    internal void Take(SceneObject[] things)
    {
        roots.AddRange(things);
        foreach (var thing in things) thing.Transform.Adopt(this);
        SceneObject.Wake(things);
    }

    internal void Lose(SceneObject thing) => roots.Remove(thing);
    internal int IndexOf(SceneObject thing) => roots.IndexOf(thing);

    internal void Reorder(SceneObject thing, int index)
    {
        roots.Remove(thing);
        roots.Insert(Math.Clamp(index, 0, roots.Count), thing);
    }

    internal void Clear()
    {
        // One by one: last callbacks may let children go, which become roots.
        while (roots.Count > 0) roots[0].DestroyNow();
        IsLoaded = false;
    }
}
