/*
 * Turns the nodes into lengths and points. UpdateCurveData measures each part as a chain of short
 * chords and caches the results, by which GetVector finds the part that a share falls in.
 * UpdateLinearData then walks along the curve and notes which share reaches which distance. The
 * static methods handle one part, in the space of the nodes, and share no state.
 */
namespace Slinkvale;

// Its mathematics, and how long it is.
public partial class BezierCurve
{
    public void UpdateCurveDataIfNecessary()
    {
        if (cachedLengths is null || dirty) UpdateCurveData();
    }

    public void UpdateCurveData()
    {
        // Fewer than two nodes make no part. The single 0 still gives CurveLength a last entry to
        // read, which an open curve without nodes would lack.
        if (nodes.Count < 2) cachedLengths = [0];
        else
        {
            var lengths = new float[GetCachedLength()];
            for (int part = 0; part < lengths.Length - 1; part++)
                lengths[^1] += lengths[part] = GetLengthBetweenNodes(nodes[part], nodes[(part + 1) % nodes.Count], resolutionFactor);
            cachedLengths = lengths;
        }
        // Has to come before UpdateLinearData: that reads CurveLength, which would find the curve
        // still dirty and call this method again without end.
        dirty = false;
        if (linearMappedPoints is not null) UpdateLinearData();
    }

    public int GetCachedLength() => isClosedLoop ? nodes.Count + 1 : nodes.Count;

    /// <summary>Measured anew.</summary>
    public float CalculateCurveLength(ResFactor factor)
    {
        float length = 0;
        for (int part = 0; nodes.Count > 1 && part < GetCachedLength() - 1; part++)
            length += GetLengthBetweenNodes(nodes[part], nodes[(part + 1) % nodes.Count], factor);
        return length;
    }

    public void UpdateLinearData()
    {
        float length = CurveLength, way = 0;
        // A length of 2.5 at Normal (10) gives 25 slots and 100 samples, about four to a slot.
        int count = customLinearModeRes >= 1 ? customLinearModeRes : (int)(length * (int)resolutionFactor), samples = 4 * count;
        linearMappedPoints = new LinearModeData[count];
        var last = GetVector(0);
        for (int i = 1; i < samples; i++)
        {
            var next = GetVector((float)i / samples);
            way += Vector3.Distance(last, next);
            last = next;
            int slot = (int)(way / (length / count));
            // The first sample to reach a slot fills it. A time of 0 marks a slot as empty, and
            // GetVectorLinearMode skips those.
            if (slot < count && linearMappedPoints[slot].time == 0) linearMappedPoints[slot] = new() { time = way / length, mappedTime = (float)i / samples };
        }
    }

    // ---- one part ----

    /// <summary>Fills in the points that shape the part between two nodes, and tells how many they are.</summary>
    public static int GetVectorsBetweenNodes(Vector3[] vecs, BezierCurveNode first, BezierCurveNode second)
    {
        if (vecs.Length < 4) throw new ArgumentException("the vecs's length must exactly equals 4");
        int count = 0;
        vecs[count++] = first.origin;
        // The count comes to 2, 3 or 4: a straight line, a quadratic or a cubic curve. Entries
        // behind it keep their old values, so callers have to pass the count on.
        if (first.type != ConnectionType.None) vecs[count++] = first.origin + first.handle1;
        if (second.type != ConnectionType.None) vecs[count++] = second.origin + second.handle0;
        vecs[count++] = second.origin;
        return count;
    }

    public static Vector3 GetCurvedVector(Vector3[] vecs, int count, float time)
    {
        time = Math.Clamp(time, 0, 1);
        Vector3 point = default;
        for (int i = 0; i < count; i++) point += vecs[i] * CalcBezier(1, count - 1, i, time);
        return point;
    }

    public static int GetResolution(Vector3[] vecs, int count, ResFactor factor)
    {
        float length = 0;
        for (int i = 1; i < count; i++) length += Vector3.Distance(vecs[i - 1], vecs[i]);
        // The way along the control points is at least as long as the curve. The fraction is cut
        // off: 0.05 at Normal gives 0 steps, so that part measures 0 and GetVector passes over it.
        return (int)(length * (int)factor);
    }

    public static float GetLengthBetweenNodes(BezierCurveNode first, BezierCurveNode second, ResFactor factor)
    {
        var vecs = new Vector3[4];
        int count = GetVectorsBetweenNodes(vecs, first, second), steps = GetResolution(vecs, count, factor);
        float length = 0;
        for (int i = 1; i <= steps; i++)
            length += Vector3.Distance(GetCurvedVector(vecs, count, (i - 1f) / steps), GetCurvedVector(vecs, count, (float)i / steps));
        return length;
    }

    // ---- numbers ----

    public static float CalcBezier(float value, int n, int i, float t) => Binominal(n, i) * value * MathF.Pow(1 - t, n - i) * MathF.Pow(t, i);

    public static int Binominal(int n, int k)
    {
        if (n < 0) throw new ArgumentException(null, nameof(n));
        if (k > n) throw new ArgumentException(null, nameof(k));
        // Cancels the larger factorial instead of computing it: for n = 3 and k = 1, Factorial(3,
        // 2) / Factorial(1, 1) is 3 / 1 = 3.
        return Factorial(n, Math.Max(k, n - k)) / Factorial(Math.Min(k, n - k), 1);
    }

    /// <summary>The product of all whole numbers from n down to the one above <paramref name="cut"/>.</summary>
    public static int Factorial(int n, int cut)
    {
        // Zero passes because Binominal asks for Factorial(0, 1) when k is 0 or n.
        if (n < cut && n != 0) throw new ArgumentException(null, nameof(cut));
        int product = 1;
        for (int i = n; i > Math.Max(cut, 1); i--) product *= i;
        return product;
    }
}
