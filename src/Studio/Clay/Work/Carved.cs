/*
 * Subtracts a hole from a shape and rounds the edge between them. Colour, bones and box come from
 * the shape alone, since carving only takes clay away.
 */
namespace Studio;

/// <summary>A shape with a hole pressed into it.</summary>
sealed class Carved : Shape
{
    readonly Shape shape, hole;
    readonly float melt;

    public Carved(Shape shape, Shape hole, float melt)
    {
        this.shape = shape;
        this.hole = hole;
        this.melt = melt;
        (Low, High) = (shape.Low, shape.High);
    }

    public override float Distance(Vector3 point)
    {
        float solid = shape.Distance(point);
        // Once solid plus the hole's distance reaches melt, t would be 0 and the result solid
        // anyway.
        if (hole.Gap(point) + solid > melt) return solid;
        float carved = -hole.Distance(point);
        float t = Math.Clamp(0.5f - 0.5f * (solid - carved) / melt, 0, 1);
        // With melt 0.1 and both distances -0.02, t is 0.5 and the result -0.02 + 0.025 = 0.005:
        // the sharp edge is rounded off.
        return float.Lerp(solid, carved, t) + melt * t * (1 - t);
    }

    public override Vector3 Color(Vector3 point) => shape.Color(point);

    public override void Weigh(Vector3 point, float share, string bone, Dictionary<string, float> bones) =>
        shape.Weigh(point, share, bone, bones);
}
