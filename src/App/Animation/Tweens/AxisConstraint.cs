namespace Lumetto.CodingTools;

/// <summary>The axis about which something wobbles.</summary>
public enum AxisConstraint { None, X, Y, Z, W }
