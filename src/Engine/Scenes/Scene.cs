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
        if (thing.IsDestroyed) return;
        if (thing.Transform.Parent is not null)
        {
            thing.Transform.LeaveParent();
            thing.Scene = null;
        }
        if (ReferenceEquals(thing.Scene, this)) return;
        thing.Scene?.Lose(thing);
        roots.Add(thing);
        thing.Transform.Adopt(this);
        thing.WakeTree();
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
        foreach (var root in roots.ToArray()) root.DestroyNow();
        roots.Clear();
        IsLoaded = false;
    }
}
