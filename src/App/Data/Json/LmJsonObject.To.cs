/*
 * Converts a wrapped JSON value into a .NET type by walking down the tree. To(Type) settles
 * nullables, enums and simple values and passes the rest to ToComposite, which tries wrappers,
 * text forms, lists, maps, arrays and records in that order. Items and members go back through
 * To(Type), so nesting needs no extra code. An error climbs to the nearest list or map, or else to
 * To<T>, and is logged there.
 */
using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>Turns a JSON value into a value of a given type.</summary>
public partial class LmJsonObject
{
    /// <summary>Never raises: what can't be converted is logged and gives the type's default.</summary>
    public T? To<T>()
    {
        try
        {
            return (T?)To(typeof(T))!;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return default;
        }
    }

    /// <summary>Raises for impossible plain values; gives null where a list, map or record meets another shape.</summary>
    public object? To(Type type)
    {
        // An int? meeting null stays null, while a plain int meeting null becomes 0 further down.
        if (Nullable.GetUnderlyingType(type) is { } plain) return _obj is null ? null : To(plain);
        if (type.IsEnum)
        {
            // Enums report the type code of their underlying number, so they must be settled
            // before the switch. The text "2" is taken as a number; a JSON number 2 becomes the
            // text "2", which Enum.Parse reads as well as a name.
            return _obj is string text && int.TryParse(text, CultureInfo.InvariantCulture, out int number)
                ? Enum.ToObject(type, number)
                : Enum.Parse(type, AsString()!);
        }
        // ChangeType rounds halves to the even neighbour, so 2.5 becomes the int 2, and it raises
        // on overflow, as with 300 for a byte.
        return Type.GetTypeCode(type) switch
        {
            TypeCode.String => AsString(),
            TypeCode.DateTime => ToDateTime(),
            TypeCode.Object or TypeCode.DBNull => ToComposite(type),
            _ when _obj is null => Activator.CreateInstance(type),
            _ => Convert.ChangeType(_obj, type, CultureInfo.InvariantCulture),
        };
    }

    object? ToComposite(Type type)
    {
        // A derived wrapper gets the list or map itself, whatever class holds it now; the same
        // class gets the raw value.
        if (type.IsAssignableTo(typeof(LmJsonObject))) return Activator.CreateInstance(type, [type == GetType() ? _obj : Items ?? (object?)Members ?? _obj]);
        if (_obj is string text && JsonRecord.TextForm(type) is { } form) return form.ConvertFromInvariantString(text);
        if (IsSupportedListType(type)) return Quietly(ToList, type);
        if (IsTypeDictionary(type)) return Quietly(ToDictionary, type);
        return type.IsArray ? ToArray(type.GetElementType()!) : ToRecord(type);
    }

    /// <summary>
    /// Limits the damage of a bad item: the list or map around it becomes null, and the record that
    /// holds it keeps its other members.
    /// </summary>
    static object? Quietly(Func<Type, object?> convert, Type type)
    {
        try
        {
            return convert(type);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }

    /// <summary>
    /// Fills a List first and copies it only if the target is another class: a HashSet&lt;int&gt;
    /// is built from a List&lt;int&gt;. A malformed item is null, so converting it raises and
    /// Quietly gives up the whole list.
    /// </summary>
    object? ToList(Type type)
    {
        if (AsList() is not { } items) return null;
        var itemType = type.IsGenericType ? type.GetGenericArguments()[0] : typeof(object);
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(itemType))!;
        foreach (var item in items) list.Add(item!.To(itemType));
        return type.IsInstanceOfType(list) ? list : Activator.CreateInstance(type, list); // a set, say
    }

    object? ToDictionary(Type type)
    {
        if (AsDictionary() is not { } members) return null;
        var types = type.IsGenericType ? type.GetGenericArguments() : [typeof(string), typeof(object)];
        var map = (IDictionary)Activator.CreateInstance(type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(types) : type)!;
        // Keys are converted like values, so "7" becomes 7 in a map keyed by int. Keys that turn
        // equal, such as "7" and "07", make Add raise.
        foreach (var (key, value) in members) map.Add(new LmJsonObject(key, _options).To(types[0])!, value!.To(types[1]));
        return map;
    }

    object? ToArray(Type itemType)
    {
        if (AsList() is not { } items) return null;
        var array = Array.CreateInstance(itemType, items.Count);
        for (int i = 0; i < items.Count; i++) array.SetValue(items[i]!.To(itemType), i);
        return array;
    }

    /// <summary>
    /// Members missing from the JSON keep what the constructor gave them. The record is held as an
    /// object so that a struct stays in one box, which SetValue changes in place.
    /// </summary>
    object? ToRecord(Type type)
    {
        if (AsDictionary() is not { } members) return null;
        object record = Activator.CreateInstance(type)!;
        var shape = JsonRecord.Of(type);
        foreach (var (name, field) in shape.Fields)
        {
            // Constants are written for people, and can't be set.
            if (!(field.IsLiteral || field is { IsStatic: true, IsInitOnly: true }) && members.TryGetValue(name, out var value)) field.SetValue(record, value!.To(field.FieldType));
        }
        foreach (var (name, property) in shape.Properties)
        {
            // The exact name wins; MaxCount is looked up as maxCount only if MaxCount is absent.
            if (members.TryGetValue(name, out var value) || members.TryGetValue(FirstLetterToLower(name), out value))
                property.SetValue(record, value!.To(property.PropertyType));
        }
        return record;
    }

    DateTime ToDateTime()
    {
        if (_options?.customDatetimeFromatString is { Length: > 0 } pattern)
            return DateTime.ParseExact(AsString()!, pattern, CultureInfo.InvariantCulture);

        switch (_options?.datetimeFormat)
        {
            // Time stamps are kept in whole seconds, so 1500 milliseconds reads as second 1.
            case LmJsonOptions.DateTimeFormat.UnixMilliseconds:
                return TimeUtil.FromTimeStamp((uint)(Convert.ToDouble(_obj, CultureInfo.InvariantCulture) / 1000));
            case LmJsonOptions.DateTimeFormat.RFC1123 or LmJsonOptions.DateTimeFormat.Sortable or LmJsonOptions.DateTimeFormat.Universal:
                // Text that doesn't parse gives the default date without an error, unlike the
                // exact pattern above.
                DateTime.TryParse(AsString(), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var date);
                return date;
            default:
                return TimeUtil.FromTimeStamp(Convert.ToUInt32(_obj, CultureInfo.InvariantCulture));
        }
    }

    /// <summary>
    /// An interface qualifies if List&lt;T&gt; implements it, such as IReadOnlyList&lt;T&gt;. A
    /// class must be a collection that can be built from an IEnumerable&lt;T&gt;, since ToList
    /// creates it that way.
    /// </summary>
    static bool IsSupportedListType(Type type)
    {
        if (!type.IsGenericType) return type == typeof(IEnumerable) || type == typeof(IList) || type == typeof(ArrayList);
        if (type.GetGenericArguments() is not [var itemType]) return false;
        return type.IsInterface ? type.IsAssignableFrom(typeof(List<>).MakeGenericType(itemType))
            : type.IsAssignableTo(typeof(ICollection<>).MakeGenericType(itemType)) && type.GetConstructor([typeof(IEnumerable<>).MakeGenericType(itemType)]) is not null;
    }

    /// <summary>
    /// A class must also be a non-generic IDictionary, because ToDictionary fills it through that
    /// interface.
    /// </summary>
    static bool IsTypeDictionary(Type type) => type == typeof(IDictionary) || type.IsGenericType && type.GetGenericArguments() is [_, _] types
        && (type.IsInterface ? type.IsAssignableFrom(typeof(Dictionary<,>).MakeGenericType(types)) : type.IsAssignableTo(typeof(IDictionary)));

    /// <summary>
    /// The name must have at least one character.
    /// </summary>
    internal static string FirstLetterToLower(string name) => char.ToLowerInvariant(name[0]) + name[1..];
}
