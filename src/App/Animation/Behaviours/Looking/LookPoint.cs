namespace Lumetto.CodingTools;

/// <summary>Where heads look, and how they get there.</summary>
static class LookPoint
{
    /// <param name="depth">As a share of the way from the camera to the head.</param>
    public static Vector3 UnderFinger(Camera camera, Vector3 head, float depth) =>
        camera.ScreenToWorld(new(Input.MousePosition, Vector3.Distance(head, camera.Transform.Position) * depth));

    /// <summary>One direction turned a share of the way to another.</summary>
    public static Vector3 Turned(Vector3 from, Vector3 to, float share)
    {
        if (from == default || to == default) return from;
        (from, to) = (Vector3.Normalize(from), Vector3.Normalize(to));
        var axis = Vector3.Cross(from, to);
        if (axis.LengthSquared() < 1e-10f) return Vector3.Dot(from, to) > 0 ? to : from;
        return Vector3.Normalize(Vector3.Transform(from, VectorMathTools.GetOffsetByAngleAxis(axis, VectorMathTools.GetVectorAngle(from, to, axis) * share)));
    }
}
