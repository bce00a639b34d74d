using System.Reflection;
using System.Runtime.Serialization;

namespace Lumetto.CodingTools;

/// <summary>Copies a value with everything it refers to. What was shared inside stays shared inside the copy.</summary>
static class DeepCopy
{
    static readonly MethodInfo memberwiseClone = typeof(object).GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!;

    public static T Of<T>(T value) => (T)Copy(value, new(ReferenceEqualityComparer.Instance))!;

    static object? Copy(object? value, Dictionary<object, object> copies)
    {
        if (value is null or string or Type || value.GetType().IsPrimitive || value.GetType().IsEnum) return value;
        if (copies.TryGetValue(value, out object? known)) return known;
        var type = value.GetType();
        if (value is Delegate || (!type.IsArray && !type.IsValueType && !type.IsDefined(typeof(SerializableAttribute), inherit: false)))
            throw new SerializationException($"{type.FullName} is not serializable");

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
