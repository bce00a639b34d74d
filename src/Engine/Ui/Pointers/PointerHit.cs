namespace Engine;

/// <summary>What a pointer meets in the picture.</summary>
public readonly record struct PointerHit(SceneObject? Object, Vector3 Point)
{
    /// <summary>The camera that sees it; null for what lies on the screen, over everything else.</summary>
    public Camera? Camera { get; init; }

    /// <summary>From the camera along the ray.</summary>
    public float Distance { get; init; }
    public int SortingLayer { get; init; }
    public int SortingOrder { get; init; }

    /// <summary>Whether it covers the other one: by camera, then sorting, then distance.</summary>
    public bool IsBefore(in PointerHit other)
    {
        if (other.Object == null) return true;
        if (Camera == null != (other.Camera == null)) return Camera == null;
        if (Camera != null && other.Camera != null && Camera.Depth != other.Camera.Depth) return Camera.Depth > other.Camera.Depth;
        if (SortingLayer != other.SortingLayer) return SortingLayer > other.SortingLayer;
        if (SortingOrder != other.SortingOrder) return SortingOrder > other.SortingOrder;
        return Distance < other.Distance;
    }
}
