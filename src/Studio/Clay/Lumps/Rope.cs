/*
 * Measures a chain of tapering segments. The constructor first smooths the given points, then
 * takes the bounds from the smoothed ones, and Distance returns the nearest segment's value.
 */
namespace Studio;

/// <summary>A rolled string of clay through some points, each with its own thickness in W: arms, tails, smiles, letters.</summary>
public sealed class Rope : Lump
{
    readonly Vector4[] points;

    public Rope(int color, params Vector4[] points) : base(color)
    {
        // The parameter is reassigned too, so that the loop below bounds the smoothed points,
        // which can swing beyond the given ones.
        this.points = points = Softened(points);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var point in points)
        {
            var center = point.AsVector3();
            low = Vector3.Min(low, center - new Vector3(point.W));
            high = Vector3.Max(high, center + new Vector3(point.W));
        }
        (Low, High) = (low, high);
    }

    /// <summary>Clay doesn't kink: extra points lie on a curve through the given ones.</summary>
    static Vector4[] Softened(Vector4[] points)
    {
        // Two points are a straight line already.
        if (points.Length < 3) return points;
        const int steps = 3;
        var curve = new Vector4[(points.Length - 1) * steps + 1];
        for (int i = 0; i < curve.Length; i++)
        {
            // The last curve point would start a segment that doesn't exist, so it stays in the
            // final one with t = 1.
            int at = Math.Min(i / steps, points.Length - 2);
            float t = i / (float)steps - at;
            Vector4 b = points[at], c = points[at + 1];
            // Past either end a neighbour is made up by continuing the end segment straight on.
            // Thickness in W is smoothed along with the place.
            Vector4 a = at > 0 ? points[at - 1] : 2 * b - c, d = at + 2 < points.Length ? points[at + 2] : 2 * c - b;
            curve[i] = b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
        }
        return curve;
    }

    public override float Distance(Vector3 point)
    {
        float nearest = float.MaxValue;
        for (int i = 1; i < points.Length; i++)
        {
            Vector3 from = points[i - 1].AsVector3(), axis = points[i].AsVector3() - from;
            float along = Math.Clamp(Vector3.Dot(point - from, axis) / axis.LengthSquared(), 0, 1);
            // The thickness is blended by the same fraction that finds the nearest axis point,
            // which makes a close estimate rather than an exact cone.
            float distance = (point - from - axis * along).Length() - float.Lerp(points[i - 1].W, points[i].W, along);
            nearest = MathF.Min(nearest, distance);
        }
        return nearest;
    }
}
