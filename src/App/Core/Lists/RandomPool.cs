namespace Lumetto.zorblyV2;

/// <summary>Draws every item once before any comes again.</summary>
public class RandomPool<T>
{
    List<T> itemPool = [], pool = [];
    T? lastRes;

    /// <param name="initLastRes">Counts as the last result, so that a first pick with a condition differs from it.</param>
    public void InitPool(IEnumerable<T> targets, T? initLastRes = default)
    {
        itemPool = [.. targets];
        lastRes = initLastRes;
        ResetPool();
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

    public T? GetRandom() => lastRes = GetRandomWithoutSet();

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
            if (judge(lastRes, candidate) && !EqualityComparer<T>.Default.Equals(candidate, lastRes)) return lastRes = candidate;
        }
        return default;
    }

    public T? GetRandom(ICollection<T> targets) => GetRandom((_, candidate) => targets.Contains(candidate));
}
