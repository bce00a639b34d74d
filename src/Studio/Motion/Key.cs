namespace Studio;

/// <summary>A value at a moment, and how fast it changes there: flat at turning points, so that everything eases.</summary>
public readonly record struct Key(float Time, Vector3 Value, Vector3 Slope);
