namespace Engine;

/// <summary>The line from the eye through a pointer.</summary>
readonly record struct PointerRay(Vector3 Origin, Vector3 Direction)
{
    /// <param name="point">In screen units.</param>
    /// <param name="camera">None for what lies on the screen.</param>
    public static PointerRay Through(Vector2 point, Camera? camera)
    {
        if (camera == null) return new(new(point, -1e5f), Vector3.UnitZ);
        var (origin, direction) = camera.ScreenRay(point);
        return new(origin, direction);
    }

    /// <summary>Where it goes through the plane of a rectangle.</summary>
    public Vector3 At(RectTransform box)
    {
        var normal = box.Forward;
        float slope = Vector3.Dot(Direction, normal);
        return slope == 0 ? Origin : Origin + Direction * (Vector3.Dot(box.Position - Origin, normal) / slope);
    }

    /// <summary>Whether it goes through a rectangle.</summary>
    public bool Meets(RectTransform box, out Vector3 point, out float distance)
    {
        point = At(box);
        distance = Vector3.Dot(point - Origin, Direction);
        var local = box.ToLocal(point);
        return distance > 0 && box.Rect.Contains(new(local.X, local.Y));
    }
}
