/*
 * Sends each object to the MySubPool stored under the Name of its IGoInPool component, so a prefab
 * and its copies must give the same name. Spawn makes a missing pool on first use, while Despawn
 * only warns and leaves the object as it is.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The pools of the running game by name.</summary>
public static class MyPoolManager
{
    static Dictionary<string, MySubPool> subPools = [];

    /// <summary>A new scene begins with new pools: the old objects are gone.</summary>
    public static void Init() => subPools = [];

    public static void AddSubPool(string poolName, SceneObject prefeb)
    {
        if (!subPools.TryAdd(poolName, new(poolName, prefeb))) Log.Warning("创建子资源池失败：已有子资源池" + poolName);
    }

    public static SceneObject Spawn(SceneObject prefeb, Vector3 pos, Transform? parrent)
    {
        string name = prefeb.Get<IGoInPool>()!.Name;
        // A pool keeps the prefab it was made with: another one of the same name gets copies of
        // the first.
        if (!subPools.TryGetValue(name, out var pool)) subPools.Add(name, pool = new(name, prefeb));
        return pool.Spawn(pos, parrent);
    }

    public static void Despawn(SceneObject go)
    {
        string name = go.Get<IGoInPool>()!.Name;
        if (subPools.TryGetValue(name, out var pool)) pool.DeSpawn(go);
        else Log.Warning("回收失败：不存在子资源池" + name);
    }

    public static void DespawnAll(string poolName)
    {
        if (subPools.TryGetValue(poolName, out var pool)) pool.DeSpawnAll();
    }
}
