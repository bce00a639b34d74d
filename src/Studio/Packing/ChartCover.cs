namespace Studio;

/// <summary>Small squares of a chart that are taken by a triangle already. Triangles with a common edge never want the same one.</summary>
sealed class ChartCover(int width, int height)
{
    const int parts = 16; // of a square: whole numbers decide without rounding

    readonly bool[] taken = new bool[width * height];

    /// <summary>Takes what a triangle covers; false, and nothing taken, if some of it is.</summary>
    public bool Take(Vector2 a, Vector2 b, Vector2 c)
    {
        foreach (int square in Under(width, height, a, b, c))
            if (taken[square]) return false;
        foreach (int square in Under(width, height, a, b, c)) taken[square] = true;
        return true;
    }

    /// <summary>The squares of a grid whose middles lie in a triangle; those on an edge belong to one side of it.</summary>
    public static IEnumerable<int> Under(int width, int height, Vector2 a, Vector2 b, Vector2 c)
    {
        var (ax, ay) = Whole(a);
        var (bx, by) = Whole(b);
        var (cx, cy) = Whole(c);
        long area = (bx - ax) * (cy - ay) - (by - ay) * (cx - ax);
        if (area == 0) yield break;
        if (area < 0) (bx, by, cx, cy) = (cx, cy, bx, by);
        int left = (int)Math.Max(0, Math.Min(ax, Math.Min(bx, cx)) / parts);
        int right = (int)Math.Min(width - 1, Math.Max(ax, Math.Max(bx, cx)) / parts);
        int bottom = (int)Math.Max(0, Math.Min(ay, Math.Min(by, cy)) / parts);
        int top = (int)Math.Min(height - 1, Math.Max(ay, Math.Max(by, cy)) / parts);
        for (int y = bottom; y <= top; y++)
            for (int x = left; x <= right; x++)
            {
                long px = x * parts + parts / 2, py = y * parts + parts / 2;
                if (IsLeft(ax, ay, bx, by, px, py) && IsLeft(bx, by, cx, cy, px, py) && IsLeft(cx, cy, ax, ay, px, py)) yield return y * width + x;
            }
    }

    static bool IsLeft(long fromX, long fromY, long toX, long toY, long x, long y)
    {
        long side = (toX - fromX) * (y - fromY) - (toY - fromY) * (x - fromX);
        return side > 0 || side == 0 && (toY > fromY || toY == fromY && toX < fromX);
    }

    static (long X, long Y) Whole(Vector2 place) => ((long)MathF.Round(place.X * parts), (long)MathF.Round(place.Y * parts));
}
