namespace Studio;

/// <summary>The runner's road: a line through the land, told piece by piece, that can be asked for any place on it.</summary>
sealed class Road
{
    /// <summary>Between two points of the line.</summary>
    public const float Step = 3;

    /// <summary>From the middle lane to the outer ones.</summary>
    public const float Lane = 3;

    readonly List<Vector3> points;
    readonly List<float> yaws;

    /// <param name="yaw">Degrees from +z towards +x in which it begins.</param>
    /// <param name="start">Its first point.</param>
    public Road(float yaw, Vector3 start, params Piece[] pieces)
    {
        (points, yaws) = ([start], [yaw]);
        foreach (var (length, turn, rise) in pieces)
        {
            int count = (int)MathF.Round(length / Step);
            float first = yaws[^1], height = points[^1].Y;
            for (int i = 1; i <= count; i++)
            {
                // Bends and slopes begin and end softly.
                float share = i / (float)count, soft = share * share * (3 - 2 * share);
                float heading = first + turn * soft;
                var (x, z) = MathF.SinCos(float.DegreesToRadians((yaws[^1] + heading) / 2));
                points.Add(new(points[^1].X + x * Step, height + rise * soft, points[^1].Z + z * Step));
                yaws.Add(heading);
            }
        }
    }

    public int Count => points.Count;
    public float Length => (points.Count - 1) * Step;

    public Vector3 Point(int index) => points[index];

    public float Yaw(float distance) => Between(distance, yaws, float.Lerp);

    /// <summary>A place beside the road and above it.</summary>
    /// <param name="distance">Along the road from its start.</param>
    /// <param name="side">To the right.</param>
    /// <param name="height">Over the road.</param>
    public Vector3 At(float distance, float side = 0, float height = 0)
    {
        var (x, z) = MathF.SinCos(float.DegreesToRadians(Yaw(distance)));
        return Between(distance, points, Vector3.Lerp) + new Vector3(z * side, height, -x * side);
    }

    static T Between<T>(float distance, List<T> values, Func<T, T, float, T> mix)
    {
        float at = Math.Clamp(distance / Step, 0, values.Count - 1.001f);
        return mix(values[(int)at], values[(int)at + 1], at - (int)at);
    }

    /// <param name="Turn">Degrees to the right.</param>
    /// <param name="Rise">How far it climbs.</param>
    public readonly record struct Piece(float Length, float Turn, float Rise);
}
