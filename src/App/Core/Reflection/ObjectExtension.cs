using Lumetto.Yiro;

namespace Lumetto.Framework.ExtensionMethods;

/// <summary>Attaches named values to any object. It is kept alive until its values are deleted.</summary>
public static class ObjectExtension
{
    static readonly Dictionary<object, Dictionary<string, object?>> dictionary = [];

    public static void SetData(this object obj, string key, object? value)
    {
        if (!dictionary.TryGetValue(obj, out var bag)) dictionary[obj] = bag = [];
        bag[key] = value;
    }

    public static T? GetData<T>(this object obj, string key, T? defaultValue = default) =>
        dictionary.TryGetValue(obj, out var bag) && bag.TryGetValue(key, out object? value) ? Members.As<T>(value) : defaultValue;

    public static bool HasData(this object obj, string key) => dictionary.TryGetValue(obj, out var bag) && bag.ContainsKey(key);

    public static void DeleteData(this object obj, string key)
    {
        if (dictionary.TryGetValue(obj, out var bag)) bag.Remove(key);
    }

    public static void DeleteAll(this object obj) => dictionary.Remove(obj);

    /// <summary>The fields that a scene would save. Other objects of the engine are only their numbers.</summary>
    public static string ToJson(this object obj) => LmJson.Serialize(obj, new LmJsonOptions { OnlyAuthored = true });
}
