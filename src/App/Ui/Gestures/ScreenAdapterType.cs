namespace Lumetto.CodingTools;

/// <summary>The screen shape that a scene was designed for.</summary>
public enum ScreenAdapterType { Adapter16x9, Adapter4x3 }
