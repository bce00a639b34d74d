namespace Studio;

/// <summary>
/// Gives a mesh texture coordinates for painting: its surface is cut into charts, each seen from one side, which lie
/// beside each other in the texture. So no point of the texture belongs to two places, whatever the mesh looks like.
/// </summary>
static class Charts
{
    /// <summary>Texels between charts.</summary>
    public const int Gap = 4;

    /// <summary>Texels of a texture's side.</summary>
    public const int Side = 1024;

    const float leastFacing = 0.5f;     // cosine between a triangle and its chart's axis: at most stretched to the double
    const float leastFacingSmall = 0.2f; // the same for a small chart that joins its neighbour

    /// <summary>A copy of the mesh with the charts as its coordinates, or as its second ones if it has a picture around it already.</summary>
    public static Mesh Unfold(Mesh mesh)
    {
        var surface = new ChartSurface(mesh);
        var charts = new List<Chart>();
        var left = Enumerable.Range(0, surface.Count).ToHashSet();
        while (left.Count > 0)
        {
            var found = Find(surface, left);
            charts.AddRange(found);
            // What would lie over other parts of its own chart gets further charts.
            foreach (var chart in found) left.ExceptWith(chart.Triangles);
        }
        ChartPacking.Pack(charts);
        return Apply(mesh, charts);
    }

    static List<Chart> Find(ChartSurface surface, HashSet<int> triangles)
    {
        var open = new HashSet<int>(triangles);
        var regions = new List<(List<int> Triangles, Vector3 Axis)>();
        foreach (int seed in triangles.OrderByDescending(triangle => surface.Areas[triangle]).ThenBy(static triangle => triangle))
        {
            if (!open.Contains(seed)) continue;
            // Grown once to find out where the region looks, and again from its middle.
            var first = surface.Grow(seed, surface.Normals[seed], leastFacing, open);
            var axis = surface.Facing(first);
            int middle = first.MaxBy(triangle => Vector3.Dot(surface.Normals[triangle], axis));
            var region = Vector3.Dot(surface.Normals[middle], axis) > leastFacing ? surface.Grow(middle, axis, leastFacing, open) : first;
            if (ReferenceEquals(region, first)) axis = surface.Normals[seed];
            open.ExceptWith(region);
            regions.Add((region, axis));
        }
        JoinSmall(surface, regions);
        return [.. regions.Select(region => Chart.Flatten(surface, region.Triangles, region.Axis))];
    }

    /// <summary>Crumbs join the neighbour with whom they share most, if they can be seen from its side.</summary>
    static void JoinSmall(ChartSurface surface, List<(List<int> Triangles, Vector3 Axis)> regions)
    {
        float least = regions.Sum(region => region.Triangles.Sum(triangle => surface.Areas[triangle])) * 0.03f;
        var home = new Dictionary<int, int>();
        for (int i = 0; i < regions.Count; i++)
            foreach (int triangle in regions[i].Triangles) home[triangle] = i;
        int[] crumbs = [.. Enumerable.Range(0, regions.Count).Where(i => regions[i].Triangles.Sum(triangle => surface.Areas[triangle]) < least)];
        foreach (int small in crumbs)
        {
            var shared = new Dictionary<int, int>();
            foreach (int triangle in regions[small].Triangles)
                foreach (int next in surface.Neighbours(triangle))
                    if (home.TryGetValue(next, out int other) && other != small) shared[other] = shared.GetValueOrDefault(other) + 1;
            foreach (var (other, _) in shared.OrderByDescending(static each => each.Value).ThenBy(static each => each.Key))
            {
                var axis = regions[other].Axis;
                if (regions[small].Triangles.Exists(triangle => Vector3.Dot(surface.Normals[triangle], axis) < leastFacingSmall)) continue;
                regions[other].Triangles.AddRange(regions[small].Triangles);
                foreach (int triangle in regions[small].Triangles) home[triangle] = other;
                regions[small].Triangles.Clear();
                break;
            }
        }
        regions.RemoveAll(static region => region.Triangles.Count == 0);
    }

    /// <summary>A vertex that lies in several charts becomes one for each.</summary>
    static Mesh Apply(Mesh mesh, List<Chart> charts)
    {
        var sources = new List<int>();
        var uvs = new List<Vector2>();
        var triangles = new int[mesh.Triangles.Length];
        foreach (var chart in charts)
        {
            var places = new Dictionary<int, int>();
            for (int i = 0; i < chart.Triangles.Count; i++)
                for (int corner = 0; corner < 3; corner++)
                {
                    int at = chart.Triangles[i] * 3 + corner, source = mesh.Triangles[at];
                    if (!places.TryGetValue(source, out int place))
                    {
                        place = places[source] = sources.Count;
                        sources.Add(source);
                        uvs.Add(chart.Corners[i * 3 + corner]);
                    }
                    triangles[at] = place;
                }
        }
        var unfolded = mesh.Pick(sources, triangles);
        if (mesh.Uvs.Length == 0) unfolded.Uvs = [.. uvs];
        else unfolded.Uvs2 = [.. uvs];
        return unfolded;
    }
}
