namespace Lumetto.CodingTools;

/// <summary>The axes that a drag leaves as they are. On a plane it leaves none.</summary>
public enum LimitShaft { Null, X, Y, Z, XY, XZ, YZ, Plane }
