namespace Studio;

/// <summary>What a track moves; rotations are Euler angles in degrees.</summary>
public enum Channel { Position, Rotation, Scale }
