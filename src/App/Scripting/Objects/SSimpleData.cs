/*
 * Converts its authored fields once into a cache and answers lookups by key, with null for an
 * unknown key.
 */
namespace Fernhold;

/// <summary>Authored values by key.</summary>
public class SSimpleData : Component
{
    public SECSDataItemField[] fields = [];

    readonly Dictionary<string, object?> _cache = [];
    bool _inited;

    public object? GetValue(string key)
    {
        // A lookup may come before OnCreated, so the cache is filled on demand.
        InitCache();
        return _cache.GetValueOrDefault(key);
    }

    public void InitCache()
    {
        if (_inited) return;
        _inited = true;
        foreach (var field in fields) InitCache(field);
    }

    public void InitCache(SECSDataItemField field) => FieldValues.Add(_cache, field);

    protected override void OnCreated() => InitCache();
}
