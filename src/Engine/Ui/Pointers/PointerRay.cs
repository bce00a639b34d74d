namespace Engine;

/// <summary>The line from the eye through a pointer.</summary>
readonly record struct PointerRay(Vector3 Origin, Vector3 Direction)
{
    /// <summary>Whether it goes through a rectangle.</summary>
    public bool Meets(RectTransform box, out Vector3 point, out float distance)
    {
        (point, distance) = (default, 0);
        if (!Matrix4x4.Invert(box.World, out var toLocal)) return false;
        var origin = Vector3.Transform(Origin, toLocal);
        var direction = Vector3.TransformNormal(Direction, toLocal);
        if (direction.Z == 0) return false;
        distance = -origin.Z / direction.Z;
        var local = origin + direction * distance;
        point = Origin + Direction * distance;
        return distance >= 0 && box.Rect.Contains(new(local.X, local.Y));
    }
}
