namespace Lumetto.CodingTools;

/// <summary>Bezier curves through any number of control points.</summary>
public static class Bezier
{
    /// <param name="t">How far along, 0 to 1.</param>
    /// <param name="tempPoints">Room for one point less than those, to work in.</param>
    public static Vector3 GetPoint(float t, Vector3[] points, Vector3[] tempPoints)
    {
        if (points.Length == 0) return Vector3.Zero;
        if (points.Length == 1) return points[0];
        for (int i = 0; i < points.Length - 1; i++) tempPoints[i] = Vector3.Lerp(points[i], points[i + 1], t);
        for (int count = points.Length - 2; count > 0; count--)
            for (int i = 0; i < count; i++) tempPoints[i] = Vector3.Lerp(tempPoints[i], tempPoints[i + 1], t);
        return tempPoints[0];
    }

    /// <summary>Spreads points along the curve from its start. The last one stops a step before its end.</summary>
    public static void DrawCurve(Vector3[] inPoints, Vector3[] outPoints, Vector3[] tempPoints)
    {
        for (int i = 0; i < outPoints.Length; i++) outPoints[i] = GetPoint((float)i / outPoints.Length, inPoints, tempPoints);
    }

    public static void DrawCurve(Vector3[] inPoints, Transform[] outPoints, Vector3[] tempPoints)
    {
        for (int i = 0; i < outPoints.Length; i++) outPoints[i].Position = GetPoint((float)i / outPoints.Length, inPoints, tempPoints);
    }

    /// <summary>Turns the links of a chain along the line that they form. The last one looks along the whole of it.</summary>
    public static void CheckLineRotation(Transform[] points, Vector3 axis, float rotX = 0, float rotY = 0)
    {
        for (int i = 1; i < points.Length; i++) points[i - 1].Euler = new(0, 0, Turn(points[i - 1], points[i], axis));
        points[^1].Euler = new(rotX, rotY, Turn(points[0], points[^1], axis));
    }

    static float Turn(Transform from, Transform to, Vector3 axis)
    {
        var way = to.Position - from.Position;
        return 180 - VectorMathTools.GetVectorAngle(Vector3.UnitY, way with { Z = 0 }, axis);
    }
}
