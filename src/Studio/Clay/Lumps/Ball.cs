/*
 * Gives an ellipsoid's distance as an estimate, the scaled length's excess over one divided by its
 * slope, which is exact for a sphere.
 */
namespace Studio;

public sealed class Ball : Lump
{
    readonly Vector3 center, radii;

    public Ball(Vector3 center, Vector3 radii, int color) : base(color)
    {
        this.center = center;
        this.radii = radii;
        (Low, High) = (center - radii, center + radii);
    }

    public override float Distance(Vector3 point)
    {
        var q = (point - center) / radii;
        float length = q.Length(), slope = (q / radii).Length();
        // At the center the slope is zero, so minus the smallest radius replaces the division.
        return slope < 1e-5f ? -MathF.Min(radii.X, MathF.Min(radii.Y, radii.Z)) : length * (length - 1) / slope;
    }
}
