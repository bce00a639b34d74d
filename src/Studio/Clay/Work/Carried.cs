/*
 * Passes distance and colour on from the wrapped shape unchanged, but hands its own bone name down
 * in Weigh.
 */
namespace Studio;

/// <summary>A shape that follows a joint of its own.</summary>
sealed class Carried : Shape
{
    readonly Shape shape;
    readonly string bone;

    public Carried(Shape shape, string bone)
    {
        this.shape = shape;
        this.bone = bone;
        (Low, High) = (shape.Low, shape.High);
    }

    public override float Distance(Vector3 point) => shape.Distance(point);

    public override Vector3 Color(Vector3 point) => shape.Color(point);

    /// <summary>
    /// The caller's bone is dropped here, so of two nested Carried shapes the inner one decides.
    /// </summary>
    public override void Weigh(Vector3 point, float share, string _, Dictionary<string, float> bones) =>
        shape.Weigh(point, share, bone, bones);
}
