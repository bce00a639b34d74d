using Lumetto.Zorbly.BlazewickData;

namespace Lumetto.Zorbly;

/// <summary>Dresses the whole road: one copy of a template for each row, with the props that the row names.</summary>
public class PropsCreater : Singleton<PropsCreater>
{
    public SceneObject _propTemplate = null!;

    /// <summary>All rows at once.</summary>
    public void BeginCreate()
    {
        foreach (var row in Rows()) InstantiateProp(row.index, row.left, row.mid, row.right);
    }

    /// <summary>One row in each frame.</summary>
    public IEnumerator Create()
    {
        foreach (var row in Rows())
        {
            InstantiateProp(row.index, row.left, row.mid, row.right);
            yield return Wait.EndOfFrame;
        }
    }

    public void InstantiateProp(int index, int leftPropIndex, int midPropIndex, int rightPropIndex)
    {
        var row = _propTemplate.Copy();
        PropsPools.Stand(row.Transform, index);
        ObjectShow.Instance.AllObjects.Add(row);
        row.Get<PropGroupSetting>()!.SetProp(leftPropIndex, midPropIndex, rightPropIndex);
    }

    /// <summary>The road's points.</summary>
    public static List<Vector3> path => PathManager.paths1;

    static Item[] Rows() => Resources.Load<ItemManager>("Item")?.dataArray ?? [];
}
