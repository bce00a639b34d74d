using System.Runtime.CompilerServices;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// Values that a scene's author gives names to: a list of records for each type. A record's key is a label followed by
/// the name of an element.
/// </summary>
public abstract class LabelledData : Component
{
    /// <summary>The first counts when only an element is named.</summary>
    public List<string> LabelData = [];

    readonly Dictionary<string, IDictionary> maps = [];
    Action? _destroyAction;

    /// <summary>To be called once, when this ends.</summary>
    public void InitDestroyAction(Action? callback) => _destroyAction = callback;

    public void DebugError(string text) => Log.Error(text);

    /// <summary>The place of the first record with that key, or -1.</summary>
    public int GetIndex(SceneDataType typeEnum, string key)
    {
        var records = Records(typeEnum);
        for (int i = 0; i < records?.Count; i++)
            if (((Record)records[i]!).Key == key) return i;
        DebugError($"{typeEnum}类型找不到key:{key}");
        return -1;
    }

    // ---- for tools that edit scenes ----

    internal void AddValueData(SceneDataType typeEnum, string key)
    {
        if (Records(typeEnum) is not { } records) return;
        var record = (Record)Activator.CreateInstance(records.GetType().GetGenericArguments()[0])!;
        record.Key = key;
        records.Add(record);
    }

    internal void RemoveValueData(SceneDataType typeEnum, int index) => Records(typeEnum)?.RemoveAt(index);

    internal void ChangeValueDataKey(SceneDataType typeEnum, string oldKey, string key)
    {
        if (Records(typeEnum) is { } records && GetIndex(typeEnum, oldKey) is >= 0 and var index) ((Record)records[index]!).Key = key;
    }

    // ---- for the getters, which are named after their type ----

    /// <param name="label">Null for the first.</param>
    private protected T? Find<T>(IReadOnlyList<DataBase<T>> records, string? label, string element, [CallerMemberName] string getter = "")
    {
        label ??= LabelData?.FirstOrDefault();
        if (label is null) DebugError("当前标签无数据或着为空! ID:" + element);
        else if (MapOf(records, getter).TryGetValue(label + element, out var value)) return value;
        else DebugError($"找不到标签:[{label}],ID:[{element}]的值!({getter["Get".Length..]})");
        return default;
    }

    /// <summary>The sheets that a text holds as JSON; none without a text.</summary>
    private protected static ExcelData ReadExcel(TextAsset? text) => LmJson.DeserializeOrNull(text?.Text) is { } root ? root.To<ExcelData>() : default;

    protected override void OnDestroyed()
    {
        var callback = _destroyAction;
        _destroyAction = null;
        callback?.Invoke();
    }

    /// <summary>Made anew when records came or went; their keys may not repeat.</summary>
    Dictionary<string, T> MapOf<T>(IReadOnlyList<DataBase<T>> records, string getter)
    {
        if (!maps.TryGetValue(getter, out var known)) maps[getter] = known = new Dictionary<string, T>();
        var map = (Dictionary<string, T>)known;
        if (map.Count == records.Count) return map;
        map.Clear();
        foreach (var record in records) map.Add(record.Key, record.Value);
        return map;
    }

    IList? Records(SceneDataType type) => (IList?)GetType().GetField(type + "Datas")?.GetValue(this);

    [Serializable]
    public abstract class Record
    {
        public string Key = "";
    }

    [Serializable]
    public abstract class DataBase<T> : Record
    {
        public T Value;

        protected DataBase(string key, T value)
        {
            Key = key;
            Value = value;
        }
    }

    /// <summary>An element as an editor shows it.</summary>
    [Serializable]
    public sealed class ElementTab(string key, SceneDataType eleEnum)
    {
        public string EleKey = key;
        public SceneDataType EleEnum = eleEnum;

        public ElementTab() : this("", SceneDataType.Null) { }
    }

    public sealed class ElementTabsData(string key, List<ElementTab> value) : DataBase<List<ElementTab>>(key, value)
    {
        public ElementTabsData() : this("", []) { }
    }

    public sealed class TypeEnumData(string key, SceneDataType value) : DataBase<SceneDataType>(key, value)
    {
        public TypeEnumData() : this("", SceneDataType.Null) { }
    }
}
