namespace Lumetto.CodingTools;

/// <summary>Copies, picks, shuffles and sorts lists.</summary>
public static class ListExtension
{
    /// <summary>Copies the list with everything its elements refer to. Their types must be serializable.</summary>
    public static List<T> Clone<T>(this List<T> list) => DeepCopy.Of(list);

    /// <summary>At most <paramref name="length"/> elements from <paramref name="startIndex"/> on; -1 takes all.</summary>
    public static List<T> SubArray<T>(this List<T> list, int startIndex, int length = -1)
    {
        int start = Math.Clamp(startIndex, 0, list.Count);
        int left = list.Count - start;
        return list.GetRange(start, length == -1 ? left : Math.Clamp(length, 0, left));
    }

    public static T? GetRandom<T>(this List<T>? list) => list is { Count: > 0 } ? list[Chance.Range(0, list.Count)] : default;

    /// <summary>Removes the first element that equals the one picked.</summary>
    public static T? GetRandomRemove<T>(this List<T>? list)
    {
        if (list is not { Count: > 0 }) return default;
        var picked = list.GetRandom();
        list.Remove(picked!);
        return picked;
    }

    /// <summary>Shuffles the list.</summary>
    public static void OutOfOrder<T>(this List<T> list) => ArrayExtension.Shuffle(list);

    /// <summary>Swaps neighbours as long as the method says so of any two; equal ones keep their order.</summary>
    public static void Sort<T>(this List<T> list, Func<T, T, bool> compareMethod)
    {
        for (bool swapped = true; swapped;)
        {
            swapped = false;
            for (int i = 0; i < list.Count - 1; i++)
            {
                if (!compareMethod(list[i], list[i + 1])) continue;
                (list[i], list[i + 1]) = (list[i + 1], list[i]);
                swapped = true;
            }
        }
    }

    public static int GetMax(this List<int> list) => list.Max();
    public static int GetMin(this List<int> list) => list.Min();

    /// <summary>An index, the likelier the greater its weight. Without any weight, all are equally likely.</summary>
    public static int RandomByWeight(this List<int> weights)
    {
        int wanted = Chance.Range(1, weights.Sum() + 1), total = 0;
        for (int i = 0; i < weights.Count; i++)
        {
            total += weights[i];
            if (total >= wanted) return i;
        }
        return Chance.Range(0, weights.Count);
    }
}
