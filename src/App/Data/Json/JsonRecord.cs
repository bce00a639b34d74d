using System.ComponentModel;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lumetto.Yiro;

/// <summary>
/// The members of a type that take part in JSON, a type's own before inherited ones. Kept as long as the type
/// itself lives, so that script assemblies can still be unloaded.
/// </summary>
sealed class JsonRecord
{
    static readonly ConditionalWeakTable<Type, JsonRecord> known = new();

    public readonly (string Name, FieldInfo Member)[] Fields;
    public readonly (string Name, PropertyInfo Member)[] Properties;

    /// <summary>A member hides an inherited one of the same name: only the first is written.</summary>
    public readonly bool HasDoubles;

    JsonRecord(Type type)
    {
        // An anonymous record is written, never read, and has no setters.
        bool anonymous = type.Name.Contains("__AnonType") || type.Name.Contains("__AnonymousType");
        // Vectors, rectangles and boxes write x where their field is X.
        bool lowered = type.IsValueType && (type.Namespace == typeof(Vector3).Namespace || type.Namespace == typeof(Rect).Namespace);

        Fields = [.. type.GetFields().Where(field => IsWanted(field) && !(field.IsStatic && field.FieldType == type)) // it would contain itself
            .Select(field => (lowered ? LmJsonObject.FirstLetterToLower(field.Name) : field.Name, field))];
        Properties = [.. type.GetProperties()
            .Where(property => anonymous || property is { CanRead: true, CanWrite: true } && IsWanted(property)
                && !(property.GetMethod!.IsStatic && property.PropertyType == type))
            .Select(property => (property.Name, property))];
        HasDoubles = Fields.Select(field => field.Name).Concat(Properties.Select(property => property.Name)).CountBy(name => name).Any(name => name.Value > 1);
    }

    public static JsonRecord Of(Type type) => known.GetValue(type, type => new JsonRecord(type));

    /// <summary>For the platform's own values that are one text, such as spans of time. Null for others.</summary>
    public static TypeConverter? TextForm(Type type)
    {
        if (type.Assembly != typeof(object).Assembly) return null;
        var converter = TypeDescriptor.GetConverter(type);
        return converter.CanConvertFrom(typeof(string)) && converter.CanConvertTo(typeof(string)) ? converter : null;
    }

    static bool IsWanted(MemberInfo member) => !Attribute.IsDefined(member, typeof(LmJsonIgnoreAttribute), inherit: true);
}
