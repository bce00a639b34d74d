namespace Studio;

/// <summary>What makes one fish another: build, colours, fins and some clay of its own. Outlines are (z, y) points.</summary>
sealed record FishForm(string Name, int Body, int Belly, int Fins)
{
    /// <summary>Half width, half height and half length of the trunk.</summary>
    public Vector3 Size { get; init; } = new(0.46f, 0.62f, 0.85f);

    /// <summary>Around the end of the trunk.</summary>
    public Vector2[] Tail { get; init; } = Fork;

    /// <summary>Around the middle of the back; none without points.</summary>
    public Vector2[] Back { get; init; } = Hump;

    /// <summary>Around the middle of the belly.</summary>
    public Vector2[] Keel { get; init; } = [];

    /// <summary>How long the side fins are.</summary>
    public float Wings { get; init; } = 0.3f;

    public float Eye { get; init; } = 0.17f;

    /// <summary>Where the belly's colour begins, as a part of the half height.</summary>
    public float Waterline { get; init; } = -0.35f;

    /// <summary>Changes the trunk before eyes and fins are set on.</summary>
    public Func<Shape, Shape> Build { get; init; } = shape => shape;

    /// <summary>Stripes, spots, horns: the last touch.</summary>
    public Func<Shape, Shape> Finish { get; init; } = shape => shape;

    public Gait Gait { get; init; } = new();

    /// <summary>More joints, each hanging on the one before, the first on the body.</summary>
    public (string Name, Vector3 Place)[] Joints { get; init; } = [];

    /// <summary>Motions that it does in its own way.</summary>
    public Action<ModelDesign> Manners { get; init; } = static _ => { };

    public static readonly Vector2[]
        Fork = [new(0.15f, 0.1f), new(-0.2f, 0.42f), new(-0.48f, 0.5f), new(-0.36f, 0), new(-0.48f, -0.5f), new(-0.2f, -0.42f), new(0.15f, -0.1f)],
        Paddle =
            [new(0.15f, 0.1f), new(-0.18f, 0.36f), new(-0.46f, 0.32f), new(-0.56f, 0),
             new(-0.46f, -0.32f), new(-0.18f, -0.36f), new(0.15f, -0.1f)],
        Moon =
            [new(0.18f, 0.09f), new(-0.16f, 0.5f), new(-0.44f, 0.78f), new(-0.34f, 0.3f), new(-0.24f, 0),
             new(-0.34f, -0.26f), new(-0.42f, -0.6f), new(-0.16f, -0.4f), new(0.18f, -0.09f)],
        Veil =
            [new(0.15f, 0.12f), new(-0.25f, 0.55f), new(-0.8f, 0.85f), new(-1.15f, 0.62f), new(-0.85f, 0.25f), new(-1.1f, -0.1f),
             new(-0.85f, -0.3f), new(-1.1f, -0.72f), new(-0.7f, -0.78f), new(-0.25f, -0.5f), new(0.15f, -0.12f)],
        Hump = [new(0.34f, -0.1f), new(0.2f, 0.16f), new(-0.1f, 0.26f), new(-0.4f, 0.14f), new(-0.46f, -0.12f)],
        Sail = [new(0.42f, -0.14f), new(0.2f, 0.14f), new(-0.3f, 0.74f), new(-0.62f, 0.86f), new(-0.5f, 0.4f), new(-0.42f, -0.2f)],
        Ridge = [new(0.6f, -0.2f), new(0.4f, 0.1f), new(0, 0.2f), new(-0.45f, 0.16f), new(-0.72f, -0.1f), new(-0.6f, -0.3f), new(0, -0.1f)],
        Blade = [new(0.3f, -0.1f), new(0.02f, 0.3f), new(-0.28f, 0.5f), new(-0.26f, 0.2f), new(-0.2f, -0.1f)];

    public static Vector2[] Under(Vector2[] outline) => Array.ConvertAll(outline, point => point with { Y = -point.Y });
}
