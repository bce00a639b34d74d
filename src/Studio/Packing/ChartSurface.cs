/*
 * Prepares a mesh for being cut into charts. The constructor works out areas, normals and
 * neighbours once; Grow then spreads over those neighbours to collect a region, and Facing
 * averages its normals into an axis from which it can be grown again. Triangles go by their index
 * in the mesh throughout.
 */
namespace Studio;

/// <summary>The triangles of a mesh with their neighbours, also across seams where vertices only share their place.</summary>
sealed class ChartSurface
{
    readonly List<int>[] neighbours;

    public ChartSurface(Mesh mesh)
    {
        Mesh = mesh;
        Count = mesh.Triangles.Length / 3;
        Normals = new Vector3[Count];
        Areas = new float[Count];
        neighbours = new List<int>[Count];
        var points = new Dictionary<Vector3, int>();
        // Vertices with exactly equal positions get one number, so a seam in normals or
        // coordinates doesn't part the surface.
        int[] welded = Array.ConvertAll(mesh.Positions, place => points.TryGetValue(place, out int known) ? known : points[place] = points.Count);
        var edges = new Dictionary<(int, int), List<int>>();
        for (int triangle = 0; triangle < Count; triangle++)
        {
            neighbours[triangle] = [];
            Vector3 a = Corner(triangle, 0), across = Vector3.Cross(Corner(triangle, 1) - a, Corner(triangle, 2) - a);
            float length = across.Length();
            Areas[triangle] = length / 2;
            // A triangle without an area has no direction of its own; a fixed one avoids dividing
            // by zero.
            Normals[triangle] = length > 1e-12f ? across / length : Vector3.UnitY;
            for (int i = 0; i < 3; i++)
            {
                int from = welded[mesh.Triangles[triangle * 3 + i]], to = welded[mesh.Triangles[triangle * 3 + (i + 1) % 3]];
                // Smaller number first, so that 7 to 3 and 3 to 7 are the same edge whichever way
                // a triangle runs.
                var edge = (Math.Min(from, to), Math.Max(from, to));
                if (!edges.TryGetValue(edge, out var sharing)) edges[edge] = sharing = [];
                // An edge may have more than two triangles, and each is linked with those before
                // it. A pair with two common edges is listed twice.
                foreach (int other in sharing)
                {
                    neighbours[triangle].Add(other);
                    neighbours[other].Add(triangle);
                }
                sharing.Add(triangle);
            }
        }
    }

    public Mesh Mesh { get; }
    public int Count { get; }
    public Vector3[] Normals { get; }
    public float[] Areas { get; }

    public IReadOnlyList<int> Neighbours(int triangle) => neighbours[triangle];

    public Vector3 Corner(int triangle, int corner) => Mesh.Positions[Mesh.Triangles[triangle * 3 + corner]];

    /// <summary>All open triangles that hang together with the first one and face the axis, nearest in direction first.</summary>
    public List<int> Grow(int first, Vector3 axis, float leastFacing, HashSet<int> open)
    {
        var region = new List<int>();
        var seen = new HashSet<int> { first };
        // The lowest comes out first, hence the negated facing; the index settles ties, so the
        // order is repeatable. Chart.Flatten relies on this order: where triangles overlap, the
        // earlier one stays.
        var next = new PriorityQueue<int, (float, int)>([(first, default)]);
        while (next.TryDequeue(out int triangle, out _))
        {
            region.Add(triangle);
            foreach (int neighbour in neighbours[triangle])
            {
                float facing = Vector3.Dot(Normals[neighbour], axis);
                // One without an area faces nowhere, and goes with its neighbours.
                bool isFacing = facing > leastFacing || Areas[neighbour] < 1e-12f;
                // Marked as seen only when queued, so a triangle enters the region once.
                if (open.Contains(neighbour) && isFacing && seen.Add(neighbour)) next.Enqueue(neighbour, (-facing, neighbour));
            }
        }
        return region;
    }

    /// <summary>Where most of a region looks.</summary>
    public Vector3 Facing(List<int> region)
    {
        var sum = Vector3.Zero;
        // Large triangles count for more. If opposite sides cancel out, the first triangle
        // decides, so the region must not be empty.
        foreach (int triangle in region) sum += Normals[triangle] * Areas[triangle];
        return sum.LengthSquared() > 1e-20f ? Vector3.Normalize(sum) : Normals[region[0]];
    }
}
