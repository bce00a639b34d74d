namespace Lumetto;

/// <summary>Random picks that leave some things out. Each layer brings its own source of chance, which draws below a number.</summary>
static class Picks
{
    /// <summary>Everything that isn't excluded is equally likely; when nothing is left, the default.</summary>
    public static T? One<T>(IList<T>? from, ICollection<T>? exclude, Func<int, int> draw)
    {
        if (from is null || from.Count == 0) return default;
        if (exclude is null || exclude.Count == 0) return from[draw(from.Count)];
        int free = 0;
        foreach (var item in from)
            if (!exclude.Contains(item)) free++;
        if (free == 0) return default;
        int skip = draw(free);
        foreach (var item in from)
            if (!exclude.Contains(item) && skip-- == 0) return item;
        return default;
    }

    /// <summary>Each pick differs from the others; places for which nothing is left hold the default.</summary>
    public static T?[] Many<T>(IList<T>? from, int count, ICollection<T>? exclude, Func<int, int> draw)
    {
        var picks = new T?[Math.Max(count, 0)];
        List<T> taken = exclude is null ? [] : [.. exclude];
        for (int i = 0; i < picks.Length; i++)
        {
            picks[i] = One(from, taken, draw);
            taken.Add(picks[i]!);
        }
        return picks;
    }
}
