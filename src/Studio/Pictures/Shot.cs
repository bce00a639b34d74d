namespace Studio;

/// <summary>How a picture is taken: from where, and what it frames.</summary>
public sealed record Shot(int Width, int Height)
{
    /// <summary>Degrees the model is turned to the side: 0 shows its face.</summary>
    public float Turn { get; init; }

    /// <summary>Degrees the view looks down from.</summary>
    public float Down { get; init; }

    /// <summary>Free rim around the model, as a part of the picture's smaller side.</summary>
    public float Margin { get; init; } = 0.04f;

    /// <summary>What the middle of the picture shows and how high it is there; the whole model if not given.</summary>
    public (Vector3 Middle, float Height)? Frame { get; init; }

    /// <summary>Samples along each side of a pixel.</summary>
    public int Smoothness { get; init; } = 3;
}
