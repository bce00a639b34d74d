namespace Zorbly.Fishing;

/// <summary>The order in which everything that comes in the four colours of bait is listed.</summary>
static class BaitColors
{
    static readonly string[] names = ["绿", "红", "黄", "白"];

    /// <summary>Its place in such lists; -1 if it is none.</summary>
    public static int IndexOf(string? color) => Array.IndexOf(names, color);
}
