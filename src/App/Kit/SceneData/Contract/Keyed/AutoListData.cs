namespace Lumetto.CodingTools;

/// <summary>A list of values of one kind.</summary>
[Serializable]
public sealed class AutoListData
{
    public string ListName = "", Tips = "";

    /// <summary>The kind of its elements.</summary>
    public KqAutoSetBehaviourDataEnum KqAutoDataType;
    public List<KqObjectDataTwo> KqObjectDataList = [];

    public AutoListData() { }

    public AutoListData(string Name, KqAutoSetBehaviourDataEnum kind)
    {
        ListName = Name;
        KqAutoDataType = kind;
        KqObjectDataList.Add(new(kind));
    }

    /// <summary>Another kind begins anew, with one element.</summary>
    public void ResetDataType(KqAutoSetBehaviourDataEnum kind)
    {
        if (kind == KqAutoDataType) return;
        KqAutoDataType = kind;
        KqObjectDataList = [new(kind)];
    }
}
