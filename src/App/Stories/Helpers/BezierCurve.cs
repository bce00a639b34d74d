namespace Slinkvale;

/// <summary>
/// A curve through nodes with handles. Asked for a point by its share of the way, it answers in the world. Code that changes
/// a node in place calls <see cref="UpdateCurveData"/>.
/// </summary>
public partial class BezierCurve : Component
{
    /// <summary>A share of the length, and the share at which the curve has come that far.</summary>
    public struct LinearModeData
    {
        public float time, mappedTime;
    }

    /// <summary>What a point may lie beyond the end of its part, by rounding.</summary>
    const float tolerance = 0.005f;

    /// <summary>What a node's handles do: none, or one on each side.</summary>
    public enum ConnectionType { None, Linked, UnLinked }

    /// <summary>Samples for each unit of length.</summary>
    public enum ResFactor { VeryPoor = 3, Poor = 5, Normal = 10, High = 20, VeryHigh = 30 }

    [Serializable]
    public class BezierCurveNode
    {
        public ConnectionType type;

        /// <summary>In the curve's own space.</summary>
        public Vector3 origin;

        /// <summary>From there to the handle towards the node before.</summary>
        public Vector3 handle0;

        /// <summary>From there to the handle towards the next node.</summary>
        public Vector3 handle1;
    }

    [Authored] List<BezierCurveNode> nodes = [];
    [Authored] ResFactor resolutionFactor = ResFactor.Normal;

    /// <summary>For tools that draw the curve: how, and whether also while it isn't selected.</summary>
    public Color debugColor = Color.White;
    public bool alwaysDrawCurve = true;
    [Authored] bool isClosedLoop, applyRootTransform = true;
    [Authored] int customLinearModeRes;

    readonly Vector3[] cacheVectors = new Vector3[4];
    float[]? cachedLengths;   // of each part, then of all
    LinearModeData[]? linearMappedPoints;
    bool dirty;

    // ---- settings ----

    public ResFactor ResolutionFactor { get => resolutionFactor; set { resolutionFactor = value; dirty = true; } }

    /// <summary>A last part leads from the last node to the first.</summary>
    public bool IsClosedLoop { get => isClosedLoop; set { isClosedLoop = value; dirty = true; } }

    /// <summary>The nodes turn and grow with the object; otherwise they only go where it goes.</summary>
    public bool ApplyRootTransform { get => applyRootTransform; set => applyRootTransform = value; }

    /// <summary>Entries of the table for even pace; below 1 the length decides.</summary>
    public int CustomLinearModeRes { get => customLinearModeRes; set { customLinearModeRes = value; dirty = true; } }

    public int NodeCount => nodes.Count;
    public BezierCurveNode this[int index] => nodes[index];
    public int IndexOf(BezierCurveNode node) => nodes.IndexOf(node);

    public BezierCurveNode AddNode(BezierCurveNode? node = null)
    {
        nodes.Add(node ??= new());
        dirty = true;
        return node;
    }

    public void RemoveNode(int index)
    {
        nodes.RemoveAt(index);
        dirty = true;
    }

    public void RemoveNode(BezierCurveNode node) => dirty |= nodes.Remove(node);

    // ---- points ----

    public float CurveLength
    {
        get
        {
            UpdateCurveDataIfNecessary();
            return cachedLengths![^1];
        }
    }

    /// <summary>The point at a share of the length. A closed curve goes round and round, an open one stops at its ends.</summary>
    public Vector3 GetVector(float t)
    {
        float length = CurveLength, before = 0, wanted = Wrap(t) * length;
        for (int part = 0; length > 0 && part < cachedLengths!.Length - 1; part++)
        {
            float own = cachedLengths[part];
            if (wanted <= before + own + tolerance && own > 0)
            {
                int count = GetVectorsBetweenNodes(cacheVectors, nodes[part], nodes[(part + 1) % nodes.Count]);
                return ActualPositionByNodeOrigin(GetCurvedVector(cacheVectors, count, (wanted - before) / own));
            }
            before += own;
        }
        return Transform.Position;
    }

    /// <summary>The same at an even pace, also within a part whose handles pull.</summary>
    public Vector3 GetVectorLinearMode(float t)
    {
        UpdateCurveDataIfNecessary();
        if (linearMappedPoints is null) UpdateLinearData();
        t = Wrap(t);
        float mapped = t; // also before the first entry, and behind the last
        foreach (var point in linearMappedPoints!)
        {
            if (point.time > t) return GetVector(mapped);
            if (point.time > 0) mapped = point.mappedTime; // else no sample came there
        }
        return GetVector(t);
    }

    public Vector3 ActualPositionByNodeOrigin(Vector3 origin) => Vector3.Transform(origin, GetCurveMatrix());

    public Matrix4x4 GetCurveMatrix() => applyRootTransform ? Transform.World : Matrix4x4.CreateTranslation(Transform.Position);

    protected override void OnCreated() => UpdateCurveDataIfNecessary();

    float Wrap(float t) => isClosedLoop && t is (< 0 or > 1) ? t - MathF.Floor(t) : Math.Clamp(t, 0, 1);
}
