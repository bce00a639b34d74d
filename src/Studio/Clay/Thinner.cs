/*
 * Simplifies a mesh by collapsing edges in order of quadric error. The constructor joins rim
 * vertices through the surface's twins, sums planes into one quadric per vertex and queues the
 * edges; ThinTo takes edges from that queue and merges their ends. Result reads the current state
 * without changing it, so falling counts can be asked of one instance in turn, each going on from
 * the last. Merging leaves outdated entries in the queue, and the vertex ages tell which they are.
 */
namespace Studio;

/// <summary>
/// Takes triangles out of a fine surface where they are missed least, so that small and curved details keep theirs.
/// Each side of a painted rim is a region; rims are held in place like edges.
/// </summary>
sealed class Thinner
{
    /// <summary>How much more a shifted rim hurts than a shifted surface.</summary>
    const double rimWeight = 300;

    readonly Vector3[] positions;
    readonly Quadric[] errors;
    /// <summary>
    /// Per vertex, one colour for each region that meets there; a vertex inside a region has a
    /// single entry.
    /// </summary>
    readonly (int Region, Vector3 Color)[][] colors;
    /// <summary>
    /// The living triangles around each vertex. Collapse must keep these in step with corners, as
    /// neighbours and fold checks are read from them.
    /// </summary>
    readonly List<int>[] fans;
    readonly int[] ages;
    readonly int[] corners;
    /// <summary>
    /// Region of each triangle, or -1 once it is removed.
    /// </summary>
    readonly int[] regions;
    readonly PriorityQueue<Edge, double> edges = new();

    /// <summary>
    /// Scratch lists that Gather overwrites, so their content holds only until the next call that
    /// uses them.
    /// </summary>
    readonly List<int> near = [], far = [];

    public int Count { get; private set; }

    public Thinner(ClaySurface surface)
    {
        positions = [.. surface.Positions];
        errors = new Quadric[positions.Length];
        fans = Array.ConvertAll(positions, _ => new List<int>(6));
        ages = new int[positions.Length];
        // Corners go through Twins while regions and colours use the surface's own indices: the
        // two sides of a rim share a vertex here but keep separate paints.
        corners = [.. surface.Triangles.Select(corner => surface.Twins[corner])];
        Count = corners.Length / 3;
        regions = Regions(surface);
        colors = new (int, Vector3)[positions.Length][];

        var sides = new Dictionary<(int, int), int>();
        for (int i = 0; i < corners.Length; i++)
        {
            int triangle = i / 3, vertex = corners[i];
            fans[vertex].Add(triangle);
            var known = colors[vertex] ?? [];
            if (!known.Any(color => color.Region == regions[triangle]))
                colors[vertex] = [.. known, (regions[triangle], surface.Colors[surface.Triangles[i]])];
            // Sides are stored with their direction. The neighbour across an edge runs it the
            // other way, which is why the lookup below swaps the ends.
            sides[(vertex, corners[i % 3 == 2 ? i - 2 : i + 1])] = triangle;
        }
        for (int triangle = 0; triangle < Count; triangle++)
        {
            var (a, b, c) = Corners(triangle);
            var cross = Cross(a, b, c);
            float area = cross.Length();
            if (area < 1e-12f) continue;
            // Weighting by area keeps many tiny triangles from outvoting a large one.
            var plane = Quadric.Plane(cross / area, positions[a], area);
            foreach (int corner in (int[])[a, b, c]) errors[corner] += plane;
            foreach (var (from, to) in ((int, int)[])[(a, b), (b, c), (c, a)])
            {
                if (!sides.TryGetValue((to, from), out int other) || regions[other] == regions[triangle]) continue;
                var edge = positions[to] - positions[from];
                // A plane through the rim edge, upright on the triangle: sliding along the rim
                // costs nothing, moving sideways off it costs much.
                var wall = Vector3.Cross(edge, cross / area);
                if (wall.LengthSquared() < 1e-14f) continue;
                var rim = Quadric.Plane(Vector3.Normalize(wall), positions[from], edge.LengthSquared() * rimWeight);
                errors[from] += rim;
                errors[to] += rim;
            }
        }
        // A shared edge is stored in both directions, so this test offers it once.
        foreach (var (a, b) in sides.Keys)
            if (a < b) Offer(a, b);
    }

    /// <summary>Melts edges away, the least missed first, until so many triangles are left.</summary>
    public void ThinTo(int triangles)
    {
        // An entry counts only if both ends still have the ages it was queued with. If the queue
        // runs dry first, more triangles remain than asked for.
        while (Count > triangles && edges.TryDequeue(out var edge, out _))
            if (ages[edge.A] == edge.AgeA && ages[edge.B] == edge.AgeB) Collapse(edge.A, edge.B);
    }

    /// <summary>The triangles that are left, with a vertex of its own for each side of a rim.</summary>
    public Thinned Result()
    {
        var places = new List<Vector3>();
        var paints = new List<Vector3>();
        var triangles = new List<int>(Count * 3);
        var made = new Dictionary<(int, int), int>();
        for (int i = 0; i < corners.Length; i++)
        {
            int region = regions[i / 3], vertex = corners[i];
            if (region < 0) continue;
            // A vertex is made at its first use by a region, so a rim vertex between two regions
            // comes out twice, at one place with two colours.
            if (!made.TryGetValue((vertex, region), out int index))
            {
                made[(vertex, region)] = index = places.Count;
                places.Add(positions[vertex]);
                paints.Add(colors[vertex].First(color => color.Region == region).Color);
            }
            triangles.Add(index);
        }
        return new([.. places], [.. paints], [.. triangles]);
    }

    void Offer(int a, int b)
    {
        // The cost is fixed at queueing time, and the ages stored with it show later whether it
        // still holds.
        var error = errors[a] + errors[b];
        edges.Enqueue(new(a, b, ages[a], ages[b]), error.At(Place(a, b, error)));
    }

    Vector3 Place(int a, int b, Quadric error)
    {
        Vector3 middle = (positions[a] + positions[b]) / 2;
        float reach = Vector3.DistanceSquared(positions[a], positions[b]);
        // Nearly flat surroundings can put the lowest point far away, so it is taken only within
        // one edge length of the middle. Otherwise the best of middle and ends wins, the middle on
        // a tie.
        if (error.Lowest() is { } lowest && Vector3.DistanceSquared(lowest, middle) < reach) return lowest;
        double atA = error.At(positions[a]), atB = error.At(positions[b]), atMiddle = error.At(middle);
        return atMiddle <= atA && atMiddle <= atB ? middle : atA <= atB ? positions[a] : positions[b];
    }

    /// <summary>
    /// Merges b into a, or does nothing if that would pinch or fold the surface. A refused edge has
    /// left the queue and returns only when a collapse at one of its ends offers it again.
    /// </summary>
    void Collapse(int a, int b)
    {
        if (SharedNeighbours(a, b) != 2) return;

        var error = errors[a] + errors[b];
        var place = Place(a, b, error);
        if (Folds(a, b, place) || Folds(b, a, place)) return;

        // How far the new place lies from a towards b: distances 1 and 3 give 0.25, a quarter of
        // b's colour. This needs the old position of a, and the tiny addend avoids 0 / 0.
        float share = Vector3.Distance(positions[a], place);
        share /= share + Vector3.Distance(positions[b], place) + 1e-9f;
        colors[a] = [.. colors[a].Select(color => (color.Region, Blend(color, colors[b], share))),
            .. colors[b].Where(color => !colors[a].Any(own => own.Region == color.Region))];
        positions[a] = place;
        errors[a] = error;
        // Outdates the queued edges at both ends; those of a are offered anew below, while b is
        // gone for good.
        ages[a]++;
        ages[b]++;
        foreach (int triangle in fans[b])
        {
            var (i, j, k) = Corners(triangle);
            if (i == a || j == a || k == a)
            {
                regions[triangle] = -1;
                Count--;
                // The fan of b is being walked and must not change here; it is cleared after the
                // loop.
                foreach (int corner in (int[])[i, j, k])
                    if (corner != b) fans[corner].Remove(triangle);
                continue;
            }
            for (int corner = triangle * 3; corner < triangle * 3 + 3; corner++)
                if (corners[corner] == b) corners[corner] = a;
            fans[a].Add(triangle);
        }
        fans[b].Clear();
        Gather(a, near);
        foreach (int other in near) Offer(a, other);
    }

    static Vector3 Blend((int Region, Vector3 Color) color, (int Region, Vector3 Color)[] others, float share)
    {
        // Only paints of the same region mix, which keeps colours from bleeding over a rim.
        foreach (var other in others)
            if (other.Region == color.Region) return Vector3.Lerp(color.Color, other.Color, share);
        return color.Color;
    }

    /// <summary>Whether moving a vertex would turn one of its triangles over or into a needle.</summary>
    bool Folds(int vertex, int partner, Vector3 place)
    {
        foreach (int triangle in fans[vertex])
        {
            var (a, b, c) = Corners(triangle);
            // Triangles that hold both ends vanish in the collapse, so their shape doesn't matter.
            if (a == partner || b == partner || c == partner) continue;
            while (a != vertex) (a, b, c) = (b, c, a);
            Vector3 toB = positions[b] - place, toC = positions[c] - place, across = positions[b] - positions[c];
            Vector3 before = Cross(a, b, c), after = Vector3.Cross(toB, toC);
            float length = after.Length();
            // True when the normal would turn by more than about 72 degrees, or when the new area
            // is negative in direction to the old.
            if (Vector3.Dot(before, after) < 0.3f * before.Length() * length) return true;
            float longest = MathF.Max(toB.LengthSquared(), MathF.Max(toC.LengthSquared(), across.LengthSquared()));
            // Length is twice the area: an equilateral triangle gives 0.87 of its squared side, a
            // needle under 0.06. Triangles that are thin already may pass if their area doesn't
            // shrink.
            if (length < 0.06f * longest && length < before.Length()) return true;
        }
        return false;
    }

    /// <summary>Two for an edge that can vanish without pinching the surface.</summary>
    int SharedNeighbours(int a, int b)
    {
        Gather(a, near);
        Gather(b, far);
        int shared = 0;
        foreach (int vertex in near)
            if (far.Contains(vertex)) shared++;
        return shared;
    }

    void Gather(int vertex, List<int> into)
    {
        into.Clear();
        foreach (int triangle in fans[vertex])
            for (int i = triangle * 3; i < triangle * 3 + 3; i++)
                if (corners[i] != vertex && !into.Contains(corners[i])) into.Add(corners[i]);
    }

    Triangle Corners(int triangle) => new(corners[triangle * 3], corners[triangle * 3 + 1], corners[triangle * 3 + 2]);

    Vector3 Cross(int a, int b, int c) => Vector3.Cross(positions[b] - positions[a], positions[c] - positions[a]);

    /// <summary>Numbers the areas that rims cut the surface into: triangles that still share vertices.</summary>
    static int[] Regions(ClaySurface surface)
    {
        // Union-find over vertices: joining the corners of each triangle leaves one leader per
        // connected area. Leaders are vertex indices, never negative, so -1 stays free for removed
        // triangles.
        var leaders = Enumerable.Range(0, surface.Positions.Count).ToArray();
        int Leader(int vertex)
        {
            while (leaders[vertex] != vertex) vertex = leaders[vertex] = leaders[leaders[vertex]];
            return vertex;
        }
        for (int i = 0; i < surface.Triangles.Count; i += 3)
        {
            leaders[Leader(surface.Triangles[i + 1])] = Leader(surface.Triangles[i]);
            leaders[Leader(surface.Triangles[i + 2])] = Leader(surface.Triangles[i]);
        }
        // Leaders are looked up only after the joins are done, since earlier ones could still
        // change.
        return [.. surface.Triangles.Where((_, i) => i % 3 == 0).Select(Leader)];
    }

    /// <summary>An edge as it was when its error was told: its ends grow older with each change.</summary>
    readonly record struct Edge(int A, int B, int AgeA, int AgeB);

    readonly record struct Triangle(int A, int B, int C);

    public readonly record struct Thinned(Vector3[] Positions, Vector3[] Colors, int[] Triangles);
}
