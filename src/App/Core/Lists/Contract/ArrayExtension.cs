namespace Lumetto.Framework.ExtensionMethods;

/// <summary>Picks that leave the game's own chance alone, a shuffle that moves everything, and parts of arrays.</summary>
public static class ArrayExtension
{
    static readonly Func<int, int> draw = static end => new Random().Next(end);

    public static T? GetRandom<T>(this T[]? array, T[]? exclude = null) => Picks.One(array, exclude, draw);
    public static T? GetRandom<T>(this List<T>? list, T[]? exclude = null) => Picks.One(list, exclude, draw);

    /// <summary>Each pick differs from the others; places for which nothing is left hold the default.</summary>
    public static T?[] GetRandom<T>(this T[]? array, int count, T[]? exclude) => Picks.Many(array, count, exclude, draw);
    public static List<T?> GetRandom<T>(this List<T>? list, int count, T[]? exclude) => [.. Picks.Many(list, count, exclude, draw)];

    /// <summary>Shuffles so that no element keeps its place.</summary>
    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(array))]
    public static T[]? OutOfOrder<T>(this T[]? array)
    {
        for (int i = 1; i < array?.Length; i++)
        {
            int other = Chance.Range(0, i);
            (array[i], array[other]) = (array[other], array[i]);
        }
        return array;
    }

    /// <summary>The list itself stays as it is.</summary>
    public static T[] OutOfOrder<T>(this List<T> list) => OutOfOrder(list.ToArray());

    public static T[] SubArray<T>(this T[] array, int startIndex, int length = -1) => Lumetto.ArrayExtension.SubArray(array, startIndex, length);
    public static string ToText(this string[] array, char separator = ' ') => string.Join(separator, array);
    public static bool IsNullOrEmpty<T>(this T[]? array) => Lumetto.ArrayExtension.IsNullOrEmpty(array);
    public static List<T>? ToList<T>(this T[]? array) => array is null ? null : [.. array];
}
