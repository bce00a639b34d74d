namespace Studio;

/// <summary>A piece of surface laid flat: its triangles, and three corners for each.</summary>
sealed class Chart(List<int> triangles, Vector2[] corners)
{
    public List<int> Triangles => triangles;

    /// <summary>In the mesh's units from the chart's lower left; in texture coordinates once it is packed.</summary>
    public Vector2[] Corners => corners;

    public Vector2 Size { get; } = corners.Aggregate(Vector2.Max);

    /// <summary>Looks at triangles along an axis, and leaves out those that lie behind others.</summary>
    public static Chart Flatten(ChartSurface surface, List<int> region, Vector3 axis)
    {
        // Upright pictures stay upright.
        var right = Vector3.Normalize(Vector3.Cross(axis, MathF.Abs(axis.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY));
        var up = Vector3.Cross(right, axis);
        Vector2[] places = [.. region.SelectMany(triangle => Enumerable.Range(0, 3).Select(corner => surface.Corner(triangle, corner)))
            .Select(place => new Vector2(Vector3.Dot(place, right), Vector3.Dot(place, up)))];
        var low = places.Aggregate(Vector2.Min);
        var size = places.Aggregate(Vector2.Max) - low;
        float fineness = 512 / MathF.Max(MathF.Max(size.X, size.Y), 1e-9f);
        var cover = new ChartCover((int)(size.X * fineness) + 2, (int)(size.Y * fineness) + 2);
        var kept = new List<int>();
        var held = new HashSet<int>();
        var corners = new List<Vector2>();
        for (int i = 0; i < region.Count; i++)
        {
            Vector2 a = places[i * 3] - low, b = places[i * 3 + 1] - low, c = places[i * 3 + 2] - low;
            // What hangs on the rest only by something hidden would lie beside it without a gap.
            bool fits = (kept.Count == 0 || surface.Neighbours(region[i]).Any(held.Contains))
                && cover.Take(a * fineness, b * fineness, c * fineness);
            if (kept.Count > 0 && !fits) continue;
            kept.Add(region[i]);
            held.Add(region[i]);
            corners.AddRange([a, b, c]);
        }
        var start = corners.Aggregate(Vector2.Min);
        return new(kept, [.. corners.Select(corner => corner - start)]);
    }

    /// <summary>Puts it at its place in the texture.</summary>
    public void Place(Vector2 at, float scale)
    {
        for (int i = 0; i < corners.Length; i++) corners[i] = at + corners[i] * scale;
    }
}
