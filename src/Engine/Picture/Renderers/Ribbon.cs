namespace Engine;

/// <summary>Draws a band through points that always turns its flat side to the camera.</summary>
static class Ribbon
{
    /// <summary>A sharp corner would reach far out: it gets at most so many times the width.</summary>
    const float longestCorner = 2.5f;

    /// <param name="view">The camera that looks.</param>
    /// <param name="texture">Runs along the band once.</param>
    /// <param name="points">In the world, each with its width and colour.</param>
    /// <param name="isClosed">The last point is the first one again, and they meet in a clean corner.</param>
    public static void Draw(View view, Texture? texture, ReadOnlySpan<RibbonPoint> points, bool isClosed)
    {
        if (points.Length < 2) return;
        float length = 0;
        for (int i = 1; i < points.Length; i++) length += Vector3.Distance(points[i - 1].Position, points[i].Position);
        if (length <= 0) return;
        float passed = 0;
        QuadVertex low = default, high = default;
        for (int i = 0; i < points.Length; i++)
        {
            ref readonly var point = ref points[i];
            if (i > 0) passed += Vector3.Distance(points[i - 1].Position, point.Position);
            int before = i > 0 ? i - 1 : isClosed ? points.Length - 2 : 0;
            int after = i < points.Length - 1 ? i + 1 : isClosed ? 1 : i;
            var toEye = view.Camera.IsOrthographic ? view.Camera.Transform.Forward : point.Position - view.Camera.Transform.Position;
            var side = Side(point.Position - points[before].Position, points[after].Position - point.Position, toEye) * (point.Width / 2);
            QuadVertex nextLow = new(point.Position + side, new(passed / length, 0), point.Color);
            QuadVertex nextHigh = new(point.Position - side, new(passed / length, 1), point.Color);
            if (i > 0)
            {
                var quad = view.Batch.Next(texture, 1);
                quad[0] = low;
                quad[1] = high;
                quad[2] = nextHigh;
                quad[3] = nextLow;
            }
            (low, high) = (nextLow, nextHigh);
        }
    }

    /// <summary>Halfway between what is beside the way in and beside the way out, as long as the corner needs it.</summary>
    static Vector3 Side(Vector3 into, Vector3 outOf, Vector3 toEye)
    {
        Vector3 first = Unit(Vector3.Cross(into, toEye)), second = Unit(Vector3.Cross(outOf, toEye));
        if (first == default) return second;
        if (second == default) return first;
        var middle = Unit(first + second);
        return middle == default ? first : middle / MathF.Max(Vector3.Dot(middle, first), 1 / longestCorner);
    }

    static Vector3 Unit(Vector3 vector) => vector.LengthSquared() > 1e-12f ? Vector3.Normalize(vector) : default;
}
