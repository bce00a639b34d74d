/*
 * Passes the scripts' JSON calls on to the library, and rewraps only what Deserialize returns, so
 * that scripts get the app's own value type there.
 */
namespace Fernhold;

/// <summary>The app's JSON for scripts.</summary>
public static class LmJson
{
    public static LmJsonObject? Deserialize(string? json, Lumetto.Yiro.LmJsonOptions? options = null) => LmJsonObject.Of(Lumetto.Yiro.LmJson.Deserialize(json, options));
    public static object? DeserializeWithoutWrapper(string? json, Lumetto.Yiro.LmJsonOptions? options = null) => Lumetto.Yiro.LmJson.DeserializeWithoutWrapper(json, options);
    public static string Serialize(object? obj, Lumetto.Yiro.LmJsonOptions? options = null) => Lumetto.Yiro.LmJson.Serialize(obj, options);
}
