namespace Lumetto;

/// <summary>Maps that remember the default they were asked with.</summary>
public static class DictionaryExtensions
{
    /// <summary>An absent key is stored with the default first.</summary>
    public static TValue Get<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key, TValue defaultVal = default!)
    {
        if (map.TryGetValue(key, out var found)) return found;
        map.Add(key, defaultVal);
        return defaultVal;
    }

    public static void Set<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key, TValue val) => map[key] = val;
}
