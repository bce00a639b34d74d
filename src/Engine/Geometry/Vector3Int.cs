namespace Engine;

/// <summary>A cell of a grid in space.</summary>
public record struct Vector3Int(int X, int Y, int Z)
{
    public int X = X, Y = Y, Z = Z;
}
