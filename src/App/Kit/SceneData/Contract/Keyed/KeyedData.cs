/*
 * Keeps a scene's keyed values in two public lists and gives derived classes the look-ups and
 * additions they build on. Reads go through Slot or ListOf, which a derived class can narrow, and
 * a key that isn't found is logged by Miss and read as null. Additions check the two lists
 * themselves, not the narrowed look-ups, so a key hidden from reading still counts as taken.
 */
namespace Lumetto.CodingTools;

/// <summary>Values that a scene's author gave keys to, single ones and lists. The first of equal keys counts.</summary>
public abstract class KeyedData : Component
{
    public List<KqObjectData> LabelAllSceneObjects = [];
    public List<AutoListData> LabellAllSceneObjectSList = [];

    // What the tool that writes accessors was told last.
    public KqAutoDataType KqAutoDataType;
    public KqAutoSetBehaviourDataEnum KqAutoSetBehaviourDataEnumListSet;
    public string AutoPaths = "", AutoClassName = "";

    public object? GetValue(string key) => Slot(key) is { } slot ? slot.Value() : Miss(key, "：得不到对应的物体");

    public List<object?>? GetListValue(string key) => Values<object>(key);

    private protected virtual KqObjectData? Slot(string key) => LabelAllSceneObjects.Find(slot => slot.Key == key);
    private protected virtual AutoListData? ListOf(string key) => LabellAllSceneObjectSList.Find(list => list.ListName == key);

    private protected List<T?>? Values<T>(string key)
    {
        // Makes a new list on each call, so adding to it or removing from it doesn't reach the
        // slots. An element without a value becomes default, such as 0 for int; one of another
        // type makes the cast throw.
        if (ListOf(key) is { } list) return list.KqObjectDataList.ConvertAll(static element => element.Value() is { } value ? (T)value : default);
        Miss(key, "：得不到对应的集合");
        return null;
    }

    private protected bool AddSlot(string key, KqAutoSetBehaviourDataEnum kind)
    {
        if (!IsNew(!LabelAllSceneObjects.Exists(slot => slot.Key == key))) return false;
        LabelAllSceneObjects.Add(new(key) { kqAutoSetBehaviourDataEnum = kind });
        Log.Error("添加新的键:" + key);
        return true;
    }

    private protected bool AddList(string key, AutoListData list)
    {
        if (!IsNew(!LabellAllSceneObjectSList.Exists(known => known.ListName == key))) return false;
        LabellAllSceneObjectSList.Add(list);
        Log.Error("添加新的集合键:" + key);
        return true;
    }

    private protected static object? Miss(string key, string message)
    {
        Log.Error(key + message);
        return null;
    }

    static bool IsNew(bool isNew)
    {
        if (!isNew) Log.Error("包含相同的键值,添加失败");
        return isNew;
    }
}
