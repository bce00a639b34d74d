using System.Runtime.InteropServices;
using Lumetto.Framework.ExtensionMethods;

// Numbers, picks and lists.
public partial class Utility
{
    /// <summary>Rounds to so many decimals.</summary>
    public static float GetFloat(float f, int keep) => MathF.Round(f * MathF.Pow(10, keep)) * MathF.Pow(0.1f, keep);

    /// <summary>A new price in tenths of the old one: from 20 to 17 is 8.5.</summary>
    public static float GetDiscount(float newValue, float oldValue) => GetFloat(newValue * 10 / oldValue, 1);
    public static float GetDiscount(int newValue, int oldValue) => GetDiscount((float)newValue, oldValue);

    /// <summary>Any number from the first to the last. When all of them are excluded, it may be one of those.</summary>
    public static int Range(int min, int max, List<int> exclude)
    {
        bool isFree = exclude.Where(number => number >= min && number <= max).Distinct().Count() <= max - min;
        int drawn;
        do drawn = Chance.Range(min, max + 1);
        while (isFree && exclude.Contains(drawn));
        return drawn;
    }

    /// <summary>The only item counts even if it is excluded.</summary>
    public static T? Range<T>(List<T> list, List<T>? exclude) => list.Count == 1 ? list[0] : list.GetRandom(exclude?.ToArray());

    /// <summary>Shuffles so that no item keeps its place.</summary>
    public static void OutOfOrder<T>(List<T>? list)
    {
        if (list is not null) list.ToArray().OutOfOrder().CopyTo(CollectionsMarshal.AsSpan(list));
    }

    public static void Swap<T>(ref T a, ref T b) => (a, b) = (b, a);

    /// <summary>Of two equal values, the second.</summary>
    public static T Max<T>(T x, T y) => Comparer<T>.Default.Compare(x, y) > 0 ? x : y;
    public static T Max<T>(params T[] values) => values.Aggregate(Max);
    public static T Min<T>(T x, T y) => Comparer<T>.Default.Compare(x, y) < 0 ? x : y;
    public static T Min<T>(params T[] values) => values.Aggregate(Min);

    public static T[] ArrayAdd<T>(T[] array, T addItem) => [.. array, addItem];
}
