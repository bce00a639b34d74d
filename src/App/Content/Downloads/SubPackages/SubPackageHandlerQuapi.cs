/*
 * Turns the words scripts use into SubPackageTimeSettings and hands the calls on to
 * SubPackageHandler.
 */
namespace Lumetto.Product;

/// <summary>The list of sub-packages as scripts reach it, by name.</summary>
public static class SubPackageHandlerQuapi
{
    /// <summary>
    /// The words are matched by exact case; an unknown one throws before the list is read or
    /// written.
    /// </summary>
    public static void SetPlayTime(string name, string? settings) => SubPackageHandler.SetPlayTime(name, settings switch
    {
        null or "null" => SubPackageTimeSettings.NotDeletable,
        "now" => SubPackageTimeSettings.Now,
        "never" => SubPackageTimeSettings.NeverPlayed,
        _ => throw new ArgumentException("Not a known setting: " + settings, nameof(settings)),
    });

    public static void EndPlay() => SubPackageHandler.EndPlay();
}
