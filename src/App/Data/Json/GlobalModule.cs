namespace Lumetto.Yiro;

/// <summary>JSON and the main-thread test as scripts reach them, by name.</summary>
public static class GlobalModule
{
    public static bool IsInMainThread() => ThreadHelper.IsMainThread;
    public static string ToJson(object? obj) => LmJson.Serialize(obj);
    public static LmJsonObject? FromJson(string jsonStr) => LmJson.Deserialize(jsonStr);
    public static T? FromJson<T>(string jsonStr) => LmJson.Deserialize(jsonStr) is { } root ? root.To<T>() : default;
}
