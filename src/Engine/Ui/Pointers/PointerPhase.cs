namespace Engine;

/// <summary>What a pointer does in this frame. A mouse without a pressed button hovers, a finger never does.</summary>
public enum PointerPhase { Hover, Down, Held, Up, Cancel }
