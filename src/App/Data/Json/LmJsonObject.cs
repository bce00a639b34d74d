/*
 * Wraps one JSON value and answers questions about its kind and content. The As methods without a
 * type argument look at the value directly, while the typed ones send each item through To. Lists
 * and maps are reached through Items and Members, which see only collections of wrappers, as the
 * parser builds them. Unwrap goes the other way and strips the wrappers from the whole tree.
 */
using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>
/// One JSON value whose kind is known only at run time. The reader gives trees of them: members and items are wrapped
/// too, except malformed ones, which are null. App code may wrap any value of its own.
/// </summary>
public partial class LmJsonObject(object? obj, LmJsonOptions? options)
{
    readonly object? _obj = obj;
    internal readonly LmJsonOptions? _options = options;

    public LmJsonObject(object? obj) : this(obj, null) { }

    public object? Raw => _obj;

    /// <summary>True for maps too.</summary>
    public bool IsList => _obj is IEnumerable and not string;

    public bool IsDictionary => _obj is IDictionary;

    /// <summary>
    /// Null for anything but a list of wrappers: a wrapped List&lt;int&gt; has IsList true, yet
    /// gives null here.
    /// </summary>
    public List<LmJsonObject?>? AsList() => Items;

    public Dictionary<string, LmJsonObject?>? AsDictionary() => Members;

    /// <summary>
    /// Raises for a value that is no array, where AsList gives null.
    /// </summary>
    public LmJsonObject?[] AsArray() => [.. NeededItems];

    /// <summary>
    /// One item that can't be converted raises and ends the call; in AsArray&lt;T&gt; it is logged
    /// and becomes the default.
    /// </summary>
    public object?[] AsArray(Type type) => [.. NeededItems.Select(item => item!.To(type))];

    public List<T?> AsList<T>() => [.. NeededItems.Select(item => item!.To<T>())];

    public T?[] AsArray<T>() => [.. NeededItems.Select(item => item!.To<T>())];

    public Dictionary<string, T?> AsDictionary<T>()
    {
        var members = AsDictionary() ?? throw new InvalidCastException("The JSON value is not an object.");
        var result = new Dictionary<string, T?>(members.Count);
        foreach (var (key, value) in members) result.Add(key, value!.To<T>());
        return result;
    }

    /// <summary>
    /// Null gives false and any number but 0 gives true; text must spell true or false.
    /// </summary>
    public bool AsBool() => Convert.ToBoolean(_obj, CultureInfo.InvariantCulture);

    /// <summary>
    /// Null gives 0, and 2.5 gives 2, since halves go to the even neighbour.
    /// </summary>
    public int AsInt() => Convert.ToInt32(_obj, CultureInfo.InvariantCulture);

    public float AsFloat() => Convert.ToSingle(_obj, CultureInfo.InvariantCulture);

    public string? AsString() => Text(_obj);

    /// <summary>
    /// The brief formats hide binary rounding: 0.1 + 0.2 gives "0.3". Map keys become member names
    /// through here too.
    /// </summary>
    internal static string? Text(object? value) => value switch
    {
        null => null,
        string text => text,
        double number => number.ToString("G15", CultureInfo.InvariantCulture),
        float number => number.ToString("G7", CultureInfo.InvariantCulture),
        _ => Convert.ToString(value, CultureInfo.InvariantCulture),
    };

    /// <summary>The tree without wrappers: plain maps, lists and values.</summary>
    public object? Unwrap()
    {
        // Maps must be tested first, since they count as lists too. Keys that give the same text
        // raise in Add.
        if (_obj is IDictionary map)
        {
            var members = new Dictionary<string, object?>(map.Count);
            foreach (DictionaryEntry member in map) members.Add(Text(member.Key)!, Unwrap(member.Value));
            return members;
        }
        return IsList ? ((IEnumerable)_obj!).Cast<object?>().Select(Unwrap).ToList() : _obj;
    }

    static object? Unwrap(object? value) => value is LmJsonObject wrapper ? wrapper.Unwrap() : value;

    public override string ToString() => AsString() ?? "null";

    public override int GetHashCode() => _obj?.GetHashCode() ?? 0;

    /// <summary>
    /// Derived wrappers in this assembly can override these two to supply their items and members.
    /// </summary>
    private protected virtual List<LmJsonObject?>? Items => _obj as List<LmJsonObject?>;
    private protected virtual Dictionary<string, LmJsonObject?>? Members => _obj as Dictionary<string, LmJsonObject?>;

    List<LmJsonObject?> NeededItems => Items ?? throw new InvalidCastException("The JSON value is not an array.");
}
