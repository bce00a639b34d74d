namespace Studio;

/// <summary>What a flat picture shows, in clay units.</summary>
/// <param name="X">Of its middle, as Y.</param>
public readonly record struct PictureFrame(float X, float Y, float Width, float Height);
