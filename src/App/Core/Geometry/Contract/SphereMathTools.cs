namespace Lumetto.CodingTools;

/// <summary>Points and segments against the surface of a sphere.</summary>
public static class SphereMathTools
{
    /// <summary>1 inside, -1 outside, 0 on the surface.</summary>
    public static int PositionTest(Vector3 position, Vector3 sphereCenter, float radius) =>
        radius.CompareTo(Vector3.Distance(position, sphereCenter));

    /// <summary>Where a segment with one end inside and the other outside meets the surface. Other segments give zero and a warning.</summary>
    public static Vector3 GetIntersectionPoint(Vector3 pointA, Vector3 pointB, Vector3 sphereCenter, float radius)
    {
        int sideA = PositionTest(pointA, sphereCenter, radius);
        if (sideA * PositionTest(pointB, sphereCenter, radius) >= 0)
        {
            Log.Warning("线段两点均在球内或球外，无交点！");
            return Vector3.Zero;
        }
        // The line A + t (B - A) meets the sphere twice; from inside it leaves at the later point, from outside it enters at the earlier.
        var (way, start) = (pointB - pointA, pointA - sphereCenter);
        float a = way.LengthSquared(), b = Vector3.Dot(way, start), c = start.LengthSquared() - (radius * radius);
        float root = MathF.Sqrt(MathF.Max(0, (b * b) - (a * c)));
        return pointA + (way * ((-b + (sideA * root)) / a));
    }
}
