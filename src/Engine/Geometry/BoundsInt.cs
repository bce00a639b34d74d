namespace Engine;

/// <summary>A box of whole cells, by its lowest corner and its size.</summary>
public record struct BoundsInt(Vector3Int Position, Vector3Int Size)
{
    public Vector3Int Position = Position, Size = Size;
}
