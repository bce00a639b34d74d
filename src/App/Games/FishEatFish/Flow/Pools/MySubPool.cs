namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Objects of one kind: those in use, and those that wait, switched off, to be used again.</summary>
public sealed class MySubPool(string name, SceneObject prefeb)
{
    readonly List<SceneObject> prefebOffPool = [], prefebOpenPool = []; // the oldest first

    public string Name => name;

    /// <param name="pos">In the world.</param>
    /// <param name="parrent">Takes the object where it is.</param>
    public SceneObject Spawn(Vector3 pos, Transform? parrent)
    {
        SceneObject thing;
        if (prefebOffPool.Count == 0) thing = prefeb.Copy(pos, Quaternion.Identity);
        else
        {
            thing = prefebOffPool[0];
            prefebOffPool.RemoveAt(0);
            thing.Active = true;
            thing.Transform.Position = pos;
        }
        prefebOpenPool.Add(thing);
        if (parrent != null) thing.Transform.SetParent(parrent);
        thing.Get<IGoInPool>()!.OnSpawn();
        return thing;
    }

    public void DeSpawn(SceneObject go)
    {
        // One that other code has switched off meanwhile comes back all the same.
        if (!prefebOpenPool.Remove(go) && !go.Active) return;
        go.Get<IGoInPool>()?.OnDespawn();
        go.Active = false;
        if (!prefebOffPool.Contains(go)) prefebOffPool.Add(go);
    }

    public void DeSpawnAll()
    {
        while (prefebOpenPool.Count > 0)
        {
            DeSpawn(prefebOpenPool[0]);
            Log.Info("回收成功");
        }
    }
}
