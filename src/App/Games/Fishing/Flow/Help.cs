namespace Gofishing;

/// <summary>Help that nobody notices: who has missed often enough needn't aim any more.</summary>
struct Help
{
    const int enough = 2;

    int misses;

    /// <summary>Whether something let go counts as having met its goal.</summary>
    public bool Takes(bool hasMet)
    {
        if (!hasMet && misses++ < enough) return false;
        misses = 0;
        return true;
    }
}
