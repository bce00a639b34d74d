namespace Engine;

/// <summary>A way through points, in straight lines or softly bent, that can be asked for any place on it.</summary>
public sealed class PointPath
{
    const int stepsBetweenPoints = 10;
    readonly Vector3[] points;
    readonly float[] distances;

    public PointPath(IReadOnlyList<Vector3> through, bool isSmooth = false)
    {
        if (through.Count == 0) throw new ArgumentException("A path needs a point", nameof(through));
        points = isSmooth ? Bend(through) : [.. through];
        distances = new float[points.Length];
        for (int i = 1; i < points.Length; i++) distances[i] = distances[i - 1] + Vector3.Distance(points[i - 1], points[i]);
    }

    public float Length => distances[^1];

    /// <summary>The place after this share of the length, from 0 to 1.</summary>
    public Vector3 At(float share)
    {
        float distance = share * Length;
        if (distance <= 0) return points[0];
        if (distance >= Length) return points[^1];
        int after = Array.BinarySearch(distances, distance);
        if (after >= 0) return points[after];
        after = ~after;
        return Vector3.Lerp(points[after - 1], points[after], (distance - distances[after - 1]) / (distances[after] - distances[after - 1]));
    }

    static Vector3[] Bend(IReadOnlyList<Vector3> through)
    {
        var bent = new List<Vector3> { through[0] };
        for (int i = 1; i < through.Count; i++)
        {
            Vector3 from = through[i - 1], to = through[i];
            // At each point the way heads along the line between its neighbours.
            var leave = (to - through[Math.Max(0, i - 2)]) / 6;
            var arrive = (through[Math.Min(through.Count - 1, i + 1)] - from) / 6;
            for (int step = 1; step <= stepsBetweenPoints; step++)
                bent.Add(Vector3.Bezier(from, from + leave, to - arrive, to, step / (float)stepsBetweenPoints));
        }
        return [.. bent];
    }
}
