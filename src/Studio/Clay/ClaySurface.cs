namespace Studio;

/// <summary>The triangles wrapped around a shape, while they are still being worked on.</summary>
sealed class ClaySurface
{
    public List<Vector3> Positions { get; private set; } = [];
    public List<Vector3> Colors { get; } = [];
    public List<int> Triangles { get; private set; } = [];

    /// <summary>For each vertex the first one at the same place: the two sides of a rim differ only in colour.</summary>
    public List<int> Twins { get; } = [];

    float cell;

    /// <summary>One vertex for each cell of a grid that the surface crosses, one quad for each crossed edge.</summary>
    public static ClaySurface Wrap(Shape shape, float cell)
    {
        var surface = new ClaySurface { cell = cell };
        var grid = new Grid(shape, cell);
        var vertexOf = new Dictionary<int, int>();
        for (int z = 0; z < grid.Nz - 1; z++)
            for (int y = 0; y < grid.Ny - 1; y++)
                for (int x = 0; x < grid.Nx - 1; x++)
                {
                    if (!grid.Middle(x, y, z, out var middle)) continue;
                    vertexOf[grid.At(x, y, z)] = surface.Positions.Count;
                    surface.Positions.Add(middle);
                }

        // Only cells with a vertex can own a crossed edge.
        foreach (int at in vertexOf.Keys)
        {
            var (x, y, z) = grid.Cell(at);
            if (x == 0 || y == 0 || z == 0) continue;
            bool inside = grid.Inside(x, y, z);
            void Quad(bool otherInside, int a, int b, int c, int d)
            {
                if (inside == otherInside) return;
                surface.Triangles.AddRange(inside ? [a, b, c, a, c, d] : [a, c, b, a, d, c]);
            }
            int V(int dx, int dy, int dz) => vertexOf.GetValueOrDefault(grid.At(x - dx, y - dy, z - dz));
            Quad(grid.Inside(x + 1, y, z), V(0, 1, 1), V(0, 0, 1), V(0, 0, 0), V(0, 1, 0));
            Quad(grid.Inside(x, y + 1, z), V(1, 0, 1), V(1, 0, 0), V(0, 0, 0), V(0, 0, 1));
            Quad(grid.Inside(x, y, z + 1), V(1, 1, 0), V(0, 1, 0), V(0, 0, 0), V(1, 0, 0));
        }
        return surface;
    }

    /// <summary>Evens out the triangles and lays every vertex exactly on the clay, for calm outlines.</summary>
    public void Relax(Shape shape)
    {
        for (int round = 0; round < 2; round++)
        {
            var sums = new Vector3[Positions.Count];
            var counts = new int[Positions.Count];
            for (int i = 0; i < Triangles.Count; i++)
            {
                int next = i % 3 == 2 ? i - 2 : i + 1;
                sums[Triangles[i]] += Positions[Triangles[next]];
                counts[Triangles[i]]++;
            }
            var eased = new Vector3[Positions.Count];
            Parallel.For(0, eased.Length, i =>
            {
                var middle = counts[i] > 0 ? Vector3.Lerp(Positions[i], sums[i] / counts[i], 0.6f) : Positions[i];
                eased[i] = Settled(shape, middle);
            });
            Positions = [.. eased];
        }
    }

    /// <summary>Cuts triangles along the rims of painted areas, which are then smooth however large the triangles are.</summary>
    public void SplitAtColors(Shape shape)
    {
        foreach (var color in Positions.AsParallel().AsOrdered().Select(shape.Color)) Colors.Add(color);
        Twins.AddRange(Enumerable.Range(0, Positions.Count));

        // For each edge that crosses a rim: the vertex at the rim on its first and on its second end's side.
        var rims = new Dictionary<(int, int), int>();
        for (int i = 0; i < Triangles.Count; i++)
        {
            int a = Triangles[i], b = Triangles[i % 3 == 2 ? i - 2 : i + 1];
            if (a < b && FindRim(shape, a, b) is { } rim)
            {
                rims[(a, b)] = Positions.Count;
                rims[(b, a)] = Positions.Count + 1;
                Twins.AddRange([Positions.Count, Positions.Count]);
                Positions.AddRange([rim, rim]);
                Colors.AddRange([Colors[a], Colors[b]]);
            }
        }

        var triangles = new List<int>(Triangles.Count);
        for (int i = 0; i < Triangles.Count; i += 3)
        {
            int a = Triangles[i], b = Triangles[i + 1], c = Triangles[i + 2];
            bool ab = rims.ContainsKey((a, b)), bc = rims.ContainsKey((b, c)), ca = rims.ContainsKey((c, a));
            // Turned until the corner that stands alone, or the only cut edge, comes first.
            if (ab && bc && !ca) (a, b, c, ab, bc, ca) = (b, c, a, bc, ca, ab);
            else if (bc && ca && !ab || ca && !ab && !bc) (a, b, c, ab, bc, ca) = (c, a, b, ca, ab, bc);
            else if (bc && !ab && !ca) (a, b, c, ab, bc, ca) = (b, c, a, bc, ca, ab);

            if (ab && bc && ca)
            {
                var middle = Settled(shape, (Positions[rims[(a, b)]] + Positions[rims[(b, c)]] + Positions[rims[(c, a)]]) / 3);
                int first = Positions.Count;
                foreach (var (corner, next, last) in (Turned[])[new(a, b, c), new(b, c, a), new(c, a, b)])
                {
                    int center = Positions.Count;
                    Positions.Add(middle);
                    Twins.Add(first);
                    Colors.Add(Colors[corner]);
                    triangles.AddRange([corner, rims[(corner, next)], center, corner, center, rims[(corner, last)]]);
                }
            }
            else if (ab && ca)
                triangles.AddRange([a, rims[(a, b)], rims[(a, c)], rims[(b, a)], b, c, rims[(b, a)], c, rims[(c, a)]]);
            else if (ab)
                triangles.AddRange([a, rims[(a, b)], c, rims[(b, a)], b, c]);
            else
                triangles.AddRange([a, b, c]);
        }
        Triangles = triangles;
    }

    /// <summary>Where the colour jumps between two vertices; nothing if it stays or changes softly.</summary>
    Vector3? FindRim(Shape shape, int a, int b)
    {
        Vector3 from = Positions[a], to = Positions[b], first = Colors[a], second = Colors[b];
        float jump = Vector3.DistanceSquared(first, second);
        if (jump < 0.002f) return null;
        float low = 0, high = 1;
        Vector3 below = first, above = second;
        for (int step = 0; step < 8; step++)
        {
            float middle = (low + high) / 2;
            var color = shape.Color(Vector3.Lerp(from, to, middle));
            if (Vector3.DistanceSquared(color, first) < Vector3.DistanceSquared(color, second)) (low, below) = (middle, color);
            else (high, above) = (middle, color);
        }
        return Vector3.DistanceSquared(below, above) > jump * 0.4f ? Settled(shape, Vector3.Lerp(from, to, low)) : null;
    }

    /// <summary>The surface point next to a point nearby.</summary>
    Vector3 Settled(Shape shape, Vector3 point)
    {
        var slope = shape.Slope(point, cell * 0.05f);
        float steep = slope.LengthSquared();
        if (steep < 0.05f) return point;
        var way = slope * (shape.Distance(point) / steep);
        float length = way.Length();
        return length > cell / 2 ? point - way * (cell / 2 / length) : point - way;
    }

    /// <summary>The corners of a triangle, counted from one of them.</summary>
    readonly record struct Turned(int Corner, int Next, int Last);
}
