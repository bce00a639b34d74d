namespace Lumetto.CodingTools;

/// <summary>What is painted on.</summary>
public enum PaintType { Model, UI }
