namespace Engine;

/// <summary>The line from the eye through a pointer.</summary>
readonly record struct PointerRay(Vector3 Origin, Vector3 Direction)
{
    /// <param name="point">In screen units.</param>
    /// <param name="camera">Null for what lies on the screen.</param>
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
        // Not by the inverse matrix: a flat or vanished element has none.
        ref readonly var world = ref box.World;
        Vector3 right = new(world.M11, world.M12, world.M13), up = new(world.M21, world.M22, world.M23), way = point - world.Translation;
        float width = right.LengthSquared(), height = up.LengthSquared();
        return distance > 0 && width > 0 && height > 0 && box.Rect.Contains(new(Vector3.Dot(way, right) / width, Vector3.Dot(way, up) / height));
    }
}
