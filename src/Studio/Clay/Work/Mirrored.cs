/*
 * Reflects the question instead of the shape: a point's x is negated before the wrapped shape is
 * asked. The box swaps its x ends too, so 1 to 3 becomes -3 to -1.
 */
namespace Studio;

/// <summary>A shape as a mirror across x = 0 shows it.</summary>
sealed class Mirrored : Shape
{
    readonly Shape shape;

    public Mirrored(Shape shape)
    {
        this.shape = shape;
        (Low, High) = (shape.Low with { X = -shape.High.X }, shape.High with { X = -shape.Low.X });
    }

    public override float Distance(Vector3 point) => shape.Distance(point with { X = -point.X });

    public override Vector3 Color(Vector3 point) => shape.Color(point with { X = -point.X });
}
