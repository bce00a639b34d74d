namespace Engine;

/// <summary>
/// Draws coloured, textured triangles in few calls to the graphics card. All flat things use it: sprites,
/// lines, particles, the user interface.
/// </summary>
/// <remarks>
/// <c>Begin</c> says where positions lie, then come quads in the order in which they cover each other, then <c>Flush</c>.
/// Inside a renderer's or a canvas's draw call the batch is already begun and is flushed by the caller.
/// Neighbours with the same texture, material and clip become one call, so atlases pay. Without a window it does nothing.
/// </remarks>
public sealed class QuadBatch
{
    const int capacity = GpuQuads.Capacity * 4;

    QuadVertex[] vertices = new QuadVertex[1024];
    Run[] runs = new Run[64];
    int used, runCount;
    Matrix4x4 toClip;
    Material usual = null!;

    /// <summary>What the next quads are drawn with; null for the usual look of sprites. Its values are read when the batch is flushed.</summary>
    public Material? Material { get; set; }

    /// <summary>The only pass of the material that draws the next quads, -1 for all.</summary>
    public int Pass { get; set; } = -1;

    /// <summary>Cuts the next quads off at this rectangle, in screen units from the bottom left (in pixels when a texture is the target).</summary>
    public Rect? Clip { get; set; }

    /// <param name="worldToClip">Takes positions to clip space, with the row vector on the left.</param>
    public void Begin(in Matrix4x4 worldToClip)
    {
        Flush();
        usual ??= new("Sprite");
        toClip = worldToClip;
        Material = null;
        Clip = null;
        Pass = -1;
    }

    /// <summary>Corners in order around the quad: bottom left, top left, top right, bottom right of the picture part <paramref name="uv"/>.</summary>
    public void Quad(Texture? texture, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Rect uv, Color color)
    {
        Pixel pixel = color;
        var corners = Next(texture, 1);
        float right = uv.X + uv.Width, top = uv.Y + uv.Height;
        corners[0] = new() { Position = a, Uv = new(uv.X, uv.Y), Color = pixel };
        corners[1] = new() { Position = b, Uv = new(uv.X, top), Color = pixel };
        corners[2] = new() { Position = c, Uv = new(right, top), Color = pixel };
        corners[3] = new() { Position = d, Uv = new(right, uv.Y), Color = pixel };
    }

    /// <summary>Room for this many quads of four corners each, to be filled in at once. At most <see cref="GpuQuads.Capacity"/>.</summary>
    public Span<QuadVertex> Next(Texture? texture, int quads)
    {
        if (used + quads * 4 > capacity) Flush();
        if (used + quads * 4 > vertices.Length) Array.Resize(ref vertices, Math.Min(capacity, Math.Max(vertices.Length * 2, used + quads * 4)));
        int first = used;
        used += quads * 4;
        ref var last = ref runs[Math.Max(0, runCount - 1)];
        if (runCount == 0 || !ReferenceEquals(last.Texture, texture) || !ReferenceEquals(last.Material, Material) || last.Clip != Clip || last.Pass != Pass)
        {
            if (runCount == runs.Length) Array.Resize(ref runs, runCount * 2);
            runs[runCount++] = new() { Texture = texture, Material = Material, Clip = Clip, Pass = Pass, First = first };
        }
        return vertices.AsSpan(first, quads * 4);
    }

    /// <summary>Any triangles, three places in <paramref name="corners"/> for each.</summary>
    public void Triangles(Texture? texture, ReadOnlySpan<QuadVertex> corners, ReadOnlySpan<int> triangles)
    {
        for (int i = 0; i + 2 < triangles.Length; i += 3)
        {
            // A quad with two corners in one place: everything then shares one list of indices that never changes.
            var quad = Next(texture, 1);
            quad[0] = corners[triangles[i]];
            quad[1] = corners[triangles[i + 1]];
            quad[2] = quad[3] = corners[triangles[i + 2]];
        }
    }

    /// <summary>Draws what was collected. Needed before drawing by other means, or before changing a material that was used.</summary>
    public void Flush()
    {
        if (used > 0 && Gpu.IsReady)
        {
            int start = Gpu.Quads.Upload(vertices.AsSpan(0, used));
            for (int i = 0; i < runCount; i++)
            {
                ref var run = ref runs[i];
                int end = i + 1 < runCount ? runs[i + 1].First : used;
                Draw(run, start + run.First, end - run.First);
            }
            Gpu.Clip(null);
        }
        runs.AsSpan(0, runCount).Clear();
        used = runCount = 0;
    }

    void Draw(in Run run, int first, int count)
    {
        Gpu.Clip(run.Clip);
        var material = run.Material ?? usual;
        for (int pass = 0; pass < material.Shader.Passes.Count; pass++)
        {
            if (run.Pass >= 0 && pass != run.Pass) continue;
            Gpu.Use(material, pass, toClip, Matrix4x4.Identity, run.Texture);
            Gpu.Quads.Draw(first, count);
        }
    }

    struct Run
    {
        public Texture? Texture;
        public Material? Material;
        public Rect? Clip;
        public int Pass, First;
    }
}
