namespace Fernhold;

/// <summary>The authored data of one script component.</summary>
[Serializable]
public class SECSDataItem
{
    /// <summary>The component's type, with or without its namespace.</summary>
    public string typeName = "";

    /// <summary>Tells several components of one type apart.</summary>
    public string compName = "";
    public SECSDataItemField[] fields = [];

    bool _inited;

    public Dictionary<string, object?> FieldCache { get; } = [];

    public void InitCache()
    {
        if (_inited) return;
        _inited = true;
        foreach (var field in fields) InitCache(field);
    }

    public void InitCache(SECSDataItemField field) => FieldValues.Add(FieldCache, field);

    /// <summary>Tells of fields that the script's type doesn't have.</summary>
    public void CheckFieldNames(IEnumerable<string> fieldNames)
    {
        foreach (var field in fields)
            if (!fieldNames.Contains(field.fieldName)) Log.Error($"名为：{typeName}的SECSData包含了目标类型不存在的字段名：{field.fieldName}");
    }
}
