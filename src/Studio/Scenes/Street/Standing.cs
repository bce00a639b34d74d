namespace Studio;

/// <summary>A model on the ground.</summary>
readonly record struct Standing(string Model, float X, float Z, float Size);
