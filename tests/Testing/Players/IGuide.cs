namespace Testing;

/// <summary>Tells a test player what a child would understand of a game: what its hints ask for, and what has been achieved.</summary>
public interface IGuide
{
    /// <summary>What the hints show to do now. Null while the game plays by itself, or asks for nothing.</summary>
    Gesture? Next();

    /// <summary>The game goes on without a finger, if not so well. False while it waits for one.</summary>
    bool IsPlaying => false;

    /// <summary>How often the child has succeeded so far: things eaten, collected, served.</summary>
    int Successes { get; }

    /// <summary>Anything that changes when the child meets something new: a count, a stage, a place.</summary>
    int News { get; }

    /// <summary>The round has ended, and the child is back home.</summary>
    bool IsOver { get; }
}
