/*
 * Makes closed outlines as corner arrays and measures signed distances to them. The last corner
 * joins the first without being repeated, and Distance relies on that when it walks the edges.
 */
namespace Studio;

/// <summary>Closed flat curves, the cookie cutters for <see cref="Slab"/>.</summary>
public static class Outline
{
    /// <summary>A soft curve through all points.</summary>
    public static Vector2[] Soft(params Vector2[] points)
    {
        const int steps = 6;
        var curve = new Vector2[points.Length * steps];
        for (int i = 0; i < curve.Length; i++)
        {
            int at = i / steps;
            // Wraps around both ends of the array; adding the length first keeps offset -1 from
            // giving a negative index.
            Vector2 Point(int offset) => points[(at + offset + points.Length) % points.Length];
            float t = i % steps / (float)steps;
            Vector2 a = Point(-1), b = Point(0), c = Point(1), d = Point(2);
            // At t = 0 this is exactly b, so the curve passes through the given points; four
            // points become 24 corners.
            curve[i] = b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
        }
        return curve;
    }

    public static Vector2[] Star(int points, float outer, float inner)
    {
        var star = new Vector2[points * 2];
        for (int i = 0; i < star.Length; i++)
        {
            // Corner 0 points to +y and even corners are tips: five points give ten corners, 36
            // degrees apart.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            star[i] = new Vector2(sin, cos) * (i % 2 == 0 ? outer : inner);
        }
        return star;
    }

    /// <summary>How far a point is from the curve, negative inside.</summary>
    public static float Distance(Vector2[] outline, Vector2 point)
    {
        float nearest = float.MaxValue;
        bool inside = false;
        // j trails i and starts at the last corner, which brings in the closing edge.
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            Vector2 edge = outline[j] - outline[i], to = point - outline[i];
            var off = to - edge * Math.Clamp(Vector2.Dot(to, edge) / edge.LengthSquared(), 0, 1);
            nearest = MathF.Min(nearest, off.LengthSquared());
            // Each edge crossed to the right of the point flips inside; the first test also rules
            // out level edges, whose height difference would divide by zero.
            if (outline[i].Y > point.Y != outline[j].Y > point.Y
                && point.X < (outline[j].X - outline[i].X) * (point.Y - outline[i].Y) / (outline[j].Y - outline[i].Y) + outline[i].X)
                inside = !inside;
        }
        return inside ? -MathF.Sqrt(nearest) : MathF.Sqrt(nearest);
    }
}
