using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// Which fields of a type are saved and copied: public ones and marked ones, if their type can be written.
/// <c>[NotAuthored]</c> keeps a public field out; classes that are saved inside others carry <c>[Serializable]</c>.
/// </summary>
static class AuthoredFields
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> known = new();

    public static FieldInfo[] Of(Type type) => known.TryGetValue(type, out var fields) ? fields : known.GetOrAdd(type, Find);

    /// <summary>Plain values are copied as they are; everything else needs a copy of its own.</summary>
    public static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(decimal)
        || type.IsValueType && Array.TrueForAll(Of(type), static field => IsPlain(field.FieldType));

    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    public static Type ElementOf(Type list) => list.IsArray ? list.GetElementType()! : list.GetGenericArguments()[0];

    static FieldInfo[] Find(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var level = type; level is not null && level != typeof(Component) && level != typeof(object); level = level.BaseType)
        {
            var own = level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);
            fields.InsertRange(0, own.Where(IsSaved));
        }
        return [.. fields];
    }

    static bool IsSaved(FieldInfo field) =>
        !field.IsInitOnly && !field.IsDefined(typeof(NotAuthoredAttribute))
        && (field.IsPublic || field.IsDefined(typeof(AuthoredAttribute)))
        && CanSave(field.FieldType);

    static bool CanSave(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string)) return true;
        if (typeof(EngineObject).IsAssignableFrom(type)) return true;
        if (type.IsArray && type.GetArrayRank() == 1 || IsList(type)) return CanSave(ElementOf(type));
        if (typeof(Delegate).IsAssignableFrom(type) || type.IsInterface || type.IsAbstract || type.IsPointer) return false;
        if (type.IsValueType) return Nullable.GetUnderlyingType(type) is null && !type.IsByRefLike;
        return type.IsDefined(typeof(SerializableAttribute), inherit: false) && type.GetConstructor(Type.EmptyTypes) is not null
            && type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true;
    }
}
