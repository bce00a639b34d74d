namespace Engine;

/// <summary>A point of a band, in the world.</summary>
record struct RibbonPoint(Vector3 Position, float Width, Color Color);
