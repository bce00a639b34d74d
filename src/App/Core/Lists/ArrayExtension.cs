namespace Lumetto;

/// <summary>Random picks, shuffles and parts of arrays and lists, by the game's own chance.</summary>
public static class ArrayExtension
{
    static readonly Func<int, int> draw = static end => Chance.Range(0, end);

    public static T? GetRandom<T>(this IList<T>? array, T[]? exclude = null) => Picks.One(array, exclude, draw);

    public static T?[] GetRandomArray<T>(this IList<T>? list, int count, T[]? exclude = null) => Picks.Many(list, count, exclude, draw);

    public static void Shuffle<T>(this IList<T> list)
    {
        for (int last = list.Count - 1; last > 0; last--)
        {
            int other = Chance.Range(0, last + 1);
            (list[last], list[other]) = (list[other], list[last]);
        }
    }

    /// <summary>What there is of that part; a length of -1 takes all the rest.</summary>
    public static T[] SubArray<T>(this IList<T> array, int startIndex, int length = -1)
    {
        var rest = array.Skip(startIndex);
        return [.. length == -1 ? rest : rest.Take(length)];
    }

    public static string ToString<T>(this T[] array, string separator = " ") => string.Join(separator, array);

    public static bool IsNullOrEmpty<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(false)] this T[]? array) => array is null || array.Length == 0;
}
