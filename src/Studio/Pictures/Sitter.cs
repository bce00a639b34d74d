namespace Studio;

/// <summary>A model in a portrait, with its middle and height in shares of the picture from its top left.</summary>
public readonly record struct Sitter(IEnumerable<PosedMesh> Model, Shot View, float X, float Y, float Height);
