using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>The values that all stores keep untyped.</summary>
static class StoredValue
{
    /// <summary>Null is only a value of types that have one; a number of an enumeration may be read as either.</summary>
    public static T? As<T>(object? value)
    {
        if (value is null && default(T) is not null) throw new InvalidCastException($"The stored value is null, not a {typeof(T)}.");
        return value is not null && Nullable.GetUnderlyingType(typeof(T)) is { IsEnum: true } choice ? (T)Enum.ToObject(choice, value) : (T?)value;
    }

    static readonly Type[] known = [typeof(TimeSpan), typeof(byte[]), typeof(string[]), typeof(List<string>), typeof(Dictionary<string, object>)];

    /// <summary>Whether the binary form knows this kind of value. Maps may still hold others. A class derived from a list or a map wouldn't come back as such.</summary>
    public static bool IsKnownKind(object? value) =>
        value is null || Type.GetTypeCode(value.GetType()) is not (TypeCode.Object or TypeCode.DBNull) || known.Contains(value.GetType());

    /// <summary>
    /// The value as the file will give it back: an enumeration as its number. A script's own one would leave the store with
    /// its library, or keep that loaded.
    /// </summary>
    /// <exception cref="ArgumentException">The file can't hold such a value.</exception>
    public static object? Kept(string key, object? value)
    {
        Check(key, value);
        return value is Enum choice ? NumberOf(choice) : value;
    }

    public static object NumberOf(Enum choice) => Convert.ChangeType(choice, Enum.GetUnderlyingType(choice.GetType()), CultureInfo.InvariantCulture);

    /// <summary>Refuses at once what would later keep the whole store from being saved.</summary>
    public static void Check(string key, object? value)
    {
        if (value is char letter && char.IsSurrogate(letter)) throw new ArgumentException($"A store can't hold half a character for \"{key}\".", nameof(value));
        if (IsKnownKind(value) && (value is not Dictionary<string, object?> map || BinaryUtility.SerializeBinary(map) is not null)) return;
        throw new ArgumentException($"A store can't hold the {value!.GetType()} for \"{key}\".", nameof(value));
    }
}
