namespace Studio;

/// <summary>A friend beside the road.</summary>
readonly record struct Guest(string Name, float At, float Side, float Size = 1);
