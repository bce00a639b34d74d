/*
 * Makes every new object by adding a further T to the given container, and destroys just that
 * component when the pool disposes of it; ObjectPool does the queueing.
 */
namespace Lumetto.Yiro;

/// <summary>Lends components that all live on one scene object.</summary>
public class BehaviourPool<T> : ObjectPool<T> where T : Component, new()
{
    public BehaviourPool(SceneObject container, Action<T>? inPoolFn = null, Action<T>? outPoolFn = null, int cap = 20, int maxCap = 50)
        : base(cap, maxCap)
    {
        instantiateFn = container.Add<T>;
        disposeFn = static component => component.Destroy();
        this.inPoolFn = inPoolFn;
        this.outPoolFn = outPoolFn;
    }
}
