namespace Studio;

/// <summary>
/// Lays charts beside each other in a texture, all at the same scale, as large as they fit: the largest first, each in the
/// lowest gap.
/// </summary>
static class ChartPacking
{
    const int cells = 128; // along a side; one is wider than the gap between charts

    public static void Pack(List<Chart> charts)
    {
        var ordered = charts.OrderByDescending(static chart => chart.Size.X * chart.Size.Y).ThenBy(static chart => chart.Triangles[0]).ToArray();
        float scale = 1 / MathF.Sqrt(MathF.Max(charts.Sum(static chart => chart.Size.X * chart.Size.Y), 1e-12f)) * 1.2f;
        Vector2[]? places;
        while ((places = Lay(ordered, scale)) == null) scale *= 0.96f;
        for (int i = 0; i < ordered.Length; i++) ordered[i].Place(places[i], scale);
    }

    /// <summary>Null if they don't fit.</summary>
    static Vector2[]? Lay(Chart[] charts, float scale)
    {
        var places = new Vector2[charts.Length];
        var taken = new UInt128[cells];
        for (int i = 0; i < charts.Length; i++)
        {
            var size = charts[i].Size * (scale * cells);
            if (MathF.Max(size.X, size.Y) > cells - 5) return null;
            var own = Swollen(Cover(charts[i], scale));
            var wanted = Swollen(own); // with a free cell around it
            if (Find(taken, wanted, (int)size.X + 6) is not var (x, y)) return null;
            for (int row = 0; row < own.Length; row++) if (own[row] != 0) taken[y + row] |= own[row] << x;
            places[i] = new Vector2(x + 2, y + 2) / cells;
        }
        return places;
    }

    static (int X, int Y)? Find(UInt128[] taken, UInt128[] wanted, int width)
    {
        for (int y = 0; y + wanted.Length <= cells; y++)
            for (int x = 0; x + width <= cells; x++)
            {
                int row = 0;
                while (row < wanted.Length && (taken[y + row] & wanted[row] << x) == 0) row++;
                if (row == wanted.Length) return (x, y);
            }
        return null;
    }

    /// <summary>The cells under a chart, one bit each, with room for two more around them.</summary>
    static UInt128[] Cover(Chart chart, float scale)
    {
        var rows = new UInt128[Math.Min(cells, (int)(chart.Size.Y * scale * cells) + 6)];
        var corners = chart.Corners;
        for (int i = 0; i < corners.Length; i += 3)
        {
            Vector2 At(int corner) => corners[corner] * (scale * cells) + new Vector2(2);
            // Narrow ones may miss the middles of all cells.
            foreach (int corner in (int[])[i, i + 1, i + 2]) rows[(int)At(corner).Y] |= UInt128.One << (int)At(corner).X;
            foreach (int cell in ChartCover.Under(cells, rows.Length, At(i), At(i + 1), At(i + 2))) rows[cell / cells] |= UInt128.One << cell % cells;
        }
        return rows;
    }

    static UInt128[] Swollen(UInt128[] rows) =>
        [.. rows.Select((row, i) => Wide(row) | (i > 0 ? Wide(rows[i - 1]) : 0) | (i + 1 < rows.Length ? Wide(rows[i + 1]) : 0))];

    static UInt128 Wide(UInt128 row) => row | row << 1 | row >> 1;
}
