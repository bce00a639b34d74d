namespace Engine;

/// <summary>Finds a way around round things that stand on flat ground, by a coarse grid.</summary>
sealed class GroundWay
{
    const int most = 48; // cells along a side
    const float patience = 0.5f; // seconds after which it looks again

    static readonly (int X, int Z)[] steps = [(1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (1, -1), (-1, 1), (-1, -1)];

    readonly List<(Vector3 At, float Reach)> rocks = [];
    readonly List<Vector3> corners = []; // the next one comes last
    readonly PriorityQueue<int, float> open = new();
    float foundAt = float.NegativeInfinity;
    Vector3 goal;

    public void Forget() => foundAt = float.NegativeInfinity;

    /// <summary>A thing that stands in the way, and how near its middle one may come. Told anew in each frame.</summary>
    public void Add(Vector3 at, float reach) => rocks.Add((at, reach));

    /// <summary>Where to go now on the way to the goal: the goal itself if nothing stands between.</summary>
    public Vector3 Next(Vector3 from, Vector3 to, float radius)
    {
        // What touches either end can't be passed at a distance.
        for (int i = rocks.Count - 1; i >= 0; i--)
            if (Vector3.Distance(rocks[i].At, from) < rocks[i].Reach || Vector3.Distance(rocks[i].At, to) < rocks[i].Reach) rocks.RemoveAt(i);
        var next = to;
        if (!IsFree(from, to))
        {
            if (goal != to || Time.Now - foundAt > patience) Find(from, to, radius);
            while (corners.Count > 1 && IsFree(from, corners[^2])) corners.RemoveAt(corners.Count - 1);
            if (corners.Count > 0) next = corners[^1];
        }
        rocks.Clear();
        return next;
    }

    void Find(Vector3 from, Vector3 to, float radius)
    {
        (goal, foundAt) = (to, Time.Now);
        corners.Clear();
        Vector3 low = Vector3.Min(from, to), high = Vector3.Max(from, to);
        foreach (var (at, reach) in rocks) (low, high) = (Vector3.Min(low, at - new Vector3(reach + radius * 2)), Vector3.Max(high, at + new Vector3(reach + radius * 2)));
        float cell = MathF.Max(radius * 0.7f, MathF.Max(high.X - low.X, high.Z - low.Z) / (most - 2));
        int width = (int)((high.X - low.X) / cell) + 2, depth = (int)((high.Z - low.Z) / cell) + 2;
        Vector3 Place(int at) => new(low.X + at % width * cell, from.Y, low.Z + at / width * cell);
        int At(Vector3 place) => (int)MathF.Round((place.Z - low.Z) / cell) * width + (int)MathF.Round((place.X - low.X) / cell);

        // From the goal back, so that the chain of steps begins where the walker is.
        int start = At(to), end = At(from);
        var costs = new float[width * depth];
        var towards = new int[width * depth];
        Array.Fill(costs, float.MaxValue);
        costs[start] = 0;
        open.Clear();
        open.Enqueue(start, 0);
        while (open.TryDequeue(out int here, out _) && here != end)
            foreach (var (x, z) in steps)
            {
                int column = here % width + x, row = here / width + z, next = row * width + column;
                if (column < 0 || row < 0 || column >= width || row >= depth) continue;
                float cost = costs[here] + (x != 0 && z != 0 ? 1.414f : 1);
                if (cost >= costs[next] || next != end && IsTaken(Place(next))) continue;
                (costs[next], towards[next]) = (cost, here);
                open.Enqueue(next, cost + Vector3.Distance(Place(next), from) / cell);
            }
        if (costs[end] == float.MaxValue) return;
        for (int at = end; at != start; at = towards[at]) corners.Add(Place(at));
        corners.Add(to);
        corners.Reverse();
    }

    bool IsTaken(Vector3 place)
    {
        foreach (var (at, reach) in rocks)
            if (Vector3.DistanceSquared(at, place) < reach * reach) return true;
        return false;
    }

    bool IsFree(Vector3 from, Vector3 to)
    {
        var way = to - from;
        float length = way.LengthSquared();
        foreach (var (at, reach) in rocks)
        {
            float share = length > 0 ? Math.Clamp(Vector3.Dot(at - from, way) / length, 0, 1) : 0;
            if (Vector3.DistanceSquared(at, from + way * share) < reach * reach * 0.98f) return false;
        }
        return true;
    }
}
