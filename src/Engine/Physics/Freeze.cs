namespace Engine;

/// <summary>What a body may not do, along and about the axes of the world.</summary>
[Flags]
public enum Freeze
{
    Nothing = 0,
    PositionX = 1, PositionY = 2, PositionZ = 4, Position = 7,
    RotationX = 8, RotationY = 16, RotationZ = 32, Rotation = 56,
    Everything = 63,
}
