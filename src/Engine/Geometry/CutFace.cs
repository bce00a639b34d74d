namespace Engine;

/// <summary>
/// What a cut through a mesh lays open. Its rim is found edge by edge; outlines of any form are filled, with their holes.
/// Where an open mesh leaves a gap in the rim, a straight edge closes it.
/// </summary>
sealed class CutFace
{
    /// <summary>Light bends a little at the rim, as on something soft.</summary>
    const float softness = 0.45f;

    readonly Vector3 normal, right, up;
    readonly float near;
    readonly Dictionary<Vector3, int> numbers = [];
    readonly List<Vector3> places = [];
    readonly Dictionary<int, List<int>> next = [];

    /// <param name="normal">Across the cut, out of the lower part.</param>
    /// <param name="near">Points that lie so near to each other were meant to be one.</param>
    public CutFace(Vector3 normal, float near)
    {
        this.normal = normal;
        this.near = near;
        right = Vector3.Normalize(Vector3.Cross(MathF.Abs(normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX, normal));
        up = Vector3.Cross(normal, right);
    }

    public void Add(Vector3 from, Vector3 to)
    {
        int start = NumberOf(from), end = NumberOf(to);
        if (start == end) return;
        if (!next.TryGetValue(start, out var ends)) next[start] = ends = [];
        ends.Add(end);
    }

    public void Close(MeshHalf above, MeshHalf below, Color inside, Rect picture)
    {
        var flat = places.Select(place => new Vector2(Vector3.Dot(place, right), Vector3.Dot(place, up))).ToArray();
        var loops = Loops().Select(loop => (Corners: loop, Area: Area(flat, loop))).Where(static loop => loop.Area != 0).ToList();
        if (loops.Count == 0) return;
        // Seen from one side, outlines run one way round and holes the other.
        bool isMirrored = loops.MaxBy(static loop => MathF.Abs(loop.Area)).Area < 0;
        if (isMirrored)
        {
            for (int i = 0; i < flat.Length; i++) flat[i].X = -flat[i].X;
            for (int i = 0; i < loops.Count; i++) loops[i] = (loops[i].Corners, -loops[i].Area);
        }
        var outlines = loops.Where(static loop => loop.Area > 0).OrderBy(static loop => loop.Area).ToList();
        var holes = loops.Where(static loop => loop.Area < 0)
            .ToLookup(hole => outlines.Find(outline => Holds(flat, outline.Corners, flat[hole.Corners[0]])).Corners, static hole => hole.Corners);

        Vector2 low = flat.Aggregate(Vector2.Min), size = Vector2.Max(flat.Aggregate(Vector2.Max) - low, new(1e-6f));
        foreach (var (outline, _) in outlines)
        {
            var own = holes[outline].ToList();
            var center = outline.Aggregate(Vector2.Zero, (sum, corner) => sum + flat[corner]) / outline.Count;
            bool isRound = own.Count == 0 && IsSeenFrom(flat, outline, center);
            Vector3? middle = isRound ? outline.Aggregate(Vector3.Zero, (sum, corner) => sum + places[corner]) / outline.Count : null;
            var triangles = isRound ? Fan(outline) : FlatFilling.Fill(flat, outline, own);
            Lay(above, -normal, isMirrored, middle, center, triangles);
            Lay(below, normal, !isMirrored, middle, center, triangles);
        }

        // All triangles keep the outline's way round, even where it crosses itself: only so each edge meets its neighbour.
        void Lay(MeshHalf half, Vector3 way, bool isLeftRound, Vector3? middle, Vector2 center, List<int> triangles)
        {
            var corners = new Dictionary<int, int>();
            for (int i = 0; i < triangles.Count; i += 3)
            {
                int a = CornerOf(triangles[i]), b = CornerOf(triangles[i + 1]), c = CornerOf(triangles[i + 2]);
                if (isLeftRound) half.Add(a, b, c);
                else half.Add(a, c, b);
            }

            Vector3 PlaceOf(int number) => number < 0 ? middle!.Value : places[number];

            int CornerOf(int number)
            {
                if (corners.TryGetValue(number, out int known)) return known;
                var place = PlaceOf(number);
                var outwards = middle is { } hub && number >= 0 ? Vector3.Normalize(place - hub) * softness : default;
                var share = ((number < 0 ? center : flat[number]) - low) / size;
                return corners[number] = half.Corner(place, Vector3.Normalize(way + outwards), inside, new(picture.X + share.X * picture.Width, picture.Y + share.Y * picture.Height));
            }
        }
    }

    int NumberOf(Vector3 place)
    {
        if (!numbers.TryGetValue(place, out int number))
        {
            numbers[place] = number = places.Count;
            places.Add(place);
        }
        return number;
    }

    /// <summary>Follows the edges round. Chains that no edge leads to come first: they are open and must be walked from their start.</summary>
    IEnumerable<List<int>> Loops()
    {
        var reached = next.Values.SelectMany(static ends => ends).ToHashSet();
        foreach (int start in next.Keys.OrderBy(reached.Contains).ToArray())
            while (next[start].Count > 0)
            {
                var loop = new List<int>();
                int at = start;
                do
                {
                    loop.Add(at);
                    if (GoesOnAt(at) is not { } corner) break;
                    var ends = next[corner];
                    at = ends[^1];
                    ends.RemoveAt(ends.Count - 1);
                }
                while (at != start);
                if (loop.Count > 2) yield return loop;
            }
    }

    /// <summary>The same corner, or where a seam of the mesh has left it twice, its twin.</summary>
    int? GoesOnAt(int corner)
    {
        if (next.TryGetValue(corner, out var ends) && ends.Count > 0) return corner;
        foreach (var (other, others) in next)
            if (others.Count > 0 && Vector3.Distance(places[other], places[corner]) < near) return other;
        return null;
    }

    /// <summary>Triangles around a point in the middle, which has the number -1.</summary>
    static List<int> Fan(List<int> outline)
    {
        var triangles = new List<int>(outline.Count * 3);
        for (int i = 0; i < outline.Count; i++) triangles.AddRange([-1, outline[i], outline[(i + 1) % outline.Count]]);
        return triangles;
    }

    static bool IsSeenFrom(Vector2[] points, List<int> outline, Vector2 middle)
    {
        for (int i = 0; i < outline.Count; i++)
            if (Cross(points[outline[i]] - middle, points[outline[(i + 1) % outline.Count]] - middle) < 0) return false;
        return true;
    }

    static float Area(Vector2[] points, List<int> loop)
    {
        float sum = 0;
        for (int i = 0; i < loop.Count; i++) sum += Cross(points[loop[i]] - points[loop[0]], points[loop[(i + 1) % loop.Count]] - points[loop[0]]);
        return sum / 2;
    }

    static bool Holds(Vector2[] points, List<int> outline, Vector2 point)
    {
        bool isInside = false;
        for (int i = 0; i < outline.Count; i++)
        {
            Vector2 a = points[outline[i]], b = points[outline[(i + 1) % outline.Count]];
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (point.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X)) isInside = !isInside;
        }
        return isInside;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
