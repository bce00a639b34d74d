/*
 * Measures a torus lying flat around its center by reducing space to two dimensions.
 */
namespace Studio;

/// <summary>A ring around the y axis: scarves, wheels, coral mouths.</summary>
public sealed class Ring : Lump
{
    readonly Vector3 center;
    readonly float radius, thickness;

    public Ring(Vector3 center, float radius, float thickness, int color) : base(color)
    {
        this.center = center;
        this.radius = radius;
        this.thickness = thickness;
        var reach = new Vector3(radius + thickness, thickness, radius + thickness);
        (Low, High) = (center - reach, center + reach);
    }

    public override float Distance(Vector3 point)
    {
        var q = point - center;
        // The first coordinate is the distance from the center circle within the ring's plane, the
        // second the height; their length less the thickness reaches the surface.
        return new Vector2(new Vector2(q.X, q.Z).Length() - radius, q.Y).Length() - thickness;
    }
}
