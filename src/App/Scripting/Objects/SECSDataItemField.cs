/*
 * Turns authored text into the value that its field type names. ConvertVal picks the converter:
 * numbers and vectors are parsed with the invariant culture, strings and object references pass
 * through as they are, and arrays of numbers, bools and vectors run the single converter over each
 * text. Blank numbers and vectors give zero without a log, while unreadable ones are logged with
 * the field's name.
 */
using System.Globalization;

namespace Fernhold;

/// <summary>A value with its type, authored as text or as a reference.</summary>
[Serializable]
public class SECSDataItemField
{
    public enum FieldType
    {
        Int, Float, Bool, String, Vector2, Vector3, Vector4, Object,
        IntArray, FloatArray, BoolArray, StringArray, Vector2Array, Vector3Array, Vector4Array, ObjectArray,
    }

    public const char COMMA = ',';
    public static readonly char[] COMMA_ARR = [COMMA];

    public string fieldName = "";
    public FieldType type;
    public string? value;
    public string?[]? valueArr;
    public EngineObject? objRef;
    public EngineObject?[]? objRefArr;

    /// <summary>What can't be read is logged and gives zero.</summary>
    public static object? ConvertVal(SECSDataItemField f) => f.type switch
    {
        FieldType.Int => ConvertToInt(f.value, f.fieldName),
        FieldType.Float => ConvertToFloat(f.value, f.fieldName),
        FieldType.Bool => ConvertToBool(f.value),
        FieldType.String => f.value,
        FieldType.Vector2 => ConvertToVector2(f.value, f.fieldName),
        FieldType.Vector3 => ConvertToVector3(f.value, f.fieldName),
        FieldType.Vector4 => ConvertToVector4(f.value, f.fieldName),
        FieldType.Object => f.objRef,
        FieldType.IntArray => Each(f, ConvertToInt),
        FieldType.FloatArray => Each(f, ConvertToFloat),
        FieldType.BoolArray => Each(f, static (text, _) => ConvertToBool(text)),
        FieldType.StringArray => f.valueArr,
        FieldType.Vector2Array => Each(f, ConvertToVector2),
        FieldType.Vector3Array => Each(f, ConvertToVector3),
        FieldType.Vector4Array => Each(f, ConvertToVector4),
        FieldType.ObjectArray => f.objRefArr,
        _ => throw new IndexOutOfRangeException($"{f.fieldName} has no type {f.type}"),
    };

    public static int ConvertToInt(string? text, string fieldName)
    {
        if (string.IsNullOrWhiteSpace(text)) return 0;
        // A failed TryParse leaves zero in number, so both 1.5 and the too large 3000000000 are
        // logged and return 0.
        if (!int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number)) Fail(text, fieldName);
        return number;
    }

    public static float ConvertToFloat(string? text, string fieldName)
    {
        if (string.IsNullOrWhiteSpace(text)) return 0;
        if (!TryParse(text, out float number)) Fail(text, fieldName);
        return number;
    }

    /// <summary>
    /// Numbers gives at least two values or null, so the constructor doesn't get too few; null
    /// becomes the default vector.
    /// </summary>
    public static Vector2 ConvertToVector2(string? text, string fieldName) => Numbers(text, fieldName, 2) is { } numbers ? new(numbers) : default;
    public static Vector3 ConvertToVector3(string? text, string fieldName) => Numbers(text, fieldName, 3) is { } numbers ? new(numbers) : default;
    public static Vector4 ConvertToVector4(string? text, string fieldName) => Numbers(text, fieldName, 4) is { } numbers ? new(numbers) : default;

    /// <summary>Numbers between commas. Empty parts are left out.</summary>
    public static (bool success, float[] numbers) FloatSplit(string text)
    {
        var numbers = new List<float>();
        // The text "1,,2" gives 1 and 2, but "1, ,2" fails: a part with only a space isn't empty,
        // so it is kept and can't be parsed.
        foreach (string part in text.Split(COMMA_ARR, StringSplitOptions.RemoveEmptyEntries))
        {
            // One bad part discards the numbers read before it.
            if (!TryParse(part, out float number)) return (false, []);
            numbers.Add(number);
        }
        return (true, [.. numbers]);
    }

    /// <summary>
    /// Just "true" in any casing or "1" counts, without spaces around it; other text and null are
    /// false and aren't logged.
    /// </summary>
    static bool ConvertToBool(string? text) => text?.ToLowerInvariant() is "true" or "1";

    /// <summary>
    /// A missing array becomes an empty one. An unreadable entry becomes its type's default in
    /// place, so indexes still match the authored texts.
    /// </summary>
    static T[] Each<T>(SECSDataItemField f, Func<string?, string, T> convert) => Array.ConvertAll(f.valueArr ?? [], text => convert(text, f.fieldName));

    static float[]? Numbers(string? text, string fieldName, int count)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        // Surplus numbers are accepted: for a count of 2, "1,2,3" returns all three, while "1" is
        // logged and gives null.
        if (FloatSplit(text) is (true, var numbers) && numbers.Length >= count) return numbers;
        Fail(text, fieldName);
        return null;
    }

    // Authored data reads the same wherever the child lives.
    static bool TryParse(string text, out float number) =>
        float.TryParse(text.Trim(), NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out number);

    static void Fail(string text, string fieldName) => Log.Error($"在转换名为：{fieldName} 的字段时遇到非法的数值：{text}");
}
