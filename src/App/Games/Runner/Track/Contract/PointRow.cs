namespace Zorbly.Runner;

/// <summary>Points of a path as objects below their tool.</summary>
static class PointRow
{
    const string noStart = "路径开始点未赋值";

    public static bool HasStart(Transform? start)
    {
        if (start == null) Log.Error(noStart);
        return start != null;
    }

    /// <summary>How a point stands whose head is in this direction; its face is free.</summary>
    public static Quaternion Upright(Vector3 up) => Quaternion.Looking(Vector3.Cross(up, MathF.Abs(up.X) < 0.9f ? Vector3.UnitX : Vector3.UnitZ), up);

    /// <summary>Names the points by their numbers and puts the objects in the same order.</summary>
    public static void Order(List<Transform> points)
    {
        for (int i = points.Count - 1; i >= 0; i--)
        {
            points[i].Object.Name = i.ToString(System.Globalization.CultureInfo.InvariantCulture);
            points[i].MoveToFront();
        }
    }

    public static void Show(List<Transform> points, bool isShown)
    {
        foreach (var point in points) point.Object.Active = isShown;
    }
}
