using Toolkit = Lumetto.CodingTools.ListExtension;

/// <summary>Random picks and parts of lists.</summary>
public static class ListExtension
{
    public static T? GetRandom<T>(this List<T>? list) => Toolkit.GetRandom(list);

    /// <summary>Removes the first element that equals the one picked.</summary>
    public static T? GetRandomRemove<T>(this List<T>? list) => Toolkit.GetRandomRemove(list);

    /// <summary>A length of -1 takes all the rest.</summary>
    public static List<T> SubArray<T>(this List<T> list, int startIndex, int length = -1) => Toolkit.SubArray(list, startIndex, length);
}
