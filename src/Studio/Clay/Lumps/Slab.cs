namespace Studio;

/// <summary>A cookie cut from rolled clay: a flat outline in x and y, thick along z, with round edges.</summary>
public sealed class Slab : Lump
{
    readonly Vector2[] outline;
    readonly float halfThickness, rounding, middle;

    /// <param name="rounding">How far the edge swells beyond the outline; at most half the thickness.</param>
    public Slab(Vector2[] outline, float middle, float halfThickness, float rounding, int color) : base(color)
    {
        this.outline = outline;
        this.middle = middle;
        this.halfThickness = halfThickness;
        this.rounding = rounding;
        Vector2 low = outline[0], high = low;
        foreach (var corner in outline) (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, corner));
        Low = new(low - new Vector2(rounding), middle - halfThickness);
        High = new(high + new Vector2(rounding), middle + halfThickness);
    }

    public override float Distance(Vector3 point)
    {
        float flat = Outline.Distance(outline, new(point.X, point.Y));
        float deep = MathF.Abs(point.Z - middle) - halfThickness + rounding;
        return MathF.Min(MathF.Max(flat, deep), 0) + new Vector2(MathF.Max(flat, 0), MathF.Max(deep, 0)).Length() - rounding;
    }
}
