/*
 * Copies obstacles, containers, speed strips and fireworks into queues, and dresses rows of the
 * road from them. OnCreated fills the pools first, then queues the rows of the item table, then
 * places the first rows by SpownProp. That takes a container, stands it on its point and lets Fill
 * move up to one prop into each lane. DeSpawn puts a prop back into the queue of its type, from
 * which Fill can take it again.
 */
using Lumetto.Zorbly.BlazewickData;

namespace Lumetto.Zorbly;

/// <summary>Props made ahead. The first rows of the road come from here, and collected fireworks come back.</summary>
[ExecutionOrder(20)]
public class PropsPools : Singleton<PropsPools>
{
    const int rowsAtStart = 6;                         // made ahead
    const int firecracker = (int)zhangaiType.炮仗 - 1;   // as rows name it

    public SceneObject? zhangai1, zhangai2, zhangai3, rongqiPreb, paozhang, jiasu;
    public int zhangaiCount, rongqiCount, paozhangCount, jiasuCount;
    [NotAuthored] public readonly Queue<SceneObject> zhangai1Pool1 = [], zhangai1Pool2 = [], zhangai1Pool3 = [], jiasuPool = [], paozhanPool = [], rongqiPool = [];
    [NotAuthored] public readonly Queue<Item> dataItem = [];

    static List<Vector3> path => PathManager.paths1;

    /// <summary>Places the next row that holds no fireworks.</summary>
    public void SpownProp()
    {
        // Rows with fireworks are dropped from the queue without being placed, so one call may use
        // up several rows but places at most one.
        while (dataItem.TryDequeue(out var row))
        {
            if (row.left == firecracker || row.mid == firecracker || row.right == firecracker) continue;
            if (!rongqiPool.TryDequeue(out var container)) return;
            InstantiateProp(row.index, container);
            Fill(container, "1", row.left);
            Fill(container, "2", row.mid);
            Fill(container, "3", row.right);
            return;
        }
    }

    /// <summary>Puts a container on a point of the road, facing the coming car.</summary>
    public void InstantiateProp(int index, SceneObject rongqi)
    {
        Stand(rongqi.Transform, index);
        ObjectShow.Instance.AllObjects.Add(rongqi);
    }

    /// <summary>Takes a prop back.</summary>
    public void DeSpawn(SceneObject zhangai, zhangaiType type)
    {
        zhangai.Transform.SetParent(Transform);
        // A type with no pool is only moved here, not queued.
        PoolOf(type)?.Enqueue(zhangai);
    }

    internal static void Stand(Transform thing, int index)
    {
        // The parent comes first, since the zero position is relative to it. LookAt aims at the
        // point before, so index must be at least 1; then only the turn about Y is kept, which
        // leaves the thing upright on its parent.
        thing.SetParent(PathManager.Instance.pppp[index]);
        thing.LocalPosition = default;
        thing.LookAt(path[index - 1]);
        thing.LocalEuler = new(0, thing.LocalEuler.Y, 0);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        for (int i = 0; i < zhangaiCount; i++)
        {
            Make(zhangai1, zhangai1Pool1);
            Make(zhangai2, zhangai1Pool2);
            Make(zhangai3, zhangai1Pool3);
        }
        for (int i = 0; i < rongqiCount; i++) Make(rongqiPreb, rongqiPool);
        for (int i = 0; i < paozhangCount; i++) Make(paozhang, paozhanPool);
        for (int i = 0; i < jiasuCount; i++) Make(jiasu, jiasuPool);
        foreach (var row in Resources.Load<ItemManager>("Item")?.dataArray ?? []) dataItem.Enqueue(row);
        for (int i = 0; i < rowsAtStart; i++) SpownProp();
    }

    void Make(SceneObject? template, Queue<SceneObject> pool)
    {
        if (template != null) pool.Enqueue(template.Copy(Transform));
    }

    void Fill(SceneObject container, string lane, int code)
    {
        // Codes are one less than the type: code 0 asks for type 1. The lane stays empty for a
        // negative code, a type with no pool or a pool that has run out.
        if (code < 0 || PoolOf((zhangaiType)(code + 1)) is not { } pool || !pool.TryDequeue(out var prop)) return;
        prop.Get<Zhangai>()?.zhangaiMesh?.Enabled = true;
        prop.Transform.SetParent(container.Transform.Find(lane));
        prop.Transform.LocalPosition = new(0, -1, 0);
        prop.Transform.LocalEuler = default;
    }

    Queue<SceneObject>? PoolOf(zhangaiType type) => type switch
    {
        zhangaiType.障碍1 => zhangai1Pool1,
        zhangaiType.障碍2 => zhangai1Pool2,
        zhangaiType.障碍3 => zhangai1Pool3,
        zhangaiType.加速带 => jiasuPool,
        zhangaiType.容器 => rongqiPool,
        zhangaiType.炮仗 => paozhanPool,
        _ => null,
    };
}
