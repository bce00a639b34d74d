namespace Lumetto.CodingTools;

/// <summary>
/// Keyed values for which a tool writes a class of accessors, by <see cref="KqAutoSetBehaviourDatatemplate"/>. Only keys
/// that are also in the lists of names can be read.
/// </summary>
[Needs(typeof(Fernhold.RegisterObject))]
public class KqAutoSetBehaviourData : KeyedData
{
    public List<string> LabelName = [], LabelNameList = [];

    /// <summary>Under which the accessors find this object.</summary>
    public string AutoClassID = "";
    public bool ShowTips;

    /// <summary>The accessors' end. It is called once, when this ends.</summary>
    [NotAuthored] public Action? DestoryAc;

    /// <param name="namewai">Its first letter becomes small.</param>
    /// <param name="obj">For callers; the slot begins empty.</param>
    public void AddValue(string namewai, SceneObject? obj)
    {
        string name = TextTools.LowerFirst(namewai);
        Log.Error(name);
        if (AddSlot(name, KqAutoSetBehaviourDataEnum.SceneObject)) LabelName.Add(name);
    }

    /// <summary>The list keeps its own name, by which it is found only if it is the same.</summary>
    public void AddListValue(string namewai, AutoListData autoListData)
    {
        string name = TextTools.LowerFirst(namewai + "List");
        Log.Error(name);
        if (AddList(name, autoListData)) LabelNameList.Add(name);
    }

    public void DeleValue(string name)
    {
        if (LabelName.Remove(name) && LabelAllSceneObjects.FindIndex(slot => slot.Key == name) is >= 0 and var place) LabelAllSceneObjects.RemoveAt(place);
    }

    /// <summary>Throws if the value is of another type.</summary>
    public void SetValue(string name, object? value)
    {
        if (Slot(name) is { } slot) slot.Set(value);
        else Miss(name, "：写入的时候,得不到对应的物体");
    }

    public List<T?>? GetValueList<T>(string name) => Values<T>(name);

    public void ClearnAllSceneObjects()
    {
        LabelName.Clear();
        LabelAllSceneObjects.Clear();
    }

    /// <summary>For tools. It does nothing.</summary>
    public void SetData(string name, string paths, string ID) { }

    private protected override KqObjectData? Slot(string key) => LabelName.Contains(key) ? base.Slot(key) : null;
    private protected override AutoListData? ListOf(string key) => LabelNameList.Contains(key) ? base.ListOf(key) : null;

    protected override void OnDestroyed()
    {
        var callback = DestoryAc;
        DestoryAc = null;
        callback?.Invoke();
    }

    public static class TextTools
    {
        public static string LowerFirst(string s) => First(s, char.ToLowerInvariant);
        public static string UpperFirst(string s) => First(s, char.ToUpperInvariant);

        static string First(string text, Func<char, char> change)
        {
            ArgumentException.ThrowIfNullOrEmpty(text);
            return change(text[0]) + text[1..];
        }
    }
}
