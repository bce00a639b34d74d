/// <summary>Cuts a mesh in two and closes both parts, beside only sorting its triangles by their side of the cut.</summary>
static class CuttingBench
{
    const int Rounds = 100;

    public static void Run()
    {
        Console.Out.WriteLine($"Cutting, best of {Rounds}");
        foreach (int rings in (int[])[16, 64])
        {
            var ball = MeshShapes.Ball(1, rings);
            double ours = Timing.Best(Rounds, () => ball.Cut(default, new(1, 2, 3), Color.Red));
            // The cut goes through the origin, so a direction is all that Sort needs to tell the
            // sides apart.
            double plain = Timing.Best(Rounds, () => Sort(ball, Vector3.Normalize(new(1, 2, 3))));
            Console.Out.WriteLine($"  {ball.Triangles.Length / 3,5} triangles {ours:f3} ms   sorted {plain:f3} ms   ratio {ours / plain:f2}");
        }
    }

    static (List<int>, List<int>) Sort(Mesh mesh, Vector3 normal)
    {
        var (above, below) = (new List<int>(), new List<int>());
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
        {
            // The first corner decides for the whole triangle, so one that crosses the plane lands
            // on one side uncut. A corner exactly on the plane counts as below.
            var corners = mesh.Triangles.AsSpan(i, 3);
            (Vector3.Dot(mesh.Positions[corners[0]], normal) > 0 ? above : below).AddRange(corners);
        }
        return (above, below);
    }
}
