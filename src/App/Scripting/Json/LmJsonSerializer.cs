/*
 * Hands everything to LmJson, so both entry points write the same text.
 */
namespace Fernhold;

/// <inheritdoc cref="Lumetto.Yiro.LmJsonSerializer"/>
public static class LmJsonSerializer
{
    public static string Serialize(object? obj, Lumetto.Yiro.LmJsonOptions? options = null) => LmJson.Serialize(obj, options);
}
