namespace Engine;

/// <summary>Which side of a film fits the view; the other one keeps the film's shape.</summary>
public enum VideoFit { Height, Width }
