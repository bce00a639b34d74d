namespace Engine;

/// <summary>A rectangle of whole cells, by its lowest corner and its size.</summary>
public record struct RectInt(int X, int Y, int Width, int Height)
{
    public int X = X, Y = Y, Width = Width, Height = Height;
}
