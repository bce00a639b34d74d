using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// A mesh on the graphics card. Places and normals have a buffer of their own, so that a body that moves its skin
/// shares everything else with the mesh at rest.
/// </summary>
sealed unsafe class GpuMesh : IDisposable
{
    readonly GpuMesh? rest;
    uint array, shape, paint, indices;
    int count;
    bool isIndexed;

    public GpuMesh(Mesh mesh)
    {
        Version = mesh.Version;
        isIndexed = mesh.Positions.Length <= ushort.MaxValue;
        count = mesh.Triangles.Length;
        var corners = Corners(mesh);
        var painted = new Paint[corners];
        var shaped = new MeshPoint[corners];
        for (int i = 0; i < corners; i++)
        {
            int vertex = isIndexed ? i : mesh.Triangles[i];
            shaped[i] = new() { Position = mesh.Positions[vertex], Normal = vertex < mesh.Normals.Length ? mesh.Normals[vertex] : Vector3.UnitY };
            painted[i] = new()
            {
                Uv = vertex < mesh.Uvs.Length ? mesh.Uvs[vertex] : default,
                Color = vertex < mesh.Colors.Length ? (Color)mesh.Colors[vertex] : Color.White,
            };
        }
        Begin(shaped, isMoving: false);
        fixed (Paint* start = painted) paint = Rlgl.LoadVertexBuffer(start, corners * sizeof(Paint), false);
        SetPaint();
        if (isIndexed)
        {
            var small = Array.ConvertAll(mesh.Triangles, static vertex => (ushort)vertex);
            fixed (ushort* start = small) indices = Rlgl.LoadVertexBufferElement(start, small.Length * 2, false);
        }
        Rlgl.DisableVertexArray();
    }

    /// <summary>A copy of a mesh whose points move.</summary>
    public GpuMesh(GpuMesh rest, ReadOnlySpan<MeshPoint> points)
    {
        this.rest = rest;
        Version = rest.Version;
        (count, isIndexed) = (rest.count, rest.isIndexed);
        Begin(points, isMoving: true);
        Rlgl.EnableVertexBuffer(rest.paint);
        SetPaint();
        if (isIndexed) Rlgl.EnableVertexBufferElement(rest.indices);
        Rlgl.DisableVertexArray();
    }

    ~GpuMesh() => Free();

    /// <summary>The version of the mesh it was made of.</summary>
    public int Version { get; }

    /// <summary>How many points it has there: a mesh too big for 16-bit indices has one for each corner of a triangle.</summary>
    public static int Corners(Mesh mesh) => mesh.Positions.Length <= ushort.MaxValue ? mesh.Positions.Length : mesh.Triangles.Length;

    public void Move(ReadOnlySpan<MeshPoint> points)
    {
        fixed (MeshPoint* start = points) Rlgl.UpdateVertexBuffer(shape, start, points.Length * sizeof(MeshPoint), 0);
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(array);
        if (isIndexed) Rlgl.DrawVertexArrayElements(0, count, null);
        else Rlgl.DrawVertexArray(0, count);
    }

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    public static void SetAttribute(uint place, int parts, int type, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(place, parts, type, type == Rlgl.UNSIGNED_BYTE, stride, offset);
        Rlgl.EnableVertexAttribute(place);
    }

    void Begin(ReadOnlySpan<MeshPoint> points, bool isMoving)
    {
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (MeshPoint* start = points) shape = Rlgl.LoadVertexBuffer(start, points.Length * sizeof(MeshPoint), isMoving);
        SetAttribute(0, 3, Rlgl.FLOAT, sizeof(MeshPoint), 0);
        SetAttribute(2, 3, Rlgl.FLOAT, sizeof(MeshPoint), 12);
    }

    static void SetPaint()
    {
        SetAttribute(1, 2, Rlgl.FLOAT, sizeof(Paint), 0);
        SetAttribute(3, 4, Rlgl.UNSIGNED_BYTE, sizeof(Paint), 8);
    }

    void Free()
    {
        Gpu.FreeLater(GpuKind.VertexArray, array);
        Gpu.FreeLater(GpuKind.Buffer, shape);
        if (rest is not null) return;
        Gpu.FreeLater(GpuKind.Buffer, paint);
        Gpu.FreeLater(GpuKind.Buffer, indices);
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Paint
    {
        public Vector2 Uv;
        public Pixel Color;
    }
}
