namespace Engine;

/// <summary>A cell of a grid.</summary>
public record struct Vector2Int(int X, int Y)
{
    public int X = X, Y = Y;
}
