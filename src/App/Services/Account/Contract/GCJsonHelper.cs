using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Reads lists of records from JSON, also when there is only one record without a list around it.</summary>
public static class GCJsonHelper
{
    public static string arrayFront = "{\"array\":", arrayBottom = "}";

    /// <summary>Null for an empty list, and for what can't be read, which is logged.</summary>
    public static T[]? FromJson<T>(string? json)
    {
        if (json is null or { Length: < 2 }) return null;
        string list = json.StartsWith('[') && json.EndsWith(']') ? json : $"[{json}]";
        return LmJson.DeserializeOrNull(arrayFront + list + arrayBottom)?.To<NativeDataList<T>>() is { array: { Length: > 0 } found } ? found : null;
    }
}
