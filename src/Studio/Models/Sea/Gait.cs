namespace Studio;

/// <summary>How an animal swims: what makes a shark's motions other than a puffer's. Angles are in degrees.</summary>
sealed record Gait
{
    /// <summary>Seconds for one stroke of the tail.</summary>
    public float Beat { get; init; } = 0.8f;

    /// <summary>How many times as long a heavy one takes for everything else.</summary>
    public float Pace { get; init; } = 1;

    public float Tail { get; init; } = 20;

    /// <summary>What the body does with each stroke: nod, turn and roll.</summary>
    public Vector3 Body { get; init; } = new(0, 7, 0);

    /// <summary>How far it floats up and down.</summary>
    public float Float { get; init; } = 0.06f;

    public float Fins { get; init; } = 24;

    /// <summary>Strokes of the side fins for one of the tail.</summary>
    public int FinBeats { get; init; } = 1;

    /// <summary>Whales and shrimps wag their tails so, fish sideways.</summary>
    public bool UpAndDown { get; init; }
}
