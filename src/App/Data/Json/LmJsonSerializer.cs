/*
 * Turns a graph of values into JSON text by recursion. Serialize makes one writer per call, and
 * SerializeValue picks the form of each value: common kinds first, then custom serializers, lists
 * and maps, and last SerializeOther and TrySerializeObject for numbers, enums and records. All of
 * them append to one builder, and Open and Close count the nesting so that cycles end in an
 * exception. Dates, escapes and left-out fields follow the options.
 */
using System.Buffers;
using System.Globalization;
using System.Reflection;
using System.Text;
using Lumetto.Yiro.LmJsonCustomSerializers;

namespace Lumetto.Yiro;

/// <summary>Writes any graph of values as compact JSON in plain ASCII.</summary>
public sealed class LmJsonSerializer
{
    /// <summary>
    /// Each entry serves exactly its TargetType, so derived or similar types need their own.
    /// </summary>
    static readonly List<ILmJsonCustomSerializer> CustomSerializers =
    [
        new QuaternionSerializer(), new Vector4Serializer(), new Vector3Serializer(), new Vector3IntSerializer(),
        new Vector2Serializer(), new Vector2IntSerializer(), new RectSerializer(), new RectIntSerializer(),
        new BoundsSerializer(), new BoundsIntSerializer(),
    ];

    /// <summary>
    /// Printable ASCII except the quote and the backslash, which can be copied unchanged.
    /// </summary>
    static readonly SearchValues<char> plain = SearchValues.Create(
        [.. Enumerable.Range(' ', '~' - ' ' + 1).Select(code => (char)code).Where(c => c is not ('"' or '\\'))]);
    static readonly SearchValues<char> escapedAlways = SearchValues.Create("\b\t\n\f\r\"\\");

    readonly StringBuilder builder = new();
    readonly LmJsonOptions? options;
    /// <summary>
    /// How many arrays and objects are open now. SerializeAuthored also uses it to tell the root
    /// from what it refers to.
    /// </summary>
    int depth;

    LmJsonSerializer(LmJsonOptions? options) => this.options = options;

    public static string Serialize(object? obj, LmJsonOptions? options = null)
    {
        var serializer = new LmJsonSerializer(options);
        serializer.SerializeValue(obj);
        return serializer.builder.ToString();
    }

    /// <summary>
    /// The order of cases matters. Wrappers are peeled off first, so the tests see the real value.
    /// Common kinds come before the search through custom serializers, and that comes before lists
    /// and maps, so a registered type keeps its own form even if it is a collection.
    /// </summary>
    void SerializeValue(object? value)
    {
        while (value is LmJsonObject wrapper) value = wrapper.Raw;
        switch (value)
        {
            case null: builder.Append("null"); break;
            case string text: SerializeString(text); break;
            case bool flag: builder.Append(flag ? "true" : "false"); break;
            case int or long or double or float: SerializeOther(value); break;
            case Dictionary<string, LmJsonObject?> members: SerializeObject(members); break;
            // The custom text goes in as it is. LmJsonCustomSerializer makes it with a new writer
            // that has default options and its own depth.
            case var _ when GetCustomSerializer(value.GetType()) is { } custom: builder.Append(custom.Serialize(value)); break;
            case IList list and not IDictionary: SerializeArray(list); break; // an ordered map is both
            case IDictionary map: SerializeObject(map); break;
            case char letter: SerializeString([letter]); break;
            case DateTime date: builder.Append(SerializeDatetime(date)); break;
            default: SerializeOther(value); break;
        }
    }

    void SerializeString(ReadOnlySpan<char> text)
    {
        bool raw = options?.disableUnicodeString ?? false;
        builder.Append('"');
        while (true)
        {
            int odd = raw ? text.IndexOfAny(escapedAlways) : text.IndexOfAnyExcept(plain);
            builder.Append(odd < 0 ? text : text[..odd]);
            if (odd < 0) break;
            char c = text[odd];
            text = text[(odd + 1)..];
            switch (c)
            {
                case '\b': builder.Append("\\b"); break;
                case '\t': builder.Append("\\t"); break;
                case '\n': builder.Append("\\n"); break;
                case '\f': builder.Append("\\f"); break;
                case '\r': builder.Append("\\r"); break;
                case '"' or '\\': builder.Append('\\').Append(c); break;
                default: builder.Append(CultureInfo.InvariantCulture, $"\\u{(int)c:x4}"); break;
            }
        }
        builder.Append('"');
    }

    void SerializeArray(IEnumerable items)
    {
        Open('[');
        bool first = true;
        foreach (object? item in items)
        {
            if (!first) builder.Append(',');
            first = false;
            SerializeValue(item);
        }
        Close(']');
    }

    void SerializeObject(IDictionary map)
    {
        Open('{');
        bool first = true;
        // Keys of other types become text: the key 7 is written as "7".
        foreach (DictionaryEntry member in map) SerializeMember(LmJsonObject.Text(member.Key)!, member.Value, ref first);
        Close('}');
    }

    /// <summary>What the reader gives, without a box for each member.</summary>
    void SerializeObject(Dictionary<string, LmJsonObject?> members)
    {
        Open('{');
        bool first = true;
        foreach (var (name, value) in members) SerializeMember(name, value, ref first);
        Close('}');
    }

    /// <summary>
    /// Writes the comma before each member but the first, so skipped members leave no stray comma.
    /// </summary>
    void SerializeMember(string name, object? value, ref bool first)
    {
        if (!first) builder.Append(',');
        first = false;
        SerializeString(name);
        builder.Append(':');
        SerializeValue(value);
    }

    void Open(char bracket)
    {
        // Counts before writing, so 512 levels pass and the next one raises. The exception leaves
        // Serialize, and the caller gets no partial text.
        if (++depth > LmJson.MaxDepth) throw new InvalidOperationException("The value is nested too deeply for JSON, or contains itself.");
        builder.Append(bracket);
    }

    void Close(char bracket)
    {
        depth--;
        builder.Append(bracket);
    }

    /// <summary>
    /// Must match ToDateTime, which reads these forms under the same options. Time stamps are bare
    /// numbers, all other forms quoted.
    /// </summary>
    string SerializeDatetime(DateTime date)
    {
        if (options?.customDatetimeFromatString is { Length: > 0 } pattern) return Quoted(date.ToString(pattern, CultureInfo.InvariantCulture));
        return options?.datetimeFormat switch
        {
            LmJsonOptions.DateTimeFormat.UnixMilliseconds => (TimeUtil.ToTimeStamp(date) * 1000L).ToString(CultureInfo.InvariantCulture),
            LmJsonOptions.DateTimeFormat.RFC1123 => Quoted(date.ToString("r", CultureInfo.InvariantCulture)),
            LmJsonOptions.DateTimeFormat.Sortable => Quoted(date.ToString("s", CultureInfo.InvariantCulture)),
            LmJsonOptions.DateTimeFormat.Universal => Quoted(date.ToString("u", CultureInfo.InvariantCulture)),
            _ => TimeUtil.TimeStampToString(date),
        };
    }

    /// <summary>
    /// Runs the text through a writer of its own, so a pattern that holds quotes or backslashes is
    /// still escaped; the result includes its quotes.
    /// </summary>
    string Quoted(string text) => Serialize(text, options);

    void SerializeOther(object value)
    {
        switch (value)
        {
            case int number: builder.Append(CultureInfo.InvariantCulture, $"{number}"); break;
            case long number: builder.Append(CultureInfo.InvariantCulture, $"{number}"); break;
            case byte or sbyte or short or ushort or uint or ulong: builder.Append(CultureInfo.InvariantCulture, $"{value}"); break;
            case float number: SerializeFloat(number, 7, "G7", "G9"); break;
            case double number: SerializeFloat(number, 15, "G15", "G17"); break;
            // Goes through double, so a decimal keeps at most about 17 significant digits.
            case decimal number: SerializeFloat((double)number, 15, "G15", "G17"); break;
            default: TrySerializeObject(value); break;
        }
    }

    /// <summary>Readers know a floating number by its point, so there is always one.</summary>
    void SerializeFloat<T>(T number, int briefDigits, string briefFormat, string exactFormat) where T : IBinaryFloatingPointIeee754<T>
    {
        // JSON has no form for NaN.
        if (T.IsNaN(number))
        {
            builder.Append("null");
            return;
        }
        if (T.IsInfinity(number))
        {
            // Beyond every range, so it reads back as infinity.
            builder.Append(T.IsNegative(number) ? "-1.0E+999" : "1.0E+999");
            return;
        }
        // Room enough for the longest form, a 17-digit double with sign, point and exponent, which
        // takes 24 characters.
        Span<char> text = stackalloc char[32];
        // The shortest exact text is quick to get. When it is brief, it is also what the brief format says.
        number.TryFormat(text, out int length, default, CultureInfo.InvariantCulture);
        // Long or exponent forms try the brief format first and keep it only if it parses back to
        // the same number. 0.1 + 0.2 gives "0.3" in G15, which is another number, so G17 writes
        // 0.30000000000000004.
        if (length > briefDigits || text[..length].Contains('E'))
        {
            number.TryFormat(text, out length, briefFormat, CultureInfo.InvariantCulture);
            if (T.Parse(text[..length], NumberStyles.Float, CultureInfo.InvariantCulture) != number)
                number.TryFormat(text, out length, exactFormat, CultureInfo.InvariantCulture);
        }

        ReadOnlySpan<char> digits = text[..length];
        if (digits.Contains('.'))
        {
            builder.Append(digits);
            return;
        }
        // The point goes before the exponent: 3 becomes 3.0, and 1E+16 becomes 1.0E+16. Without it
        // the parser would read 3 as a long.
        int exponent = digits.IndexOf('E');
        if (exponent < 0) exponent = length;
        builder.Append(digits[..exponent]).Append(".0").Append(digits[exponent..]);
    }

    void TrySerializeObject(object o)
    {
        if (o is Enum)
        {
            // Written as a number, which To(Type) turns back into the enum.
            SerializeValue((int)o);
            return;
        }
        // Comes before the record form, so that a TimeSpan is one text and not a set of members.
        if (JsonRecord.TextForm(o.GetType()) is { } form)
        {
            SerializeString(form.ConvertToInvariantString(o));
            return;
        }
        // Catches collections that are no IList, such as a HashSet or a lazy query.
        if (o is IEnumerable items)
        {
            SerializeArray(items);
            return;
        }
        if (options is { OnlyAuthored: true })
        {
            SerializeAuthored(o);
            return;
        }
        Open('{');
        bool first = true;
        var record = JsonRecord.Of(o.GetType());
        // The set is made only for types with repeated names; for others it stays null and IsFirst
        // lets each name through.
        var written = record.HasDoubles ? new HashSet<string>() : null;
        foreach (var (name, field) in record.Fields)
        {
            if (options?.ignoredNames?.Contains(name) == true) continue;
            if (IsFirst(name)) SerializeMember(name, field.GetValue(o), ref first);
        }
        foreach (var (name, property) in record.Properties)
        {
            // The getter runs first, so one that raises doesn't claim the name, and a later
            // property of that name can still be written.
            if (TryRead(property, o, out object? value) && IsFirst(name)) SerializeMember(name, value, ref first);
        }
        Close('}');

        bool IsFirst(string name)
        {
            // True both when there is no set and when the name is new to it.
            if (written?.Add(name) != false) return true;
            Log.Exception(new ArgumentException($"{o.GetType()} has two members named {name}; the first is written."));
            return false;
        }
    }

    void SerializeAuthored(object o)
    {
        // An engine object below the top level is written as its Id, not in full, which also ends
        // cycles between such objects. In a list at the root the depth is already 1, so its engine
        // objects become Ids too.
        if (depth > 0 && o is EngineObject other)
        {
            SerializeValue(other == null ? null : other.Id);
            return;
        }
        Open('{');
        bool first = true;
        foreach (var field in AuthoredFields.Of(o.GetType())) SerializeMember(field.Name, field.GetValue(o), ref first);
        Close('}');
    }

    /// <summary>
    /// A getter that raises costs only its own member: the error is logged and the record goes on.
    /// </summary>
    static bool TryRead(PropertyInfo property, object o, out object? value)
    {
        try
        {
            value = property.GetValue(o);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            value = null;
            return false;
        }
    }

    /// <summary>
    /// Compares types exactly, and null sends the value on to the general cases.
    /// </summary>
    static ILmJsonCustomSerializer? GetCustomSerializer(Type type)
    {
        foreach (var custom in CustomSerializers)
        {
            if (custom.TargetType == type) return custom;
        }
        return null;
    }
}
