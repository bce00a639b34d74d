using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Serialization;

namespace Lumetto.Yiro;

/// <summary>
/// Any serializable object as a stored map, and back: a map for each object in it, with its type's name and its fields.
/// What was shared inside stays shared. Only serializable types come to life.
/// </summary>
static class StoredObject
{
    const string type = "$type", value = "$value", sides = "$sides", comparer = "$comparer"; // names that no field can have

    /// <summary>Their places depend on hashes, which differ in each run: they are filled anew.</summary>
    static readonly Type[] refilled = [typeof(HashSet<>), typeof(SortedSet<>), typeof(LinkedList<>)];

    /// <summary>A stored map is written as it is.</summary>
    public static Dictionary<string, object?> Write<T>(T? root)
    {
        object? stored = Store(root, typeof(T), new(ReferenceEqualityComparer.Instance));
        return stored as Dictionary<string, object?> ?? new() { [value] = stored };
    }

    /// <exception cref="InvalidCastException">The map holds something else.</exception>
    public static T? Read<T>(Dictionary<string, object?> map)
    {
        var known = new Known();
        var root = (T?)Load(!map.ContainsKey(type) && map.TryGetValue(value, out object? plain) ? plain : map, typeof(T), known);
        foreach (object collection in known.Unsettled) Settle(collection);
        return root;
    }

    /// <param name="declared">The type that the reader will expect in this place.</param>
    static object? Store(object? thing, Type declared, Dictionary<object, Dictionary<string, object?>> known)
    {
        if (IsPlain(thing, declared, [])) return thing;
        if (known.TryGetValue(thing!, out var map)) return map;
        var kind = thing!.GetType();
        if (!IsStorable(kind)) throw new SerializationException($"{kind.FullName} is not serializable");
        known[thing] = map = new() { [type] = StoredTypeName.Of(kind, declared) };
        if (kind.IsEnum) map.Add(value, thing);
        else if (thing is Array || IsRefilled(kind))
        {
            if (thing is Array { Rank: > 1 } grid) map.Add(sides, string.Join(',', Enumerable.Range(0, grid.Rank).Select(grid.GetLength)));
            if (OwnComparer(thing) is { } own) map.Add(comparer, Store(own, typeof(object), known));
            int count = 0;
            foreach (object? item in (IEnumerable)thing) map.Add(Place(count++), Store(item, kind.GetElementType() ?? typeof(object), known));
            foreach (var (name, field) in FieldsBeside(kind)) map.Add(name, Store(field.GetValue(thing), field.FieldType, known));
        }
        else foreach (var (name, field) in Fields(kind)) map.Add(name, Store(field.GetValue(thing), field.FieldType, known));
        return map;
    }

    static object? Load(object? stored, Type wanted, Known known)
    {
        wanted = Nullable.GetUnderlyingType(wanted) ?? wanted;
        if (stored is not Dictionary<string, object?> map || !map.TryGetValue(type, out object? name))
        {
            if (stored is not null && wanted.IsEnum) return Enum.ToObject(wanted, stored);
            if (stored is IEnumerable items && wanted.IsSubclassOf(stored.GetType())) return Refill(Activator.CreateInstance(wanted)!, _ => items.Cast<object?>()); // an older file
            return stored is null || wanted.IsInstanceOfType(stored) ? stored : throw new InvalidCastException($"{stored.GetType()} is stored, not {wanted}.");
        }
        if (known.TryGetValue(map, out object? thing)) return thing;
        var kind = StoredTypeName.Find((string)name!, wanted);
        if (kind is null || !kind.IsAssignableTo(wanted) || !IsStorable(kind)) throw new InvalidCastException($"{name} is stored, not {wanted}.");

        if (kind.IsEnum) return Enum.ToObject(kind, map[value]!);
        if (kind.IsArray) return LoadArray(map, kind.GetElementType()!, known);
        bool isRefilled = IsRefilled(kind);
        if (isRefilled && !IsByField(kind, map))
        {
            object? own = map.TryGetValue(comparer, out object? used) ? Load(used, typeof(object), known) : null;
            bool bringsItsOwn = kind.GetConstructors().Length == 1; // nobody can give it another comparer
            known[map] = thing = Activator.CreateInstance(kind, own is null || bringsItsOwn ? [] : [own])!;
            Refill(thing, itemType => Enumerable.Range(0, map.Count).TakeWhile(i => map.ContainsKey(Place(i))).Select(i => Load(map[Place(i)], itemType, known)));
            Fill(thing, FieldsBeside(kind), map, known);
            return thing;
        }
        known[map] = thing = RuntimeHelpers.GetUninitializedObject(kind);
        Fill(thing, Fields(kind), map, known);
        if (isRefilled) known.Unsettled.Add(thing);
        return thing;
    }

    /// <param name="collection">Its class may let it begin with some items.</param>
    /// <param name="items">Gets their type.</param>
    static object Refill(object collection, Func<Type, IEnumerable<object?>> items)
    {
        var face = FaceOf(collection.GetType());
        var add = face.GetMethod("Add")!;
        face.GetMethod("Clear")!.Invoke(collection, null);
        foreach (object? item in items(face.GenericTypeArguments[0])) add.Invoke(collection, [item]);
        return collection;
    }

    /// <summary>Puts each item to where its hash belongs today. As the base class does it: the class itself may list other things, or write into its fields when it adds.</summary>
    static void Settle(object collection)
    {
        var basis = Levels(collection.GetType()).First(static level => level.Namespace == typeof(HashSet<>).Namespace);
        var ways = basis.GetInterfaceMap(FaceOf(basis));
        var items = new List<object?>();
        for (var each = (IEnumerator)basis.GetMethod("GetEnumerator")!.Invoke(collection, null)!; each.MoveNext();) items.Add(each.Current);
        Way("Clear").Invoke(collection, null);
        foreach (object? item in items) Way("Add").Invoke(collection, [item]);

        MethodInfo Way(string name) => ways.TargetMethods[Array.FindIndex(ways.InterfaceMethods, way => way.Name == name)];
    }

    static Type FaceOf(Type collection) =>
        Array.Find(collection.GetInterfaces(), static face => face.IsGenericType && face.GetGenericTypeDefinition() == typeof(ICollection<>))!;

    static void Fill(object thing, IEnumerable<(string Name, FieldInfo Field)> fields, Dictionary<string, object?> map, Known known)
    {
        foreach (var (name, field) in fields)
            if (map.TryGetValue(name, out object? content)) field.SetValue(thing, Load(content, field.FieldType, known));
    }

    static Array LoadArray(Dictionary<string, object?> map, Type itemType, Known known)
    {
        int count = 0;
        while (map.ContainsKey(Place(count))) count++;
        int[] lengths = map.TryGetValue(sides, out object? stored) ? [.. ((string)stored!).Split(',').Select(static side => int.Parse(side, CultureInfo.InvariantCulture))] : [count];
        if (lengths.Aggregate(1L, static (all, side) => all * side) != count) throw new SerializationException($"An array of {stored} has {count} items.");
        var array = Array.CreateInstance(itemType, lengths);
        known[map] = array;
        int[] at = new int[lengths.Length];
        for (int i = 0; i < count; i++)
        {
            array.SetValue(Load(map[Place(i)], itemType, known), at);
            for (int side = at.Length - 1; side >= 0 && ++at[side] == lengths[side]; side--) at[side] = 0;
        }
        return array;
    }

    /// <summary>The binary form keeps it as it is, and nothing about it gets lost.</summary>
    static bool IsPlain(object? thing, Type declared, HashSet<object> met) => thing switch
    {
        Enum => (Nullable.GetUnderlyingType(declared) ?? declared) == thing.GetType(),
        Dictionary<string, object?> map when StoredValue.IsKnownKind(map) => !met.Add(map) || !map.ContainsKey(type) && !map.ContainsKey(value) && OwnComparer(map) is null
            && map.Values.All(item => IsPlain(item, typeof(object), met)),
        _ => StoredValue.IsKnownKind(thing),
    };

    static bool IsStorable(Type kind) => !kind.IsAssignableTo(typeof(Delegate)) && kind != typeof(Pointer)
        && (kind.IsValueType || kind.IsArray || kind.IsDefined(typeof(SerializableAttribute), inherit: false));

    static bool IsRefilled(Type kind) => kind.GetConstructor(Type.EmptyTypes) is not null
        && Levels(kind).Any(static level => level.IsGenericType && (refilled.Contains(level.GetGenericTypeDefinition()) || level.IsAssignableTo(typeof(IDictionary))));

    /// <summary>How a collection compares its items, if that isn't the usual way.</summary>
    static object? OwnComparer(object collection) =>
        collection.GetType().GetProperty("Comparer") is { } property && property.GetValue(collection) is { } own
            && !own.Equals(property.GetValue(Activator.CreateInstance(collection.GetType()))) ? own : null;

    static string Place(int index) => index.ToString(CultureInfo.InvariantCulture);

    /// <summary>A private field may have the name of an inherited one.</summary>
    static IEnumerable<(string Name, FieldInfo Field)> Fields(Type kind)
    {
        foreach (var level in Levels(kind))
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!field.IsDefined(typeof(NonSerializedAttribute))) yield return ($"{level.Name}.{field.Name}", field);
    }

    /// <summary>Whether it was written by an older version, which stored the private fields of a collection instead of its items.</summary>
    static bool IsByField(Type kind, Dictionary<string, object?> map) => Fields(kind).Skip(FieldsBeside(kind).Count()).Any(inside => map.ContainsKey(inside.Name));

    /// <summary>What a class derived from a collection has beside its items.</summary>
    static IEnumerable<(string Name, FieldInfo Field)> FieldsBeside(Type kind) =>
        Fields(kind).TakeWhile(static each => each.Field.DeclaringType!.Namespace != typeof(HashSet<>).Namespace);

    static IEnumerable<Type> Levels(Type kind)
    {
        for (var level = kind; level is not null; level = level.BaseType) yield return level;
    }

    /// <summary>What has come to life, by its stored map.</summary>
    sealed class Known() : Dictionary<object, object>(ReferenceEqualityComparer.Instance)
    {
        /// <summary>Collections of older files, inner ones first. Their items have their hashes only when all is there.</summary>
        public List<object> Unsettled { get; } = [];
    }
}
