namespace Lumetto.CodingTools;

/// <summary>What a dragged object is kept inside of: nothing, margins of the screen, or a box as it is seen on the screen.</summary>
public enum LimitType { Null, Screen, Area }
