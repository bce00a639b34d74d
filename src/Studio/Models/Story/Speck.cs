namespace Studio;

/// <summary>A round spot on a flat side.</summary>
readonly record struct Speck(float X, float Y, float Size);
