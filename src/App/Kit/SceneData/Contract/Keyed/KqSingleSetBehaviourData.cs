namespace Lumetto.CodingTools;

/// <summary>Keyed values that scripts read and write by their keys.</summary>
public class KqSingleSetBehaviourData : KeyedData
{
    /// <summary>Only a value of just that type counts.</summary>
    public T? GetValue<T>(string key)
    {
        if (GetValue(key) is not { } value) return default;
        if (value.GetType() == typeof(T)) return (T)value;
        Log.Error($"错误!数据类型和配置类型不同===Key:{key}--正确类型为:{value.GetType().Name}");
        return default;
    }

    public List<T?>? GetListValue<T>(string key) => Values<T>(key);

    /// <summary>A value of another type leaves it as it is.</summary>
    public void SetValue(string key, object? value)
    {
        if (Slot(key) is not { } slot)
        {
            Miss(key, "--设置数据不存在");
            return;
        }
        try { slot.Set(value); }
        catch (InvalidCastException error) { Log.Error($"{key}-设置数据错误-{error.Message}"); }
    }

    public void AddValue(string name, KqAutoSetBehaviourDataEnum kind)
    {
        if (!string.IsNullOrEmpty(name)) AddSlot(name, kind);
    }

    public void AddListValue(string name, KqAutoSetBehaviourDataEnum kind)
    {
        if (!string.IsNullOrEmpty(name)) AddList(name, new(name, kind));
    }

    /// <summary>For tools. It does nothing.</summary>
    public void SetData(string name, string paths) { }
}
