namespace Lumetto.PathCreator;

/// <summary>A way through the world: straight or bent stretches between points. Each stretch takes the same share of the whole.</summary>
public class CurvePath : Component
{
    public enum PointMode { points, paths }

    // What an editor had selected.
    public int selectedPointIndex, selectedPathIndex;
    public PointMode pointMode;

    public List<Vector3> points = [];

    // For each stretch: whether it is bent, and towards which places it leaves and arrives.
    public List<bool> isBezier = [];
    public List<Vector3> startControlPoints = [], endControlPoints = [];

    public int PointCount => points.Count;
    public int PathCount => points.Count - 1;

    /// <param name="percent">From 0 to 1. Beyond that, and on a way with less than two points, it is the world's origin.</param>
    public Vector3 GetPosition(float percent)
    {
        if (PathCount < 1 || !(percent >= 0 && percent <= 1)) return Vector3.Zero;
        float at = percent * PathCount;
        int stretch = Math.Clamp((int)MathF.Ceiling(at) - 1, 0, PathCount - 1);
        Vector3 from = points[stretch], to = points[stretch + 1];
        return isBezier[stretch]
            ? Vector3.Bezier(from, startControlPoints[stretch], endControlPoints[stretch], to, at - stretch)
            : Vector3.Lerp(from, to, at - stretch);
    }

    /// <summary>Doubles a point. The new stretch between the two is straight.</summary>
    public void InsertPoint(int index)
    {
        if (points.Count == 0)
        {
            points.Add(Vector3.Zero);
            return;
        }
        var here = points[index];
        points.Insert(index, here);
        isBezier.Insert(index, false);
        startControlPoints.Insert(index, here);
        endControlPoints.Insert(index, here);
    }

    public void DeletePoint(int index)
    {
        points.RemoveAt(index);
        if (points.Count == 0) return;
        int stretch = Math.Min(index, points.Count - 1);
        isBezier.RemoveAt(stretch);
        startControlPoints.RemoveAt(stretch);
        endControlPoints.RemoveAt(stretch);
    }
}
