/*
 * Paints over a shape wherever a second shape covers it. Distance, box and bones stay those of the
 * first; the second only decides the colour.
 */
namespace Studio;

/// <summary>A shape with another colour on a part of its surface.</summary>
sealed class Tinted : Shape
{
    readonly Shape shape, where;
    readonly Vector3 paint;
    readonly float soft;

    public Tinted(Shape shape, Shape where, int color, float soft)
    {
        this.shape = shape;
        this.where = where;
        paint = Paint.Rgb(color);
        this.soft = soft;
        (Low, High) = (shape.Low, shape.High);
    }

    public override float Distance(Vector3 point) => shape.Distance(point);

    public override Vector3 Color(Vector3 point)
    {
        float inside = -where.Distance(point);
        // The border of where is the middle of the fade: with soft 0.2, a point 0.05 inside gets
        // 0.5 + 0.25 = 0.75 of the paint. A soft of 0 gives a hard edge.
        float t = soft > 0 ? Math.Clamp(0.5f + inside / soft, 0, 1) : inside > 0 ? 1 : 0;
        return t >= 1 ? paint : Vector3.Lerp(shape.Color(point), paint, t);
    }

    public override void Weigh(Vector3 point, float share, string bone, Dictionary<string, float> bones) =>
        shape.Weigh(point, share, bone, bones);
}
