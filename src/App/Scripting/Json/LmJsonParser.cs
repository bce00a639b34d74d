/*
 * Parses through the library and turns a wrapped result into the app's type; a plain result, null
 * included, goes back unchanged.
 */
namespace Fernhold;

/// <inheritdoc cref="Lumetto.Yiro.LmJsonParser"/>
public static class LmJsonParser
{
    public static object? Parse(string jsonString, bool noWrapperObj = false, Lumetto.Yiro.LmJsonOptions? options = null) =>
        Lumetto.Yiro.LmJsonParser.Parse(jsonString, noWrapperObj, options) switch
        {
            Lumetto.Yiro.LmJsonObject value => LmJsonObject.Of(value),
            var plain => plain,
        };
    public static bool IsWordBreak(char c) => Lumetto.Yiro.LmJsonParser.IsWordBreak(c);
}
