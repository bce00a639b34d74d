namespace Engine;

/// <summary>How a text is set.</summary>
readonly record struct TextStyle(float Size)
{
    public TextAlign Align { get; init; }
    public bool Wrap { get; init; }
    public TextOverflow Overflow { get; init; }

    /// <summary>A word that is wider than the rectangle isn't torn.</summary>
    public bool KeepsWords { get; init; }
    public float LineSpacing { get; init; } = 1;

    /// <summary>The smallest size that best fit may choose, up to <see cref="Size"/>; 0 for no best fit.</summary>
    public float SmallestSize { get; init; }
}
