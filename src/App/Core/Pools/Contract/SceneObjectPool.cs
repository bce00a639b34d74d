namespace Lumetto.CodingTools;

/// <summary>Lends scene objects. Those that came back wait inactive where they are.</summary>
public class SceneObjectPool(IObjectFactory<SceneObject> factory) : Pool<SceneObject>(factory)
{
    public override SceneObject Get()
    {
        var thing = base.Get();
        thing.Active = true;
        return thing;
    }

    public override void Return(SceneObject obj)
    {
        obj.Active = false;
        if (!CacheStack.Contains(obj)) CacheStack.Push(obj);
    }

    /// <summary>Destroys what waits here; what is lent stays alive.</summary>
    public override void Clear()
    {
        foreach (var parked in CacheStack) parked.Destroy();
        CacheStack.Clear();
    }
}
