namespace Zorbly.Runner;

/// <summary>Where fireworks burst: all places have had one before any gets another.</summary>
sealed class LaunchPlaces(Transform[] all)
{
    readonly List<Transform> free = [.. all];

    public Transform TakeAny() => Take(Chance.Range(0, free.Count));

    public Transform Take(int at)
    {
        var place = free[at];
        free.RemoveAt(at);
        if (free.Count == 0) free.AddRange(all);
        return place;
    }
}
