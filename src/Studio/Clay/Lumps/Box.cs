/*
 * Measures a rounded box as the distance to a smaller core box, less the rounding.
 */
namespace Studio;

public sealed class Box : Lump
{
    readonly Vector3 center, core;
    readonly float rounding;

    public Box(Vector3 center, Vector3 halfSize, float rounding, int color) : base(color)
    {
        this.center = center;
        this.rounding = rounding;
        // Rounding must not exceed the smallest half size, or the core turns negative and the
        // bounds no longer fit.
        core = halfSize - new Vector3(rounding);
        (Low, High) = (center - halfSize, center + halfSize);
    }

    public override float Distance(Vector3 point)
    {
        var q = Vector3.Abs(point - center) - core;
        return Vector3.Max(q, Vector3.Zero).Length() + MathF.Min(MathF.Max(q.X, MathF.Max(q.Y, q.Z)), 0) - rounding;
    }
}
