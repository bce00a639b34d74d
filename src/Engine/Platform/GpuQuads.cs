using Raylib_cs;

namespace Engine;

/// <summary>Room on the graphics card for the corners of quads that change each frame.</summary>
sealed unsafe class GpuQuads
{
    /// <summary>Quads that one buffer holds: indices have 16 bits.</summary>
    public const int Capacity = 16384;

    // Several in turn, so that the next draw needn't wait until the card has read the last one.
    readonly (uint Array, uint Buffer)[] buffers = new (uint, uint)[3];
    int current, used;

    public GpuQuads()
    {
        var indices = new ushort[Capacity * 6];
        for (int quad = 0; quad < Capacity; quad++)
        {
            int i = quad * 6, corner = quad * 4;
            indices[i] = (ushort)corner;
            indices[i + 1] = (ushort)(corner + 1);
            indices[i + 2] = (ushort)(corner + 2);
            indices[i + 3] = (ushort)corner;
            indices[i + 4] = (ushort)(corner + 2);
            indices[i + 5] = (ushort)(corner + 3);
        }
        for (int i = 0; i < buffers.Length; i++)
        {
            uint array = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(array);
            uint buffer = Rlgl.LoadVertexBuffer(null, Capacity * 4 * sizeof(QuadVertex), true);
            GpuMesh.SetAttribute(0, 3, Rlgl.FLOAT, sizeof(QuadVertex), 0);
            GpuMesh.SetAttribute(1, 2, Rlgl.FLOAT, sizeof(QuadVertex), 12);
            GpuMesh.SetAttribute(3, 4, Rlgl.UNSIGNED_BYTE, sizeof(QuadVertex), 20);
            fixed (ushort* start = indices) Rlgl.LoadVertexBufferElement(start, indices.Length * 2, false);
            buffers[i] = (array, buffer);
        }
        Rlgl.DisableVertexArray();
    }

    /// <summary>Returns the place of the first corner.</summary>
    public int Upload(ReadOnlySpan<QuadVertex> corners)
    {
        if (used + corners.Length > Capacity * 4)
        {
            current = (current + 1) % buffers.Length;
            used = 0;
        }
        int first = used;
        used += corners.Length;
        fixed (QuadVertex* start = corners)
            Rlgl.UpdateVertexBuffer(buffers[current].Buffer, start, corners.Length * sizeof(QuadVertex), first * sizeof(QuadVertex));
        return first;
    }

    public void Draw(int firstCorner, int corners)
    {
        Rlgl.EnableVertexArray(buffers[current].Array);
        Rlgl.DrawVertexArrayElements(firstCorner / 4 * 6, corners / 4 * 6, null);
    }
}
