namespace Studio;

/// <summary>A rolled string of clay through some points, each with its own thickness in W: arms, tails, smiles, letters.</summary>
public sealed class Rope : Lump
{
    readonly Vector4[] points;

    public Rope(int color, params Vector4[] points) : base(color)
    {
        this.points = points;
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var point in points)
        {
            var center = point.AsVector3();
            low = Vector3.Min(low, center - new Vector3(point.W));
            high = Vector3.Max(high, center + new Vector3(point.W));
        }
        (Low, High) = (low, high);
    }

    public override float Distance(Vector3 point)
    {
        float nearest = float.MaxValue;
        for (int i = 1; i < points.Length; i++)
        {
            Vector3 from = points[i - 1].AsVector3(), axis = points[i].AsVector3() - from;
            float along = Math.Clamp(Vector3.Dot(point - from, axis) / axis.LengthSquared(), 0, 1);
            float distance = (point - from - axis * along).Length() - float.Lerp(points[i - 1].W, points[i].W, along);
            nearest = MathF.Min(nearest, distance);
        }
        return nearest;
    }
}
