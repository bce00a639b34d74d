using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Serialization;

namespace Lumetto.Yiro;

/// <summary>
/// Any serializable object as a stored map, and back: a map for each object in it, with its type's name and its fields.
/// What was shared inside stays shared. Only types that the reader expects, or that scenes may name too, come to life.
/// </summary>
static class StoredObject
{
    const string type = "$type", value = "$value"; // names that no field can have

    /// <summary>Their places depend on hashes, which differ in each run: they are filled anew.</summary>
    static readonly Type[] refilled = [typeof(HashSet<>), typeof(SortedSet<>), typeof(LinkedList<>)];

    /// <summary>A stored map is written as it is.</summary>
    public static Dictionary<string, object?> Write(object? root)
    {
        if (root is Dictionary<string, object?> map) return map;
        object? stored = Store(root, new(ReferenceEqualityComparer.Instance));
        return stored as Dictionary<string, object?> ?? new() { [value] = stored };
    }

    /// <exception cref="InvalidCastException">The map holds something else.</exception>
    public static T? Read<T>(Dictionary<string, object?> map) =>
        typeof(T) == typeof(Dictionary<string, object?>) && !map.ContainsKey(type) ? (T)(object)map
            : (T?)Load(map.TryGetValue(value, out object? plain) ? plain : map, typeof(T), new(ReferenceEqualityComparer.Instance));

    static object? Store(object? thing, Dictionary<object, Dictionary<string, object?>> known)
    {
        if (StoredValue.IsKnownKind(thing)) return thing;
        if (known.TryGetValue(thing!, out var map)) return map;
        var kind = thing!.GetType();
        if (thing is Delegate or Pointer || !kind.IsValueType && !kind.IsArray && !kind.IsDefined(typeof(SerializableAttribute), inherit: false))
            throw new SerializationException($"{kind.FullName} is not serializable");
        known[thing] = map = new() { [type] = kind.FullName };
        if (ItemsOf(thing) is { } items)
        {
            foreach (object? item in items) map.Add(Place(map.Count - 1), Store(item, known));
            return map;
        }
        foreach (var (name, field) in Fields(kind)) map.Add(name, Store(field.GetValue(thing), known));
        return map;
    }

    static object? Load(object? stored, Type wanted, Dictionary<object, object> known)
    {
        wanted = Nullable.GetUnderlyingType(wanted) ?? wanted;
        if (stored is not Dictionary<string, object?> map || !map.TryGetValue(type, out object? name))
        {
            if (stored is not null && wanted.IsEnum) return Enum.ToObject(wanted, stored);
            return stored is null || wanted.IsInstanceOfType(stored) ? stored : throw new InvalidCastException($"{stored.GetType()} is stored, not {wanted}.");
        }
        if (known.TryGetValue(map, out object? thing)) return thing;
        var kind = wanted.FullName == (string?)name ? wanted : TypeNames.Find((string)name!);
        if (kind is null || !kind.IsAssignableTo(wanted)) throw new InvalidCastException($"{name} is stored, not {wanted}.");

        if (kind.IsArray)
        {
            var array = Array.CreateInstance(kind.GetElementType()!, map.Count - 1);
            known[map] = array;
            for (int i = 0; i < array.Length; i++) array.SetValue(Load(map[Place(i)], kind.GetElementType()!, known), i);
            return array;
        }
        if (IsRefilled(kind))
        {
            known[map] = thing = Activator.CreateInstance(kind)!;
            var itemTypes = kind.GetGenericArguments();
            var add = typeof(ICollection<>).MakeGenericType(itemTypes is [var key, var content] ? typeof(KeyValuePair<,>).MakeGenericType(key, content) : itemTypes[0]).GetMethod("Add")!;
            for (int i = 0; i < map.Count - 1; i++) add.Invoke(thing, [Load(map[Place(i)], add.GetParameters()[0].ParameterType, known)]);
            return thing;
        }
        known[map] = thing = RuntimeHelpers.GetUninitializedObject(kind);
        foreach (var (member, field) in Fields(kind))
            if (map.TryGetValue(member, out object? content)) field.SetValue(thing, Load(content, field.FieldType, known));
        return thing;
    }

    static IEnumerable? ItemsOf(object thing) => thing is Array { Rank: 1 } || IsRefilled(thing.GetType()) ? (IEnumerable)thing
        : thing is Array ? throw new SerializationException("Only arrays of one dimension can be stored") : null;

    static bool IsRefilled(Type kind) => kind.IsGenericType
        && (refilled.Contains(kind.GetGenericTypeDefinition()) || kind.IsAssignableTo(typeof(IDictionary)) && kind.GetConstructor(Type.EmptyTypes) is not null);

    static string Place(int index) => index.ToString(CultureInfo.InvariantCulture);

    /// <summary>A private field may have the name of an inherited one.</summary>
    static IEnumerable<(string Name, FieldInfo Field)> Fields(Type kind)
    {
        for (var level = kind; level is not null; level = level.BaseType)
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!field.IsDefined(typeof(NonSerializedAttribute))) yield return ($"{level.Name}.{field.Name}", field);
    }
}
