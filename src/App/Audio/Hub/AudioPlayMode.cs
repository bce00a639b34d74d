namespace Lumetto.Yiro;

/// <summary>Whether a new sound may start on its channel. Data files hold the numbers.</summary>
public enum AudioPlayMode
{
    /// <summary>Only while nothing else plays.</summary>
    IgnoreFromAny = 0,
    /// <summary>Takes the place of any sound but its own.</summary>
    IgnoreFromSameKey = 1,
    Interrupt = 2,
    /// <summary>Takes the place of a sound with a higher number.</summary>
    Priority = 3,
    /// <summary>Plays beside all others, up to the number allowed.</summary>
    Multiple = 4,
    MultipleIgnoreSameKey = 5,
}
