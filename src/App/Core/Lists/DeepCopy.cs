using System.Reflection;
using System.Runtime.Serialization;

namespace Lumetto.CodingTools;

/// <summary>Copies a value with everything it refers to. What was shared inside stays shared inside the copy.</summary>
static class DeepCopy
{
    static readonly MethodInfo memberwiseClone = typeof(object).GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!;

    static readonly MethodInfo copyItems = typeof(DeepCopy).GetMethod(nameof(CopyItems), BindingFlags.Static | BindingFlags.NonPublic)!;
    static readonly Type[] refilled = [typeof(HashSet<>), typeof(SortedSet<>), typeof(LinkedList<>)];

    public static T Of<T>(T value) => (T)Copy(value, new(ReferenceEqualityComparer.Instance))!;

    static object? Copy(object? value, Dictionary<object, object> copies)
    {
        if (value is null or string or Type || value.GetType().IsPrimitive || value.GetType().IsEnum) return value;
        if (copies.TryGetValue(value, out object? known)) return known;
        var type = value.GetType();
        if (value is Delegate || (!type.IsArray && !type.IsValueType && !type.IsDefined(typeof(SerializableAttribute), inherit: false)))
            throw new SerializationException($"{type.FullName} is not serializable");

        if (value is IDictionary map && type.GetConstructor(Type.EmptyTypes) is not null) return CopyMap(map, copies);
        if (type.IsGenericType && refilled.Contains(type.GetGenericTypeDefinition()))
            return copyItems.MakeGenericMethod(type.GetGenericArguments()).Invoke(null, [value, copies]);

        object copy = memberwiseClone.Invoke(value, null)!;
        copies[value] = copy;
        if (copy is Array array) CopyElements(array, copies);
        for (var level = type; level is not null && !type.IsArray; level = level.BaseType)
        {
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (field.IsDefined(typeof(NonSerializedAttribute))) field.SetValue(copy, null);
                else if (!field.FieldType.IsPrimitive) field.SetValue(copy, Copy(field.GetValue(copy), copies));
            }
        }
        return copy;
    }

    // Copied keys have other places in a table of hashes, and a chain of nodes may be too long to follow: these are filled anew.

    static object CopyMap(IDictionary map, Dictionary<object, object> copies)
    {
        var type = map.GetType();
        object? comparer = type.GetProperty("Comparer")?.GetValue(map);
        var copy = (IDictionary)(comparer is null ? Activator.CreateInstance(type) : Activator.CreateInstance(type, comparer))!;
        copies[map] = copy;
        foreach (DictionaryEntry entry in map) copy.Add(Copy(entry.Key, copies)!, Copy(entry.Value, copies));
        return copy;
    }

    static ICollection<T> CopyItems<T>(ICollection<T> items, Dictionary<object, object> copies)
    {
        ICollection<T> copy = items switch
        {
            HashSet<T> set => new HashSet<T>(set.Count, set.Comparer),
            SortedSet<T> sorted => new SortedSet<T>(sorted.Comparer),
            _ => new LinkedList<T>(),
        };
        copies[items] = copy;
        foreach (var item in items) copy.Add((T)Copy(item, copies)!);
        return copy;
    }

    static void CopyElements(Array array, Dictionary<object, object> copies)
    {
        if (array.GetType().GetElementType()!.IsPrimitive) return;
        int[] at = new int[array.Rank];
        for (int i = 0; i < array.Length; i++)
        {
            int rest = i;
            for (int rank = array.Rank - 1; rank >= 0; rank--)
            {
                (rest, int place) = Math.DivRem(rest, array.GetLength(rank));
                at[rank] = place + array.GetLowerBound(rank);
            }
            array.SetValue(Copy(array.GetValue(at), copies), at);
        }
    }
}
