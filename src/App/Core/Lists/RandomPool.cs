namespace Lumetto.zorblyV2;

/// <summary>Draws every item once before any comes again.</summary>
public class RandomPool<T>
{
    List<T> itemPool = [], pool = [];
    T? lastRes;
    bool hasLast;

    public void InitPool(IEnumerable<T> targets)
    {
        itemPool = [.. targets];
        (lastRes, hasLast) = (default, false);
        ResetPool();
    }

    /// <param name="initLastRes">Counts as the last result, so that a first pick with a condition differs from it.</param>
    public void InitPool(IEnumerable<T> targets, T? initLastRes)
    {
        InitPool(targets);
        (lastRes, hasLast) = (initLastRes, true);
    }

    public void ResetPool() => pool = [.. itemPool];

    /// <summary>The default when the pool has no items.</summary>
    public T? GetRandomWithoutSet()
    {
        if (pool.Count == 0) ResetPool();
        if (pool.Count == 0) return default;
        int at = Chance.Range(0, pool.Count);
        var item = pool[at];
        pool.RemoveAt(at);
        return item;
    }

    public T? GetRandom() => Keep(GetRandomWithoutSet());

    /// <summary>
    /// Draws until the judge, who is told the last result and the candidate, accepts one that differs from the last.
    /// Refused ones are used up. The default when no item will do.
    /// </summary>
    public T? GetRandom(Func<T?, T, bool> judge)
    {
        // The rest of this cycle and one whole cycle more show every item.
        for (int left = pool.Count + itemPool.Count; left > 0; left--)
        {
            var candidate = GetRandomWithoutSet()!;
            bool isRepeated = hasLast && EqualityComparer<T>.Default.Equals(candidate, lastRes);
            if (judge(lastRes, candidate) && !isRepeated) return Keep(candidate);
        }
        return default;
    }

    public T? GetRandom(ICollection<T> targets) => GetRandom((_, candidate) => targets.Contains(candidate));

    T? Keep(T? result)
    {
        hasLast = true;
        return lastRes = result;
    }
}
