namespace Fernhold;

/// <summary>Scene objects that scripts find by an id, or by names below one another. <see cref="RegisterObject"/> enters them.</summary>
public static class VrelObjectRegistry
{
    static readonly Dictionary<string, SceneObject> _idRegistry = [];

    /// <summary>A registered object's place among the registered ones. Others between them don't count.</summary>
    public class ObjectTree(RegisterObject current)
    {
        public ObjectTree? Parent { get; private set; }
        public RegisterObject Current => current;
        public List<ObjectTree> Children { get; } = [];

        /// <summary>No other object is between it and its parent.</summary>
        public bool DirectChild { get; private set; }

        public void SetParent(ObjectTree? parent)
        {
            Parent?.Children.Remove(this);
            Parent = parent;
            parent?.Children.Add(this);
            DirectChild = parent is not null && ReferenceEquals(current.Transform.Parent, parent.Current.Transform);
        }
    }

    /// <summary>The first to take an id keeps it.</summary>
    public static void RegisterID(string id, SceneObject go)
    {
        if (GetByID(id) != null) Log.Error($"duplicated id: {id}, stop registering.");
        else _idRegistry[id] = go;
    }

    public static void UnRegisterID(string id, SceneObject go)
    {
        if (ReferenceEquals(GetByID(id), go)) _idRegistry.Remove(id);
    }

    public static SceneObject? GetByID(string id) => _idRegistry.GetValueOrDefault(id);

    /// <param name="go">Where the path begins.</param>
    /// <param name="namePath">Names of registered objects, each below the one before.</param>
    /// <param name="strict">Each must be a direct child.</param>
    public static SceneObject? GetByName(SceneObject? go, string[] namePath, bool strict = false)
    {
        var tree = go == null ? null : go!.Get<RegisterObject>()?.ObjectTree;
        foreach (string name in namePath) tree = tree?.Children.Find(child => child.Current.Name == name && (child.DirectChild || !strict));
        return tree?.Current.Object;
    }
}
