/*
 * Registers a scene object by its id and links it into a tree of registered objects that is
 * searched by name. Creation initialises this component and then those below it, inactive ones
 * included, and the flags make each step run once. Linking looks upward for a registered ancestor
 * and is repeated when the parent changes. Destruction takes back the ids from here down and
 * leaves the tree.
 */
using Lumetto.Yiro;

namespace Fernhold;

/// <summary>Enters its object into the <see cref="VrelObjectRegistry"/>, before other components look for it.</summary>
[ScriptExecutionOrder(-1000), ExecutionOrder(-1000)]
public class RegisterObject : Component
{
    [Authored] bool _goNameAsId, _goNameAsName;
    [Authored] string _id = "", _name = "";

    bool _inited, _destroyed;

    /// <summary>For paths. Not the object's own name, unless it is authored so.</summary>
    public override string Name { get => _name; set => _name = value; }

    public VrelObjectRegistry.ObjectTree? ObjectTree { get; private set; }

    protected override void OnCreated()
    {
        if (_inited) return;
        Init();
        foreach (var other in Below()) other.Init();
    }

    protected override void OnParentChanged() => FindParentTree();

    protected override void OnDestroyed()
    {
        if (_destroyed) return;
        _destroyed = true;
        // The registry drops an id only while it belongs to that object, so unregistering one
        // twice has no further effect.
        foreach (var other in Below().Append(this)) other.UnRegister();
        ObjectTree?.SetParent(null);
    }

    void Init()
    {
        if (_inited) return;
        _inited = true;
        // Id and name must be settled before registration below: with the flag set, an object
        // called Door registers as Door, whatever was authored.
        if (_goNameAsId) _id = Object.Name;
        if (_goNameAsName) _name = Object.Name;
        var others = Object.GetAll<RegisterObject>().Where(other => !ReferenceEquals(other, this)).ToArray();
        if (others.Length > 0) Log.Error("不允许在一个SceneObject下挂在多个RegisterObject脚本, 多余的脚本会被自动销毁! 当前SceneObject: " + Object.Name);
        foreach (var other in others)
        {
            // The extra ones give up their ids first; one already entered for this same object
            // would make RegisterID below log a duplicate.
            other.UnRegister();
            other.ObjectTree?.SetParent(null);
            other._inited = other._destroyed = true; // or its end would unregister this one, and all below
            other.Destroy();
        }
        if (!string.IsNullOrWhiteSpace(_id)) VrelObjectRegistry.RegisterID(_id, Object);
        InitObjectTree();
    }

    void InitObjectTree()
    {
        if (ObjectTree is not null) return;
        // Set before the search, which returns at once while there is no tree.
        ObjectTree = new(this);
        FindParentTree();
    }

    void FindParentTree()
    {
        if (ObjectTree is null || Transform.Parent?.Object.GetInParents<RegisterObject>(includeInactive: true) is not { } above) return;
        // The ancestor may not be initialised yet, so its tree is made here, which links it
        // further upward in turn.
        above.InitObjectTree();
        ObjectTree.SetParent(above.ObjectTree);
    }

    void UnRegister()
    {
        if (!string.IsNullOrWhiteSpace(_id)) VrelObjectRegistry.UnRegisterID(_id, Object);
    }

    List<RegisterObject> Below() => Object.GetAllInChildren<RegisterObject>(includeInactive: true);
}
