using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Which fields of a type are saved and copied: public ones and marked ones, if their type can be written.
/// <c>[NotAuthored]</c> keeps a public field out; classes that are saved inside others, or their base class, carry
/// <c>[Serializable]</c>. A list or field of such a class may hold derived ones.
/// </summary>
public static class AuthoredFields
{
    // Keyed weakly, or a library of scripts could never be unloaded.
    static readonly ConditionalWeakTable<Type, FieldInfo[]> saved = [], unsavable = [];

    public static FieldInfo[] Of(Type type) => saved.GetValue(type, static type => Find(type, canSave: true));

    /// <summary>Fields that should be saved by their looks, but can't be: the studio fails if there is anything in them.</summary>
    internal static FieldInfo[] UnsavableOf(Type type) => unsavable.GetValue(type, static type => Find(type, canSave: false));

    /// <summary>Plain values are copied as they are; everything else needs a copy of its own.</summary>
    internal static bool IsPlain(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        return type.IsPrimitive || type.IsEnum || type == typeof(string)
            || type.IsValueType && Array.TrueForAll(Of(type), static field => IsPlain(field.FieldType));
    }

    internal static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    internal static Type ElementOf(Type list) => list.IsArray ? list.GetElementType()! : list.GetGenericArguments()[0];

    static FieldInfo[] Find(Type type, bool canSave)
    {
        var fields = new List<FieldInfo>();
        for (var level = type; level is not null && level != typeof(Component) && level != typeof(object); level = level.BaseType)
            fields.InsertRange(0, Declared(level).Where(field => IsMeant(field) && CanSave(field.FieldType) == canSave));
        return [.. fields];
    }

    static FieldInfo[] Declared(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);

    static bool IsMeant(FieldInfo field) =>
        !field.IsInitOnly && !field.IsDefined(typeof(NotAuthoredAttribute)) && (field.IsPublic || field.IsDefined(typeof(AuthoredAttribute)));

    static bool CanSave(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsPrimitive || type.IsEnum || type == typeof(string)) return true;
        if (typeof(EngineObject).IsAssignableFrom(type)) return true;
        if (type.IsArray && type.GetArrayRank() == 1 || IsList(type)) return CanSave(ElementOf(type));
        if (typeof(Delegate).IsAssignableFrom(type) || type.IsInterface || type.IsPointer || type.IsByRefLike) return false;
        if (type.IsValueType) return Array.Exists(Declared(type), IsMeant);
        if (type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true) return false;
        return IsSerializable(type) && (type.IsAbstract || type.GetConstructor(Type.EmptyTypes) is not null);
    }

    static bool IsSerializable(Type type)
    {
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
            if (level.IsDefined(typeof(SerializableAttribute), inherit: false)) return true;
        return false;
    }
}
