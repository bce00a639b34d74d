using VXTK.Path;

namespace VXTK.Tools;

/// <summary>A flat ribbon through some points, which can be drawn like a line from its first point to its last.</summary>
public class LineRenderer : Component
{
    /// <summary>Where the object goes. The ribbon lies so far from its points.</summary>
    static readonly Vector3 initialWorldPosition = new(0, 0, 45);

    public Transform[]? pathPoints;

    /// <summary>In units of the world.</summary>
    public float lineWidth = 1;
    public int lineSegmentCount = 10;

    // Made from the points.
    public AnimationCurve? xAnimationCurve, yAnimationCurve, zAnimationCurve;

    /// <summary>The ribbon faces it; the main camera unless given.</summary>
    public Transform? referenceCamera;

    Mesh mesh = null!;
    int[] triangles = [];

    public void InitWithRespectToXYPlane()
    {
        Transform.Position = initialWorldPosition;
        if (pathPoints is null) Log.Error("Path points missing!");
        else if (pathPoints.Length < 2) Log.Error("Path needs at least two points");
        else Build(ReadPath(pathPoints));
    }

    /// <summary>Shows so much of it, 0 to 1.</summary>
    public void DisplayLine(float percentage)
    {
        int corners = (int)(triangles.Length * percentage);
        corners = Math.Clamp((corners + 2) / 3 * 3, 0, triangles.Length);
        if (mesh.Triangles.Length != corners) mesh.Triangles = triangles[..corners];
    }

    /// <summary>Draws it once.</summary>
    public void Test() => StartRoutine(Draw());

    protected override void OnCreated()
    {
        mesh = new();
        Object.GetOrAdd<MeshRenderer>().Mesh = mesh;
    }

    protected override void OnDestroyed() => mesh.Unload();

    VXTKPath ReadPath(Transform[] points)
    {
        float length = 0, done = 0;
        for (int i = 1; i < points.Length; i++) length += Vector3.Distance(points[i - 1].Position, points[i].Position);
        var path = new VXTKPath();
        for (int i = 0; i < points.Length; i++)
        {
            if (i > 0 && length > 0) done += Vector3.Distance(points[i - 1].Position, points[i].Position) / length;
            path.AddKeyFrame(points[i].Position, done);
        }
        xAnimationCurve = path.xValueCurve;
        yAnimationCurve = path.yValueCurve;
        zAnimationCurve = path.zValueCurve;
        return path;
    }

    void Build(VXTKPath path)
    {
        int count = Math.Max(0, lineSegmentCount);
        var eye = referenceCamera != null ? referenceCamera : Camera.Main?.Transform;
        var normal = eye != null && eye.Position.Z > Transform.Position.Z ? Vector3.UnitZ : -Vector3.UnitZ;
        var points = new Vector3[2 * (count + 1)];
        var uvs = new Vector2[points.Length];
        for (int i = 0; i <= count; i++)
        {
            float at = count > 0 ? (float)i / count : 0, step = count > 0 ? 1f / count : 1;
            var way = path.Evaluate(MathF.Min(1, at + step)) - path.Evaluate(MathF.Max(0, at - step));
            var across = Vector3.Cross(way, normal);
            if (across != default) across = Vector3.Normalize(across) * (lineWidth / 2);
            points[2 * i] = path.Evaluate(at) + across;
            points[2 * i + 1] = path.Evaluate(at) - across;
            float u = i == 0 ? 0 : i == count ? 1 : 0.5f; // its ends have a part of the picture each, all between them shares the middle
            uvs[2 * i] = new(u, 0);
            uvs[2 * i + 1] = new(u, 1);
        }
        triangles = new int[6 * count];
        for (int i = 0; i < count; i++)
        {
            int a = 2 * i;
            ((ReadOnlySpan<int>)[a, a + 2, a + 1, a + 1, a + 2, a + 3]).CopyTo(triangles.AsSpan(6 * i));
        }
        mesh.Triangles = [];
        mesh.Positions = points;
        mesh.Uvs = uvs;
        mesh.Normals = [.. points.Select(_ => normal)];
    }

    IEnumerator Draw()
    {
        for (int i = 0; i < 200; i++)
        {
            DisplayLine(i * 0.01f);
            yield return null;
        }
    }
}
