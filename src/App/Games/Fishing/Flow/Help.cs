namespace Zorbly.Fishing;

/// <summary>Help that stays unnoticed: a child that only taps needn't drag, and after enough misses needn't aim any more.</summary>
struct Help
{
    const int enough = 2;

    /// <summary>A finger that moves no further, in pixels, has tapped.</summary>
    const float still = 24;

    int misses;
    Vector2 start;

    public void Begin() => start = Input.MousePosition;

    /// <summary>Whether something let go counts as having met its goal.</summary>
    public bool Takes(bool hasMet)
    {
        if (!hasMet && Vector2.Distance(start, Input.MousePosition) > still && misses++ < enough) return false;
        misses = 0;
        return true;
    }
}
