namespace Lumetto.Yiro;

/// <summary>
/// Lends scene objects; idle ones are inactive. A pool that outlives scenes parks them under a container of its own,
/// any other at the root of the scene.
/// </summary>
public class SceneObjectPool : ObjectPool<SceneObject>
{
    readonly string _name;
    SceneObject? _containerObj;

    public SceneObjectPool(bool crossScenePool, string? name = null, int capacity = 20, int maxCapacity = 500) : base(capacity, maxCapacity)
    {
        CrossScenePool = crossScenePool;
        _name = name ?? "[SceneObjectPool]";
        instantiateFn = CreateSceneObject;
        disposeFn = DestroySceneObject;
    }

    public bool CrossScenePool { get; }

    public SceneObject? GetContainer()
    {
        if (_containerObj == null && CrossScenePool)
        {
            _containerObj = new SceneObject(_name);
            _containerObj.Keep();
        }
        return _containerObj;
    }

    public void SetContainer(SceneObject obj)
    {
        if (CrossScenePool) _containerObj = obj;
    }

    public override bool Set(SceneObject obj)
    {
        if (!base.Set(obj)) return false;
        obj.Active = false;
        obj.Transform.SetParent(GetContainer()?.Transform);
        return true;
    }

    public override SceneObject Get()
    {
        var thing = base.Get();
        thing.Active = true;
        if (GetContainer() is not null) thing.Transform.SetParent(null);
        return thing;
    }

    protected virtual SceneObject CreateSceneObject() => new();
    protected virtual void DestroySceneObject(SceneObject obj) => obj.Destroy();
}
