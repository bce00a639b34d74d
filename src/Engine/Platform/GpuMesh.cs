/*
 * Puts a mesh's vertices into buffers on the graphics card and draws them by material. The first
 * constructor uploads everything; the second makes a copy with its own vertex array and point
 * buffer but borrows the other buffers of the mesh at rest. Move then rewrites that copy's points,
 * and Draw picks the range for one material. Constructors, Move and Draw call the graphics library
 * directly, while freeing only queues numbers with Gpu.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// A mesh on the graphics card. Places and normals have a buffer of their own, so that a body that moves its skin
/// shares everything else with the mesh at rest.
/// </summary>
sealed unsafe class GpuMesh : IDisposable
{
    readonly int[] parts;
    readonly int count;
    readonly int[]? order; // of the vertices, where there are too many for 16-bit indices
    uint array, shape, paint, indices, second; // second: texture coordinates, for the few meshes that have them

    public GpuMesh(Mesh mesh)
    {
        Version = mesh.Version;
        parts = mesh.Parts;
        count = mesh.Triangles.Length;
        // Must be set before Begin, since InOrder reads it. With 65,535 vertices the highest
        // index, 65,534, still fits 16 bits; with 70,000 vertices and 300,000 triangle corners,
        // each buffer holds 300,000 entries and there are no indices.
        order = mesh.Positions.Length > ushort.MaxValue ? mesh.Triangles : null;
        var shaped = new MeshPoint[mesh.Positions.Length];
        var painted = new Paint[mesh.Positions.Length];
        for (int i = 0; i < shaped.Length; i++)
        {
            shaped[i] = new() { Position = mesh.Positions[i], Normal = i < mesh.Normals.Length ? mesh.Normals[i] : Vector3.UnitY };
            painted[i] = new() { Uv = i < mesh.Uvs.Length ? mesh.Uvs[i] : default, Color = i < mesh.Colors.Length ? (Color)mesh.Colors[i] : Color.White };
        }
        Begin(shaped, isMoving: false);
        var corners = InOrder<Paint>(painted);
        fixed (Paint* start = corners) paint = Rlgl.LoadVertexBuffer(start, corners.Length * sizeof(Paint), false);
        SetPaint();
        // A second set of another length is left out: second stays 0, and copies skip it too.
        if (mesh.Uvs2.Length == mesh.Positions.Length && mesh.Uvs2.Length > 0)
        {
            var uvs = InOrder<Vector2>(mesh.Uvs2);
            fixed (Vector2* start = uvs) second = Rlgl.LoadVertexBuffer(start, uvs.Length * sizeof(Vector2), false);
            SetAttribute(4, 2, Rlgl.FLOAT, sizeof(Vector2), 0);
        }
        if (order is null)
        {
            var small = Array.ConvertAll(mesh.Triangles, static vertex => (ushort)vertex);
            fixed (ushort* start = small) indices = Rlgl.LoadVertexBufferElement(start, small.Length * 2, false);
        }
        Rlgl.DisableVertexArray();
    }

    /// <summary>A copy of a mesh whose points move.</summary>
    public GpuMesh(GpuMesh rest, ReadOnlySpan<MeshPoint> points)
    {
        Rest = rest;
        (Version, parts) = (rest.Version, rest.parts);
        (count, order) = (rest.count, rest.order);
        Begin(points, isMoving: true);
        // An attribute remembers the buffer that is bound when it is set, so each shared buffer is
        // bound just before.
        Rlgl.EnableVertexBuffer(rest.paint);
        SetPaint();
        if (rest.second != 0)
        {
            Rlgl.EnableVertexBuffer(rest.second);
            SetAttribute(4, 2, Rlgl.FLOAT, sizeof(Vector2), 0);
        }
        // The vertex array records its index buffer, so this must come before the array is
        // disabled.
        if (order is null) Rlgl.EnableVertexBufferElement(rest.indices);
        Rlgl.DisableVertexArray();
    }

    ~GpuMesh() => Free();

    /// <summary>The version of the mesh it was made of.</summary>
    public int Version { get; }

    /// <summary>The mesh at rest, if this is a copy that moves.</summary>
    public GpuMesh? Rest { get; }

    /// <summary>
    /// Takes as many points as the mesh has vertices, in the mesh's own order; InOrder spreads them
    /// over the corners if need be. The buffer keeps the size it got in Begin.
    /// </summary>
    public void Move(ReadOnlySpan<MeshPoint> points)
    {
        points = InOrder(points);
        fixed (MeshPoint* start = points) Rlgl.UpdateVertexBuffer(shape, start, points.Length * sizeof(MeshPoint), 0);
    }

    /// <summary>Draws what belongs to one of the renderer's materials.</summary>
    public void Draw(int material)
    {
        // With parts 0 and 30 and a count of 90, material 0 draws 0 to 30, material 1 draws 30 to
        // 90 and material 2 nothing. Without parts, any material draws the whole mesh.
        if (material > 0 && material >= parts.Length && parts.Length > 0) return;
        int start = material < parts.Length ? parts[material] : 0;
        int end = material + 1 < parts.Length ? parts[material + 1] : count;
        Rlgl.EnableVertexArray(array);
        if (order is null) Rlgl.DrawVertexArrayElements(start, end - start, null);
        else Rlgl.DrawVertexArray(start, end - start);
    }

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    public static void SetAttribute(uint place, int parts, int type, int stride, int offset)
    {
        // Bytes are scaled, so that 255 reaches the shader as 1; floats go as they are.
        Rlgl.SetVertexAttribute(place, parts, type, type == Rlgl.UNSIGNED_BYTE, stride, offset);
        Rlgl.EnableVertexAttribute(place);
    }

    void Begin(ReadOnlySpan<MeshPoint> points, bool isMoving)
    {
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        points = InOrder(points);
        fixed (MeshPoint* start = points) shape = Rlgl.LoadVertexBuffer(start, points.Length * sizeof(MeshPoint), isMoving);
        SetAttribute(0, 3, Rlgl.FLOAT, sizeof(MeshPoint), 0);
        SetAttribute(2, 3, Rlgl.FLOAT, sizeof(MeshPoint), 12);
    }

    ReadOnlySpan<T> InOrder<T>(ReadOnlySpan<T> points)
    {
        if (order is null) return points;
        var all = new T[order.Length];
        for (int i = 0; i < all.Length; i++) all[i] = points[order[i]];
        return all;
    }

    static void SetPaint()
    {
        SetAttribute(1, 2, Rlgl.FLOAT, sizeof(Paint), 0);
        SetAttribute(3, 4, Rlgl.UNSIGNED_BYTE, sizeof(Paint), 8);
    }

    /// <summary>
    /// Also runs on the finalizer's thread, where graphics calls can't be made, hence the queue. A
    /// copy gives back only its array and points, as the rest belongs to the mesh at rest.
    /// </summary>
    void Free()
    {
        Gpu.FreeLater(GpuKind.VertexArray, array);
        Gpu.FreeLater(GpuKind.Buffer, shape);
        if (Rest is not null) return;
        Gpu.FreeLater(GpuKind.Buffer, paint);
        Gpu.FreeLater(GpuKind.Buffer, indices);
        Gpu.FreeLater(GpuKind.Buffer, second);
    }

    /// <summary>
    /// SetPaint counts on this order: 8 bytes of coordinates, then the colour.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    struct Paint
    {
        public Vector2 Uv;
        public Pixel Color;
    }
}
