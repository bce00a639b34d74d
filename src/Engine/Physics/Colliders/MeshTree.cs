namespace Engine;

/// <summary>Finds a mesh's triangles by place, in the mesh's own space. Made when first asked and shared by all who use the mesh.</summary>
sealed class MeshTree
{
    const int LeafSize = 4;

    readonly Mesh mesh;
    readonly int version;
    readonly List<Node> nodes = [];
    readonly int[] order; // triangles, those of one node side by side

    MeshTree(Mesh mesh)
    {
        this.mesh = mesh;
        version = mesh.Version;
        order = [.. Enumerable.Range(0, mesh.Triangles.Length / 3)];
        nodes.Add(default);
        Fill(0, 0, order.Length);
    }

    public static MeshTree Of(Mesh mesh) => mesh.Tree is { } tree && tree.version == mesh.Version ? tree : mesh.Tree = new(mesh);

    /// <summary>The nearest front face on a ray.</summary>
    public bool Meets(in Ray ray, float longest, out TriangleHit hit)
    {
        hit = new() { Distance = longest, Triangle = -1 };
        Meets(0, ray, ref hit);
        return hit.Triangle >= 0;
    }

    /// <summary>Adds the triangles whose boxes touch this one.</summary>
    public void Find(Vector3 low, Vector3 high, List<int> found) => Find(0, low, high, found);

    void Meets(int at, in Ray ray, ref TriangleHit hit)
    {
        var node = nodes[at];
        if (ray.Enter(node.Low, node.High) >= hit.Distance) return;
        for (int i = node.First; i < node.First + node.Count; i++)
        {
            var (a, b, c) = Corners(order[i]);
            hit.Try(ray, a, b, c, order[i]);
        }
        if (node.Count > 0) return;
        Meets(node.First, ray, ref hit);
        Meets(node.First + 1, ray, ref hit);
    }

    void Find(int at, Vector3 low, Vector3 high, List<int> found)
    {
        var node = nodes[at];
        if (!Touch(node.Low, node.High, low, high)) return;
        for (int i = node.First; i < node.First + node.Count; i++)
        {
            var (a, b, c) = Corners(order[i]);
            if (Touch(Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)), low, high)) found.Add(order[i]);
        }
        if (node.Count > 0) return;
        Find(node.First, low, high, found);
        Find(node.First + 1, low, high, found);
    }

    static bool Touch(Vector3 low, Vector3 high, Vector3 otherLow, Vector3 otherHigh) =>
        Vector3.Min(low, otherHigh) == low && Vector3.Max(high, otherLow) == high;

    void Fill(int at, int first, int count)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = first; i < first + count; i++)
        {
            var (a, b, c) = Corners(order[i]);
            low = Vector3.Min(low, Vector3.Min(a, Vector3.Min(b, c)));
            high = Vector3.Max(high, Vector3.Max(a, Vector3.Max(b, c)));
        }
        if (count <= LeafSize)
        {
            nodes[at] = new(low, high, first, count);
            return;
        }
        int half = Split(first, count, low, high), children = nodes.Count;
        nodes[at] = new(low, high, children, 0);
        nodes.Add(default);
        nodes.Add(default);
        Fill(children, first, half);
        Fill(children + 1, first + half, count - half);
    }

    /// <summary>Sorts triangles to both sides of the middle of the longest axis; how many are on the first side.</summary>
    int Split(int first, int count, Vector3 low, Vector3 high)
    {
        var size = high - low;
        int axis = size.X >= size.Y && size.X >= size.Z ? 0 : size.Y >= size.Z ? 1 : 2;
        float middle = (low[axis] + high[axis]) * 1.5f; // of three corners
        int end = first;
        for (int i = first; i < first + count; i++)
        {
            var (a, b, c) = Corners(order[i]);
            if (a[axis] + b[axis] + c[axis] >= middle) continue;
            (order[i], order[end]) = (order[end], order[i]);
            end++;
        }
        return end == first || end == first + count ? count / 2 : end - first;
    }

    Triangle Corners(int triangle)
    {
        var (positions, corners) = (mesh.Positions, mesh.Triangles);
        return new(positions[corners[triangle * 3]], positions[corners[triangle * 3 + 1]], positions[corners[triangle * 3 + 2]]);
    }

    /// <summary>A leaf has triangles from its first on; a branch has two nodes there and a count of 0.</summary>
    readonly record struct Node(Vector3 Low, Vector3 High, int First, int Count);

    readonly record struct Triangle(Vector3 A, Vector3 B, Vector3 C);
}
